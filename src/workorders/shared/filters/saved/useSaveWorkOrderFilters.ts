import type { Errand } from "#/data/graphql/Errand";
import { createOnce, isNamed } from "#/data/graphql/late/createOnce";
import { useSentNote } from "#/data/graphql/late/useSentNote";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { type ISaveWorkOrderFiltersInput, IWorkOrderFiltersScope } from "#/data/schema.generated";
import { SavedWorkOrderFiltersQueryDocument } from "#/workorders/shared/filters/saved/SavedWorkOrderFiltersQuery.generated";
import {
  type ISaveWorkOrderFiltersMutation,
  SaveWorkOrderFiltersDocument,
} from "#/workorders/shared/filters/saved/SaveWorkOrderFilters.generated";

interface Page<Item> {
  data: Item[];
}

/** A new entry stands first. */
const addTo = <Item extends { id: number }, Held extends Page<Item>>(page: Held, item: Item): Held =>
  page.data.some(({ id }) => id === item.id) ? page : { ...page, data: [item, ...page.data] };

async function findAlike({ label }: ISaveWorkOrderFiltersInput, errand: Errand) {
  const { me } = await errand.query(SavedWorkOrderFiltersQueryDocument, {});
  return [me?.savedWorkOrderFilters, me?.organization?.savedWorkOrderFilters]
    .flatMap((page) => page?.data ?? [])
    .filter(isNamed(label));
}

/** Gives the function that saves filters, once, and adds them to the list that they belong to. */
export function useSaveWorkOrderFilters() {
  const note = useSentNote();
  const [save] = useZLMutation(SaveWorkOrderFiltersDocument, {
    update: (cache, { data }) => {
      const { filters, scope } = data?.saveWorkOrderFilters ?? {};
      if (!filters) return;
      cache.updateQuery({ query: SavedWorkOrderFiltersQueryDocument }, (held) => {
        const me = held?.me;
        const { organization } = me ?? {};
        if (!me || !organization) return undefined;
        return scope === IWorkOrderFiltersScope.Organization
          ? {
              me: {
                ...me,
                organization: {
                  ...organization,
                  savedWorkOrderFilters: addTo(organization.savedWorkOrderFilters, filters),
                },
              },
            }
          : { me: { ...me, savedWorkOrderFilters: addTo(me.savedWorkOrderFilters, filters) } };
      });
    },
  });
  return (input: ISaveWorkOrderFiltersInput): Promise<{ data?: ISaveWorkOrderFiltersMutation }> =>
    createOnce(note, input, {
      findAlike,
      send: () => save({ variables: { input } }),
      toAnswer: (outcome, filters) => ({ data: { saveWorkOrderFilters: { ...outcome, filters } } }),
    });
}
