import { useApolloClient } from "@apollo/client/react";
import { useEffect } from "react";
import { getApprovalFormId, useWorkOrderForm } from "#/data/store/workOrderForm";
import { useTexts } from "#/i18n/entityLabels";
import { getCreateWorkOrder, getWorkOrderDetails } from "#/layouts/workOrders";
import { getWorkRequestReject } from "#/layouts/workRequests";
import { useIsCovered } from "#/platform/navigation/hooks";
import { navigation } from "#/platform/navigation/navigation";
import { canReview, getApprovedDescription } from "#/requests/details/review";
import { WorkRequestDetailsQueryDocument } from "#/requests/details/WorkRequestDetailsQuery.generated";
import type { IWorkRequestDetailsWorkRequestFragment } from "#/requests/details/WorkRequestDetailsWorkRequest.generated";
import { getDefaultValues } from "#/requests/form/getDefaultValues";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { isPermissionAllowed, useOrganizationPermissions } from "#/session/organizationPermissions";
import { BottomButtonBar } from "#/ui/controls/BottomButtonBar";
import { Button } from "#/ui/controls/Button";
import { refuseDeleted } from "#/ui/entities/refuseDeleted";
import { showOnWorkOrdersTab } from "#/workorders/shared/form/showOnWorkOrdersTab";

interface Props {
  componentId: string;
  workRequest: IWorkRequestDetailsWorkRequestFragment;
}

/** To approve a request is to create a work order from it. */
export function ReviewButtons({ componentId, workRequest }: Props) {
  const { t, i18n, labels } = useTexts();
  const client = useApolloClient();
  const { user } = useAuthUserRole();
  const canApprove = isPermissionAllowed(useOrganizationPermissions().workRequests?.approve);
  const { isOpen, canAccept, canReject, rejectAction } = canReview(workRequest, user?.id, canApprove);
  // Also where somebody else has decided, or the answer was lost. An open form keeps it.
  const { form: draft, onChangeForm } = useWorkOrderForm(getApprovalFormId(workRequest.id));
  const isCovered = useIsCovered(componentId);
  const isOutdated = !isOpen && !!draft && !isCovered;
  useEffect(() => {
    if (isOutdated) onChangeForm(null);
  });
  if (!canReject) return null;

  const rejectText = t("work-requests-details::actions.rejectRequest", {
    ...labels,
    action: t(rejectAction),
  });
  const reject = () => void navigation.push(componentId, getWorkRequestReject(workRequest.id, rejectText));
  const toDraft = (request: typeof workRequest) => ({
    ...getDefaultValues(request),
    description: getApprovedDescription(i18n, request),
    workRequestId: request.id,
  });
  async function loadDraft() {
    const { data } = await client.query({
      query: WorkRequestDetailsQueryDocument,
      variables: { id: workRequest.id },
      fetchPolicy: "network-only",
    });
    const latest = data?.workRequest;
    if (latest?.deletedAt) throw refuseDeleted(latest.title).error;
    return latest ? toDraft(latest) : undefined;
  }
  const accept = () =>
    void navigation.push(
      componentId,
      getCreateWorkOrder({
        draft: toDraft(workRequest),
        formId: getApprovalFormId(workRequest.id),
        loadDraft,
        async onDone({ id }) {
          if (await navigation.closeIfOnTop(componentId)) showOnWorkOrdersTab(getWorkOrderDetails(id));
        },
      }),
    );

  return (
    <BottomButtonBar
      leftButton={<Button text={rejectText} btnStyle="lightTheme" isSlim sharesRow onPress={reject} />}
      rightButton={
        canAccept && (
          <Button
            text={t("work-requests-details::actions.approveRequest", labels)}
            isSlim
            sharesRow
            onPress={accept}
          />
        )
      }
    />
  );
}
