import type { IWorkOrderStatus } from "#/data/schema.generated";
import { useTexts } from "#/i18n/entityLabels";
import { getInviteContacts, getInviteManually } from "#/layouts/invitations";
import { getAssigneePicker } from "#/layouts/people";
import type { InviteOptions } from "#/layouts/props/people";
import { getEditWorkOrder, getInviteAssignWorkOrder } from "#/layouts/workOrders";
import { shareLink, useCreateLink } from "#/onboarding/creator/inviteLinks";
import { useSendStatus } from "#/onboarding/creator/multiple/useSendStatus";
import { useAddAssignees, useAssignWorkOrder } from "#/onboarding/flow/useAssignWorkOrder";
import { Analytics } from "#/outside/Analytics";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentLayout } from "#/platform/navigation/types";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { splitAssigneeIds } from "#/ui/rows/splitAssigneeIds";
import { useActions } from "#/ui/sheets/useActions";
import { getStatusChange } from "#/workorders/shared/status/getStatusChange";
import { useArchiveWorkOrderAction } from "#/workorders/shared/data/details/useArchiveWorkOrderAction";
import type { DetailedWorkOrder } from "#/workorders/shared/data/details/useWorkOrderDetailsQuery";
import { getAssignees } from "#/workorders/shared/getAssignees";

const TAG = "WorkOrderDetailsSheetContainer";

interface Options {
  componentId: string;
  workOrder: DetailedWorkOrder;
  onClose: () => void;
  onRefetch: () => Promise<unknown>;
  onRefetchParent: () => Promise<unknown>;
}

export type SheetActions = ReturnType<typeof useSheetActions>;

export function useSheetActions({ componentId, workOrder, onClose, onRefetch, onRefetchParent }: Options) {
  const { t, labels } = useTexts();
  const { user } = useAuthUserRole();
  const { inviteLinks } = useOrganizationPermissions();
  const showActions = useActions();
  const sendStatus = useSendStatus();
  const assignWorkOrder = useAssignWorkOrder();
  const addAssignees = useAddAssignees();
  const createLink = useCreateLink();
  const statusChange = useSubmission();
  const linking = useSubmission();
  const archiveAction = useArchiveWorkOrderAction(workOrder, {
    onSend: onClose,
    onAnswer: () => void onRefetchParent(),
  });
  const { id } = workOrder;

  function open(layout: ComponentLayout) {
    onClose();
    void navigation.push(componentId, layout);
  }

  async function changeStatus(status: IWorkOrderStatus) {
    if (status === workOrder.status) return;
    Analytics.trackEvent(`${TAG}::ChangeStatus`);
    await sendStatus(getStatusChange(workOrder, status), workOrder.status);
  }

  /** Offered while nobody is assigned: by now somebody may be. */
  function assign(users: readonly { id: number }[]) {
    Analytics.trackEvent(`${TAG}::AssignWorkOrder`);
    void addAssignees(id, users);
  }

  async function shareWorkOrder() {
    const url = await createLink(id);
    if (!url) return;
    shareLink(componentId, TAG, url);
    void onRefetch();
  }

  const invitation: InviteOptions = { onInviteSuccess: assign };

  return {
    isChangingStatus: statusChange.submitting,
    onChangeStatus: (status: IWorkOrderStatus) => void statusChange.submit(() => changeStatus(status)),
    onEdit: () => open(getEditWorkOrder(id)),
    onOptions: () => showActions([archiveAction]),
    onGoToInviteAssign: () => open(getInviteAssignWorkOrder(id)),

    onPickAssignees: () =>
      open(
        getAssigneePicker({
          includeTeams: false,
          canInviteMembers: true,
          pickedValues: getAssignees(workOrder, user?.id),
          onPick(picked) {
            const { userIds, teamIds } = splitAssigneeIds(picked);
            Analytics.trackEvent(`${TAG}::AssignWorkOrder`);
            void assignWorkOrder(id, { assigneeIds: userIds, teamIds });
          },
        }),
      ),

    onAssign: () =>
      showActions(
        [
          {
            text: t("users-list::inviteMethods.contacts"),
            onPress: () => open(getInviteContacts(invitation)),
          },
          {
            text: t("users-list::inviteMethods.manually"),
            onPress: () => open(getInviteManually(invitation)),
          },
          inviteLinks?.create && {
            text: t("users-list::inviteMethods.link"),
            onPress: () => void linking.submit(shareWorkOrder),
          },
          user && { text: t("actions.assignToMe"), onPress: () => assign([user]) },
        ],
        t("workOrders::howWouldYouLikeToAssignTheWorkOrder", labels),
      ),
  };
}
