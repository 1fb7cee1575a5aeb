import { useZLMutation } from "#/data/graphql/useZLMutation";
import { ChangeWorkOrderStatusDocument } from "#/workorders/shared/details/ChangeWorkOrderStatus.generated";

export const useChangeWorkOrderStatusMutation = () => useZLMutation(ChangeWorkOrderStatusDocument)[0];
