import { useZLMutation } from "#/data/graphql/useZLMutation";
import { ArchiveAssetDocument } from "#/equipment/shared/changes/ArchiveAsset.generated";
import { listArchived } from "#/equipment/shared/changes/cachedEquipment";

export const useArchiveAssetMutation = () =>
  useZLMutation(ArchiveAssetDocument, {
    update: (cache, { data }) =>
      listArchived(cache, data?.archiveAsset?.success ? data.archiveAsset.asset : null),
  })[0];
