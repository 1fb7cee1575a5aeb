import { useEffect, useEffectEvent } from "react";
import { IWorkRequestStatus } from "#/data/schema.generated";
import { NEW_FORM_ID } from "#/data/store/createFormSlice";
import { useIsCovered } from "#/platform/navigation/hooks";
import { useWorkOrderForm } from "#/workorders/shared/form/useWorkOrderForm";

/** Drops the work order begun for a request that a colleague has decided meanwhile: the service would refuse it. */
export function useOutdatedDraft(
  componentId: string,
  { id, requestStatus }: { id: number; requestStatus: IWorkRequestStatus },
): void {
  const { form, onChangeForm } = useWorkOrderForm(NEW_FORM_ID);
  // Its form may still be open above the request.
  const isCovered = useIsCovered(componentId);
  const isOutdated = form?.workRequestId === id && requestStatus !== IWorkRequestStatus.Pending && !isCovered;
  const drop = useEffectEvent(() => onChangeForm(null));
  useEffect(() => {
    if (isOutdated) drop();
  }, [isOutdated]);
}
