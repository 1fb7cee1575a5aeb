import { IVerifyUserEmailCampaign } from "#/data/schema.generated";
import { useTexts } from "#/i18n/entityLabels";
import { getAssigneePicker } from "#/layouts/people";
import type { PropsOf } from "#/layouts/screens";
import { goToDesktop } from "#/layouts/viewers";
import { getCreateWorkOrder } from "#/layouts/workOrders";
import { getOfferedRows } from "#/onboarding/tutorials/success/getOfferedRows";
import { SuccessInstanceList } from "#/onboarding/tutorials/success/SuccessInstanceList";
import {
  useSaveWorkOrderPicks,
  type WorkOrderPicks,
} from "#/onboarding/tutorials/success/useSaveWorkOrderPicks";
import {
  TutorialStepsNativeSuccessInstanceModal,
  useSuccessModal,
} from "#/onboarding/tutorials/success/useSuccessModal";
import { WhenLoaded } from "#/onboarding/tutorials/success/WhenLoaded";
import { navigation } from "#/platform/navigation/navigation";
import { getAuthUserDateLocale } from "#/session/signedInUser";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useBooleanState } from "#/ui/hooks/useBooleanState";
import { DueDateSheetContainer } from "#/ui/sheets/DueDateSheetContainer";
import {
  type DetailedWorkOrder,
  useWorkOrderDetailsQuery,
} from "#/workorders/shared/data/details/useWorkOrderDetailsQuery";
import { useEquipmentPickers } from "#/workorders/shared/form/useEquipmentPickers";
import { getWorkOrderForm } from "#/workorders/shared/form/getWorkOrderForm";

type Props = PropsOf<"modals.onboardingworkordercreated">;

const TEXTS = "onboarding::onboardingWorkOrder";

export function WorkOrderSuccessModal(props: Props) {
  const { data, loading } = useWorkOrderDetailsQuery({ id: props.workOrderId });
  return (
    <WhenLoaded componentId={props.componentId} entity={data?.workOrder} loading={loading}>
      {(workOrder) => <NextSteps {...props} workOrder={workOrder} />}
    </WhenLoaded>
  );
}

function NextSteps({ componentId, actions, workOrder }: Props & { workOrder: DetailedWorkOrder }) {
  const { t, labels } = useTexts();
  const { user } = useAuthUserRole();
  const [isDateShown, showDate, hideDate] = useBooleanState();
  const { unsaved, save, track, goTo, close, dismiss } = useSuccessModal<WorkOrderPicks>({
    componentId,
    name: "WorkOrderSuccessModal",
    skipStep: TutorialStepsNativeSuccessInstanceModal.WorkOrderSkip,
    send: useSaveWorkOrderPicks(workOrder.id),
  });

  const saved = getWorkOrderForm(workOrder);
  const values = { ...saved, ...unsaved };
  const pickers = useEquipmentPickers(componentId, values, (changes) =>
    save({ location: values.location ?? null, ...changes }),
  );
  const tracked = (action: string, go: () => void) => () => {
    track(action);
    go();
  };

  const rows = getOfferedRows(
    [
      {
        id: "SetAssignees",
        label: t(`${TEXTS}.addAssignee`),
        isComplete: !!saved.assignees?.length,
        onPress: goTo("goToAssigneePicker", () =>
          getAssigneePicker({
            backButton: " ",
            canInviteMembers: false,
            pickedValues: values.assignees ?? [],
            onPick: (assignees) => save({ assignees }),
          }),
        ),
      },
      {
        id: "SetLocation",
        label: t(`${TEXTS}.setLocation`, labels),
        isComplete: !!saved.location,
        onPress: tracked("goToLocationPicker", pickers.onGoToLocationPick),
      },
      {
        id: "SetAsset",
        label: t(`${TEXTS}.setAsset`, labels),
        isComplete: !!saved.asset,
        onPress: tracked("goToAssetPicker", pickers.onGoToAssetPick),
      },
      {
        id: "SetDueDate",
        label: t(`${TEXTS}.setDueDate`),
        isComplete: !!saved.dueDate?.date,
        onPress: showDate,
      },
    ],
    actions,
  );

  async function goToReporting() {
    await close();
    await navigation.showModal(goToDesktop(IVerifyUserEmailCampaign.SendReportingLink, user?.email || null));
  }

  return (
    <>
      <SuccessInstanceList
        entityName={workOrder.title}
        rows={rows}
        completedMessage={t(`${TEXTS}.gotMoreWorkOrder`, {
          workOrders: labels.workOrders.toLowerCase(),
        })}
        completedRows={[
          {
            id: "createWorkOrder",
            label: t("workOrders::actions.createWorkOrder", labels),
            onPress: goTo("goToCreateWorkOrder", () => getCreateWorkOrder({ onDone: () => void close() })),
          },
          {
            id: "reporting",
            label: t(`${TEXTS}.seeReportingDashboard`),
            onPress: tracked("goToReporting", () => void goToReporting()),
          },
        ]}
        onDismiss={() => dismiss(rows)}
      />
      <DueDateSheetContainer
        show={isDateShown}
        dueDate={values.dueDate ?? null}
        dateFormatLocale={getAuthUserDateLocale(user)}
        onClose={hideDate}
        onPick={(dueDate) => {
          hideDate();
          track("goToDueDatePicker");
          save({ dueDate });
        }}
      />
    </>
  );
}
