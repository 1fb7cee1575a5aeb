import { useZLMutation } from "#/data/graphql/useZLMutation";
import { ArchiveLocationDocument } from "#/equipment/changes/ArchiveLocation.generated";
import { listArchived } from "#/equipment/changes/cachedEquipment";

export const useArchiveLocationMutation = () =>
  useZLMutation(ArchiveLocationDocument, {
    update: (cache, { data }) =>
      listArchived(cache, data?.archiveLocation?.success ? data.archiveLocation.location : null),
  })[0];
