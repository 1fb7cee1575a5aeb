import { useZLMutation } from "#/data/graphql/useZLMutation";
import { listCreated } from "#/equipment/changes/cachedEquipment";
import { CreateAssetDocument } from "#/equipment/changes/CreateAsset.generated";

export const useCreateAssetMutation = () =>
  useZLMutation(CreateAssetDocument, {
    update: (cache, { data }) =>
      listCreated(cache, data?.createAsset?.success ? data.createAsset.asset : null),
  })[0];
