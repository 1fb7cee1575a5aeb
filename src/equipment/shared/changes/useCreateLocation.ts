import { createOnce, isNamed, type SendableDraft } from "#/data/graphql/late/createOnce";
import type { Errand } from "#/data/graphql/Errand";
import { PAGE_SIZE } from "#/data/graphql/pagination";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import type { ICreateLocationInput, ILocationInput } from "#/data/schema.generated";
import { listCreated } from "#/equipment/shared/changes/cachedEquipment";
import {
  CreateLocationDocument,
  type ICreateLocationMutation,
} from "#/equipment/shared/changes/CreateLocation.generated";
import { useEditLocationMutation } from "#/equipment/shared/changes/useEditLocationMutation";
import { LocationDetailsQueryDocument } from "#/equipment/shared/data/LocationDetailsQuery.generated";
import { LocationListQueryDocument } from "#/equipment/shared/lists/LocationListQuery.generated";

/** Only in its place: the list comes by name, and each building may have a kitchen. */
async function findAlike({ name, parentId }: ILocationInput, errand: Errand) {
  const { me } = await errand.query(LocationListQueryDocument, {
    filters: {
      searchQuery: name?.trim(),
      noChildren: !parentId,
      parentIds: parentId ? [parentId] : undefined,
    },
    pagination: { limit: PAGE_SIZE },
    shouldFetchChildrenCount: false,
  });
  return (me?.organization?.locations?.data ?? []).filter(isNamed(name));
}

/** Gives the function that creates a draft's location, once. */
export function useCreateLocation(draft: SendableDraft) {
  const editLocation = useEditLocationMutation();
  const [createLocation] = useZLMutation(CreateLocationDocument, {
    update: (cache, { data }) =>
      listCreated(cache, data?.createLocation?.success ? data.createLocation.location : null),
  });

  return (input: ICreateLocationInput): Promise<{ data?: ICreateLocationMutation }> =>
    createOnce(draft, input.location ?? {}, {
      findAlike,
      getCreator: async ({ id }, errand) =>
        (await errand.query(LocationDetailsQueryDocument, { id, workOrdersPagination: {} })).location
          ?.creator,
      send: () => createLocation({ variables: { input, shouldFetchChildrenCount: false } }),
      edit: async ({ id: locationId }, location) =>
        (await editLocation({ variables: { input: { locationId, location } } })).data?.editLocation,
      toAnswer: (outcome, location) => ({ data: { createLocation: { ...outcome, location } } }),
    });
}
