import { useZLMutation } from "#/data/graphql/useZLMutation";
import { EditWorkOrderDocument } from "#/workorders/shared/form/EditWorkOrder.generated";

/** Sends only what is given; the answer reaches every screen through the cache. */
export const useEditWorkOrderMutation = () => useZLMutation(EditWorkOrderDocument)[0];
