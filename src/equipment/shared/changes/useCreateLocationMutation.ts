import { useZLMutation } from "#/data/graphql/useZLMutation";
import { listCreated } from "#/equipment/shared/changes/cachedEquipment";
import { CreateLocationDocument } from "#/equipment/shared/changes/CreateLocation.generated";

export const useCreateLocationMutation = () =>
  useZLMutation(CreateLocationDocument, {
    update: (cache, { data }) =>
      listCreated(cache, data?.createLocation?.success ? data.createLocation.location : null),
  })[0];
