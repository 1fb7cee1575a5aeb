import { StyleSheet, View } from "react-native";
import { useTexts } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import type { SheetActions } from "#/onboarding/creator/multiple/sheet/useSheetActions";
import { PageNote } from "#/onboarding/flow/PageNote";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Fonts } from "#/theme/Fonts";
import { Button } from "#/ui/controls/Button";
import { AssigneesSectionRow } from "#/ui/rows/AssigneesSectionRow";
import { SectionRow } from "#/ui/rows/SectionRow";
import { ThemedText } from "#/ui/text/ThemedText";
import type { DetailedWorkOrder } from "#/workorders/shared/data/details/useWorkOrderDetailsQuery";
import { getAssignees } from "#/workorders/shared/getAssignees";
import { WorkOrderStatusBadge } from "#/workorders/shared/status/WorkOrderStatusBadge";
import { WorkOrderStatusButtons } from "#/workorders/shared/status/WorkOrderStatusButtons";

interface Props {
  workOrder: DetailedWorkOrder;
  actions: SheetActions;
}

export function SheetDetails({ workOrder, actions }: Props) {
  const { t } = useTranslation();
  const { status, statusVariant } = workOrder;

  return (
    <View style={styles.details}>
      {workOrder.canChangeStatus ? (
        <WorkOrderStatusButtons
          currentStatus={status}
          statusVariant={statusVariant}
          isUpdating={actions.isChangingStatus}
          onChangeStatus={actions.onChangeStatus}
        />
      ) : (
        <SectionRow
          label={t("componentLabels.status")}
          content={
            <WorkOrderStatusBadge status={status} statusVariant={statusVariant} fontSize={Fonts.sizeSmall} />
          }
        />
      )}
      <People workOrder={workOrder} actions={actions} />
    </View>
  );
}

function People({ workOrder, actions }: Props) {
  const { t, labels } = useTexts();
  const assignees = getAssignees(workOrder, useAuthUserRole().user?.id);
  const label = t("titles.assignedTo");

  if (assignees.length > 0)
    return <AssigneesSectionRow label={label} assignees={assignees} onPress={actions.onPickAssignees} />;
  if (workOrder.hasInviteLink)
    return (
      <SectionRow
        label={label}
        contentIsText
        contentAccent
        content={
          <ThemedText color="textSupporting">{t("work-orders-details::linkSharedNotAccepted")}</ThemedText>
        }
        onPress={actions.onGoToInviteAssign}
      />
    );
  return (
    <View style={styles.nobody}>
      <PageNote>{t("work-orders-details::collaborateWithYourTeammates")}</PageNote>
      <Button
        isFlex={false}
        isRound
        text={t("workOrders::actions.assignWorkOrder", labels)}
        onPress={actions.onAssign}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  details: { gap: 2 * baseUnit, paddingBottom: 4 * baseUnit, backgroundColor: Colors.backgroundShade },
  nobody: { alignItems: "center" },
});
