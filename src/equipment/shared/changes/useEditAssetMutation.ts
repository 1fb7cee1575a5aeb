import { useZLMutation } from "#/data/graphql/useZLMutation";
import { EditAssetDocument } from "#/equipment/shared/changes/EditAsset.generated";

export const useEditAssetMutation = () => useZLMutation(EditAssetDocument)[0];
