import { StyleSheet } from "react-native";
import { useEntityLabels } from "#/i18n/entityLabels";
import { ObjectCount, useTranslation } from "#/i18n/i18n";
import { EmptyPlacesPicture } from "#/onboarding/creator/invite/EmptyPlacesPicture";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { ScrollView } from "#/ui/containers/ScrollView";
import { Button } from "#/ui/controls/Button";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  hasWorkOrder: boolean;
  isBusy: boolean;
  onPress: () => void;
}

export function WorkOrderInviteAssignView({ hasWorkOrder, isBusy, onPress }: Props) {
  const { t } = useTranslation();
  const { workOrder, team } = useEntityLabels();
  const subtext = t("workOrders::inviteAssign.subtext", { team: team.toLocaleLowerCase() });

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.column}>
      <EmptyPlacesPicture />
      <ThemedText role="heading" color="textDefault" size="Big" weight="SemiBold" textAlign="center">
        {hasWorkOrder
          ? t("workOrders::inviteAssign.title", { workOrder: workOrder.toLocaleLowerCase() })
          : subtext}
      </ThemedText>
      {hasWorkOrder && (
        <ThemedText color="textSupporting" size="Medium" textAlign="center" style={styles.subtext}>
          {subtext}
        </ThemedText>
      )}
      <Button
        isFlex={false}
        loading={isBusy}
        text={
          hasWorkOrder
            ? t("workOrders::inviteAssign.assignToSomeone")
            : t("actions.addUser", { count: ObjectCount.MULTIPLE })
        }
        onPress={onPress}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.backgroundDefault },
  column: {
    flexGrow: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: 2 * baseUnit,
    padding: 2 * baseUnit,
  },
  subtext: { maxWidth: 280 },
});
