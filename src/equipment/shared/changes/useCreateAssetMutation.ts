import { useZLMutation } from "#/data/graphql/useZLMutation";
import { listCreated } from "#/equipment/shared/changes/cachedEquipment";
import { CreateAssetDocument } from "#/equipment/shared/changes/CreateAsset.generated";

export const useCreateAssetMutation = () =>
  useZLMutation(CreateAssetDocument, {
    update: (cache, { data }) =>
      listCreated(cache, data?.createAsset?.success ? data.createAsset.asset : null),
  })[0];
