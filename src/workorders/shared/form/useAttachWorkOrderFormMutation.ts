/*
 * Attaches a form to a work order; callers get only the sending function.
 */
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { AttachWorkOrderFormDocument } from "#/workorders/shared/form/AttachWorkOrderForm.generated";

export const useAttachWorkOrderFormMutation = () => useZLMutation(AttachWorkOrderFormDocument)[0];
