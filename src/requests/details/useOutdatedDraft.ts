import { useEffect, useEffectEvent } from "react";
import { IWorkRequestStatus } from "#/data/schema.generated";
import { NEW_FORM_ID } from "#/data/store/createFormSlice";
import { useWorkOrderForm } from "#/data/store/workOrderForm";
import { useIsCovered } from "#/platform/navigation/hooks";

/**
 * Drops the draft of the work order that would approve this request, once a colleague has decided on it: the service
 * would refuse the work order.
 */
export function useOutdatedDraft(
  componentId: string,
  { id, requestStatus }: { id: number; requestStatus: IWorkRequestStatus },
): void {
  const { form, onChangeForm } = useWorkOrderForm(NEW_FORM_ID);
  // While the request is covered, the form with that draft may be open.
  const isCovered = useIsCovered(componentId);
  const isOutdated = form?.workRequestId === id && requestStatus !== IWorkRequestStatus.Pending && !isCovered;
  const drop = useEffectEvent(() => onChangeForm(null));
  useEffect(() => {
    if (isOutdated) drop();
  }, [isOutdated]);
}
