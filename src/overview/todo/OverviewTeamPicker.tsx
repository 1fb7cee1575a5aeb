import { Suspense, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useTexts } from "#/i18n/entityLabels";
import type { TeamChoice } from "#/overview/todo/OverviewToDoOption";
import { lazyComponent } from "#/platform/runtime/lazyComponent";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderRadius } from "#/theme/Dimensions";
import { TeamThumbnail } from "#/ui/avatars/TeamThumbnail";
import { Touchable } from "#/ui/controls/Touchable";
import { Chevron } from "#/ui/rows/Chevron";
import { ThemedText } from "#/ui/text/ThemedText";

const OverviewTeamPickerSheet = lazyComponent(
  async () => (await import("#/overview/todo/OverviewTeamPickerSheet")).OverviewTeamPickerSheet,
);

interface Props extends TeamChoice {
  componentId: string;
}

export function OverviewTeamPicker({
  componentId,
  selectedTeam,
  myTeamsCount,
  orgTeamsCount,
  onSetSelectedTeam,
}: Props) {
  const { t, labels } = useTexts();
  const [show, setShow] = useState(false);
  // People can pick only their own teams. If they have left the chosen one, they can still take the choice back.
  const isDisabled = !myTeamsCount && !selectedTeam;
  const prompt = orgTeamsCount ? "teams::selectATeam" : "teams::noTeamsYetShort";

  return (
    <>
      <Touchable disabled={isDisabled} hitSlop={4} style={styles.row} onPress={() => setShow(true)}>
        {selectedTeam && <TeamThumbnail {...selectedTeam} size={24} />}
        <ThemedText
          color={isDisabled ? "textSupporting" : "textDefault"}
          size="Medium"
          weight="SemiBold"
          numberOfLines={1}
          style={styles.text}
        >
          {selectedTeam?.name ?? t(myTeamsCount ? "workOrders::assignedToMyTeams" : prompt, labels)}
        </ThemedText>
        <View style={styles.box}>
          <Chevron direction="down" fill={isDisabled ? Colors.mediumGray : Colors.accent} />
        </View>
      </Touchable>
      {/* Built anew for each opening, so that a cancelled choice is forgotten. */}
      <Suspense>
        {show && (
          <OverviewTeamPickerSheet
            componentId={componentId}
            selectedTeamId={selectedTeam?.id}
            onSetSelectedTeam={onSetSelectedTeam}
            onClosePicker={() => setShow(false)}
          />
        )}
      </Suspense>
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: baseUnit,
    height: 5 * baseUnit,
    paddingLeft: baseUnit,
    borderWidth: 1,
    borderColor: Colors.borderSubtle,
    borderRadius,
  },
  text: { flex: 1 },
  box: {
    width: 34,
    alignSelf: "stretch",
    alignItems: "center",
    justifyContent: "center",
    borderLeftWidth: 1,
    borderLeftColor: Colors.borderSubtle,
  },
});
