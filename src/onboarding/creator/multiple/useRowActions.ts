import { useState } from "react";
import { IOnboardingStep, type IWorkOrderStatus } from "#/data/schema.generated";
import { useTexts } from "#/i18n/entityLabels";
import { getInviteContacts } from "#/layouts/invitations";
import { shareLink, useCreateLink } from "#/onboarding/creator/inviteLinks";
import { useSendStatus } from "#/onboarding/creator/multiple/useSendStatus";
import { toAssignment, useAddAssignees, useAssignWorkOrder } from "#/onboarding/flow/useAssignWorkOrder";
import { Analytics } from "#/outside/Analytics";
import { navigation } from "#/platform/navigation/navigation";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { useActions } from "#/ui/sheets/useActions";
import { statuses, statusList } from "#/workorders/shared/status/statuses";

const fromOnboarding = IOnboardingStep.CreatorCreateMultipleWorkOrderFlow;

interface Options {
  componentId: string;
  tag: string;
  onRefetch: () => Promise<unknown>;
}

interface Assigned {
  id: number;
  assignees: readonly { id: number }[];
}

/** The action sheets for the two chips of a row: its status and its assignee. */
export function useRowActions({ componentId, tag, onRefetch }: Options) {
  const { t, labels } = useTexts();
  const { user } = useAuthUserRole();
  const { inviteLinks } = useOrganizationPermissions();
  const showActions = useActions();
  const sendStatus = useSendStatus({ fromOnboarding });
  const assignWorkOrder = useAssignWorkOrder();
  const addAssignees = useAddAssignees();
  const createLink = useCreateLink("handleCreateInviteLink");
  const { submit } = useSubmission();
  const [urls, setUrls] = useState<Partial<Record<number, string>>>({});

  /** Replaces whoever the row has shown. Where that was nobody, somebody may have come since. */
  async function assign({ id, assignees }: Assigned, users: readonly { id: number }[]) {
    const isAssigned = assignees.length > 0;
    if (await (isAssigned ? assignWorkOrder(id, toAssignment(users)) : addAssignees(id, users)))
      Analytics.trackMutation("workorder.edit", { hasAssignees: users.length > 0, fromOnboarding });
  }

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
    offerStatuses: ({ id: workOrderId, status: current }: { id: number; status: IWorkOrderStatus }) =>
      showActions(
        statusList.map((status) => ({
          text: `${statuses[status].text}${status === current ? " ✓" : ""}`,
          // Also the one that is shown: another may be on its way.
          onPress: () => void sendStatus({ variables: { input: { status, workOrderId } } }, current),
        })),
        t("onboarding::onboardingWorkOrder.createMultipleFlow.status", labels),
      ),

    offerAssignment: (workOrder: Assigned) =>
      showActions(
        [
          {
            text: t("onboarding::onboardingWorkOrder.createMultipleFlow.assignToPhoneContact"),
            onPress: () =>
              void navigation.push(
                componentId,
                getInviteContacts({ onInviteSuccess: (users) => void assign(workOrder, users) }),
              ),
          },
          inviteLinks?.create && {
            text: t("workOrders::actions.shareWorkOrderLink", labels),
            onPress: () => void submit(() => shareWorkOrder(workOrder.id)),
          },
          user && {
            text: t("onboarding::onboardingWorkOrder.assignToMe", labels),
            onPress: () => void assign(workOrder, [user]),
          },
        ],
        t("workOrders::howWouldYouLikeToAssignTheWorkOrder", labels),
      ),
  };
}
