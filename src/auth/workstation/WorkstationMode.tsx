import { StyleSheet, View } from "react-native";
import { WorkstationPicture } from "#/auth/workstation/pictures/WorkstationPicture";
import { useTranslation } from "#/i18n/i18n";
import { SignOutRow } from "#/settings/shared/SignOutRow";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { ScrollView } from "#/ui/containers/ScrollView";
import { Button } from "#/ui/controls/Button";
import { RowGroup } from "#/ui/rows/Rows";
import { SectionRow } from "#/ui/rows/SectionRow";

interface Props {
  currentUserHasPin: boolean;
  currentUserCanToggleWorkstationMode: boolean;
  workstationModeIsActive: boolean;
  onGoToPINEdit: () => void;
  onLogout: () => void;
  onToggleWorkstationMode: () => void;
}

export function WorkstationMode({
  currentUserHasPin,
  currentUserCanToggleWorkstationMode,
  workstationModeIsActive,
  onGoToPINEdit,
  onLogout,
  onToggleWorkstationMode,
}: Props) {
  const { t } = useTranslation();
  return (
    <ScrollView style={styles.screen}>
      <View style={styles.header}>
        <WorkstationPicture />
        {currentUserCanToggleWorkstationMode && (
          <Button
            isSlim
            isFlex={false}
            style={styles.button}
            text={
              workstationModeIsActive
                ? t("workstationMode::actions.stopWorkstationMode")
                : t("workstationMode::actions.turnThisDevice")
            }
            onPress={onToggleWorkstationMode}
          />
        )}
      </View>
      <RowGroup>
        <SectionRow
          labelFullWidth
          label={
            currentUserHasPin
              ? t("workstationMode::actions.changePIN")
              : t("workstationMode::actions.setupPIN")
          }
          onPress={onGoToPINEdit}
        />
      </RowGroup>
      <RowGroup>
        <SignOutRow onPress={onLogout} />
      </RowGroup>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: Colors.backgroundDefault },
  header: {
    alignItems: "center",
    gap: 4 * baseUnit,
    paddingHorizontal: 2 * baseUnit,
    paddingVertical: 5 * baseUnit,
  },
  button: { maxWidth: "100%" },
});
