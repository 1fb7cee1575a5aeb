import { createOnce, isNamed, type SendableDraft } from "#/data/graphql/late/createOnce";
import type { Errand } from "#/data/graphql/Errand";
import { PAGE_SIZE } from "#/data/graphql/pagination";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import type { IAssetInput, ICreateAssetInput } from "#/data/schema.generated";
import { listCreated } from "#/equipment/shared/changes/cachedEquipment";
import {
  CreateAssetDocument,
  type ICreateAssetMutation,
} from "#/equipment/shared/changes/CreateAsset.generated";
import { useEditAssetMutation } from "#/equipment/shared/changes/useEditAssetMutation";
import { AssetDetailsQueryDocument } from "#/equipment/shared/data/AssetDetailsQuery.generated";
import { AssetListQueryDocument } from "#/equipment/shared/lists/AssetListQuery.generated";

/** Only in its place: the list comes by name, and each machine may have a motor. */
async function findAlike({ name, locationId, parentId }: IAssetInput, errand: Errand) {
  const { me } = await errand.query(AssetListQueryDocument, {
    filters: {
      searchQuery: name?.trim(),
      locationId,
      noChildren: !parentId,
      parentIds: parentId ? [parentId] : undefined,
    },
    pagination: { limit: PAGE_SIZE },
    shouldFetchChildrenCount: false,
  });
  return (me?.organization?.assets?.data ?? []).filter(isNamed(name));
}

/** Gives the function that creates a draft's asset, once. */
export function useCreateAsset(draft: SendableDraft) {
  const editAsset = useEditAssetMutation();
  const [createAsset] = useZLMutation(CreateAssetDocument, {
    update: (cache, { data }) =>
      listCreated(cache, data?.createAsset?.success ? data.createAsset.asset : null),
  });

  return (input: ICreateAssetInput): Promise<{ data?: ICreateAssetMutation }> =>
    createOnce(draft, input.asset ?? {}, {
      findAlike,
      getCreator: async ({ id }, errand) =>
        (await errand.query(AssetDetailsQueryDocument, { id })).asset?.creator,
      send: () => createAsset({ variables: { input, shouldFetchChildrenCount: false } }),
      edit: async ({ id: assetId }, asset) =>
        (await editAsset({ variables: { input: { assetId, asset } } })).data?.editAsset,
      toAnswer: (outcome, asset) => ({ data: { createAsset: { ...outcome, asset } } }),
    });
}
