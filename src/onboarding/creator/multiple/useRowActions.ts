import { useState } from "react";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { IOnboardingStep, IWorkOrderStatus } from "#/data/schema.generated";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { getInviteContacts } from "#/layouts/invitations";
import { shareLink, useCreateLink } from "#/onboarding/creator/inviteLinks";
import { toAssignment, useAssignWorkOrder } from "#/onboarding/flow/useAssignWorkOrder";
import { Analytics } from "#/outside/Analytics";
import { triggerHaptic } from "#/platform/device/haptics";
import { navigation } from "#/platform/navigation/navigation";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { useActions } from "#/ui/sheets/useActions";
import { useChangeWorkOrderStatusMutation } from "#/workorders/shared/details/useChangeWorkOrderStatusMutation";
import { statuses, statusList } from "#/workorders/shared/status/statuses";

const REPORT_TAG = "CreateMultipleWorkOrderFlowContainer";
const fromOnboarding = IOnboardingStep.CreatorCreateMultipleWorkOrderFlow;

interface Options {
  componentId: string;
  tag: string;
  /** The screen sends one change at a time. */
  submit: (action: () => Promise<unknown>) => Promise<void>;
  onRefetch: () => Promise<unknown>;
}

/** What the two chips of a row offer. */
export function useRowActions({ componentId, tag, submit, onRefetch }: Options) {
  const { t } = useTranslation();
  const labels = useEntityLabels();
  const { user } = useAuthUserRole();
  const { inviteLinks } = useOrganizationPermissions();
  const showActions = useActions();
  const changeWorkOrderStatus = useChangeWorkOrderStatusMutation();
  const assignWorkOrder = useAssignWorkOrder(tag, "handleAssignWorkOrder");
  const createLink = useCreateLink(REPORT_TAG, {
    action: "handleCreateInviteLink",
    event: "handleCreateInviteLink",
  });
  const [urls, setUrls] = useState<Partial<Record<number, string>>>({});

  async function changeStatus(
    workOrderId: number,
    status: IWorkOrderStatus,
    previousStatus: IWorkOrderStatus,
  ) {
    if (status === previousStatus) return;
    triggerHaptic(status === IWorkOrderStatus.Done ? "notificationSuccess" : "impactMedium");
    const pending = changeWorkOrderStatus({ variables: { input: { status, workOrderId } } });
    const run = await runSingleMutation(REPORT_TAG, "handleChangeStatus", pending, {
      onError: showErrorAlert,
    });
    if (run.success)
      Analytics.trackMutation("workorder.updatestatus", {
        newStatus: status,
        previousStatus,
        fromOnboarding,
      });
  }

  const assign = (workOrderId: number, users: readonly { id: number }[]) =>
    void submit(async () => {
      if (await assignWorkOrder(workOrderId, toAssignment(users)))
        Analytics.trackMutation("workorder.edit", { hasAssignees: users.length > 0, fromOnboarding });
    });

  async function shareWorkOrder(workOrderId: number) {
    const held = urls[workOrderId];
    const url = held ?? (await createLink(workOrderId));
    if (!url) return;
    shareLink(componentId, tag, url);
    if (held) return;
    setUrls((others) => ({ ...others, [workOrderId]: url }));
    void onRefetch();
  }

  return {
    offerStatuses: ({ id, status: current }: { id: number; status: IWorkOrderStatus }) =>
      showActions(
        statusList.map((status) => ({
          text: `${statuses[status].text}${status === current ? " ✓" : ""}`,
          onPress: () => void submit(() => changeStatus(id, status, current)),
        })),
        t("onboarding::onboardingWorkOrder.createMultipleFlow.status", labels),
      ),

    offerAssignment: (id: number) =>
      showActions(
        [
          {
            text: t("onboarding::onboardingWorkOrder.createMultipleFlow.assignToPhoneContact"),
            onPress: () =>
              void navigation.push(
                componentId,
                getInviteContacts({ onInviteSuccess: (users) => assign(id, users) }),
              ),
          },
          inviteLinks?.create && {
            text: t("workOrders::actions.shareWorkOrderLink", labels),
            onPress: () => void submit(() => shareWorkOrder(id)),
          },
          user && {
            text: t("onboarding::onboardingWorkOrder.assignToMe", labels),
            onPress: () => assign(id, [user]),
          },
        ],
        t("workOrders::howWouldYouLikeToAssignTheWorkOrder", labels),
      ),
  };
}
