import { useZLMutation } from "#/data/graphql/useZLMutation";
import { ArchiveLocationDocument } from "#/equipment/shared/changes/ArchiveLocation.generated";
import { listArchived } from "#/equipment/shared/changes/cachedEquipment";

export const useArchiveLocationMutation = () =>
  useZLMutation(ArchiveLocationDocument, {
    update: (cache, { data }) =>
      listArchived(cache, data?.archiveLocation?.success ? data.archiveLocation.location : null),
  })[0];
