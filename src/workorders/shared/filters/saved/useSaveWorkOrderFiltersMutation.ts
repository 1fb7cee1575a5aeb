import { useZLMutation } from "#/data/graphql/useZLMutation";
import { IWorkOrderFiltersScope } from "#/data/schema.generated";
import { SavedWorkOrderFiltersQueryDocument } from "#/workorders/shared/filters/saved/SavedWorkOrderFiltersQuery.generated";
import { SaveWorkOrderFiltersDocument } from "#/workorders/shared/filters/saved/SaveWorkOrderFilters.generated";

interface Page<Item> {
  data: Item[];
}

/** A new entry stands first. */
const addTo = <Item extends { id: number }, Held extends Page<Item>>(page: Held, item: Item): Held =>
  page.data.some(({ id }) => id === item.id) ? page : { ...page, data: [item, ...page.data] };

/** Sends the filters, and adds them to the list that they belong to. */
export function useSaveWorkOrderFiltersMutation() {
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
  return save;
}
