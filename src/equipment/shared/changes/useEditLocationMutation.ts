import { useZLMutation } from "#/data/graphql/useZLMutation";
import { EditLocationDocument } from "#/equipment/shared/changes/EditLocation.generated";

export const useEditLocationMutation = () => useZLMutation(EditLocationDocument)[0];
