import { StyleSheet, View } from "react-native";
import { useTexts } from "#/i18n/entityLabels";
import { ObjectCount } from "#/i18n/i18n";
import { baseUnit } from "#/theme/Dimensions";
import { Button } from "#/ui/controls/Button";
import { EmptyUsersOnboarding } from "#/ui/illustrations/placeholders";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  onInvite: () => void;
  onAssignToMe: () => void;
}

/** Takes the place of the list for somebody who is alone in the organization. */
export function WhoIsInChargeView({ onInvite, onAssignToMe }: Props) {
  const { t, labels } = useTexts();
  return (
    <View style={styles.page}>
      <EmptyUsersOnboarding />
      <ThemedText role="heading" color="textDefault" size="Big" weight="SemiBold" textAlign="center">
        {t("assignees-picker::whoIsInCharge", labels)}
      </ThemedText>
      <ThemedText color="textSupporting" size="Normal" textAlign="center">
        {t("workOrders::inviteAssign.subtext", { team: labels.team.toLowerCase() })}
      </ThemedText>
      <Button
        text={t("teams::inviteTeamMember", { ...labels, count: ObjectCount.MULTIPLE })}
        isFlex={false}
        onPress={onInvite}
      />
      <Button
        text={t("actions.assignToMe")}
        btnStyle="lightOnDarkTheme"
        isFlex={false}
        onPress={onAssignToMe}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center", gap: 2 * baseUnit, padding: 3 * baseUnit },
});
