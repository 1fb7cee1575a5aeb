import { useState } from "react";
import { isDeadLink } from "#/auth/shared/isDeadLink";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { apiFetch } from "#/data/rest/apiFetch";
import { IInviteLinkType } from "#/data/schema.generated";
import { getInviteLinkData, type InviteLinkData } from "#/data/storage/appValues";
import type { WorkOrderSnapshot } from "#/layouts/props/auth";
import { useOnboardingWorkOrderQuery } from "#/onboarding/flow/useOnboardingWorkOrderQuery";
import { useDidMount } from "#/ui/hooks/useDidMount";

async function fetchWorkOrderId(given: InviteLinkData | undefined): Promise<number | undefined> {
  const link = given ?? (await getInviteLinkData());
  if (link?.type !== IInviteLinkType.WorkOrderInviteLink) return undefined;
  const { workOrderSnapshotUuid: uuid, orgId } = link;
  if (!uuid || !orgId) return undefined;
  return (await apiFetch<WorkOrderSnapshot>("/wosnapshot", { method: "POST", data: { uuid, orgId } })).id;
}

/** The work order that a link shares: the given link or, without one, the stored link. */
export function useSharedWorkOrder(tag: string, inviteLinkData: InviteLinkData | undefined) {
  const [id, setId] = useState<number>();
  const [linkError, setLinkError] = useState<unknown>();

  function followLink() {
    setLinkError(undefined);
    fetchWorkOrderId(inviteLinkData).then(setId, (error) => {
      setLinkError(error);
      showErrorAlert(logErrorAndGetMessage(error, `${tag}::FetchData`));
    });
  }
  useDidMount(followLink);

  const { workOrder, isAnswered, loading, error, refetch } = useOnboardingWorkOrderQuery({ id });
  const hasFailed = !!linkError || (!!error && !loading && !workOrder);

  return {
    id,
    workOrder: workOrder?.canEdit ? workOrder : undefined,
    loading,
    /**
     * Whether the service has said that the link or the work order is gone, or that the person may not take it. False
     * after a failure.
     */
    isOutOfReach: isDeadLink(linkError) || (isAnswered && !workOrder?.canEdit),
    errorText: error && hasFailed ? logErrorAndGetMessage(error, `${tag}::FetchData`) : undefined,
    // The query itself reports the failure.
    onRetry: hasFailed ? () => (id ? void refetch().catch(() => {}) : followLink()) : undefined,
  };
}
