/*
 * Lists the organization's tags, narrowed down by the search bar's text. A press on a row opens
 * that tag's details, and those with the permission can create a new one. The query loads the tags
 * once for the whole list; searching only filters what has been loaded, without another request.
 */
import { useEntityLabels } from "#/i18n/entityLabels";
import { getCreateTag, getTagDetails } from "#/layouts/categories";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { TagListRow } from "#/settings/categories/TagListRow";
import { useTagListQuery } from "#/settings/categories/useTagListQuery";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";
import { FlatList } from "#/ui/lists/FlatList";
import { FloatingCreateButton } from "#/ui/lists/FloatingCreateButton";
import { filterTags } from "#/ui/lists/searchFilters";
import { DynamicNavigationButtons } from "#/ui/navigation/DynamicNavigationButtons";
import { ProvideCreateButton } from "#/ui/navigation/ProvideCreateButton";
import { EmptySearch } from "#/ui/pickers/EmptySearch";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { SectionHeader } from "#/ui/rows/SectionHeader";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";
import { useSearchTitle } from "#/ui/search/useSearchTitle";

export function TagListScreen({ componentId }: ComponentProps) {
  // Permissions that are missing or not yet known count as a no, because only an explicit true
  // passes.
  const canCreate = useOrganizationPermissions().tags?.create === true;
  const { query, renderSearchBar } = useSearchBarProvider({ componentId });
  const { categories } = useEntityLabels();
  // May be undefined, in which case the list gets no header.
  const title = useSearchTitle(categories, query);
  // What the query returns besides its data goes as a whole to the query handler, which is given
  // the content as a function.
  const { data, ...request } = useTagListQuery();
  // Undefined without data or without an organization. The content below then renders nothing, so
  // an empty result isn't mistaken for an organization that has no tags.
  const tags = data?.me?.organization?.tags;
  // Runs on every render, also before there is data, hence the empty list as a fallback. Only the
  // `tags` check further down tells "not loaded" from "nothing found".
  const found = filterTags(tags ?? [], query);

  return (
    // Nothing tells the list when a colleague deletes one of them.
    <StandardQueryHandlerContainer componentId={componentId} {...request}>
      {() =>
        tags && (
          <ProvideCreateButton
            componentId={componentId}
            createButtonId="GoToTagCreate"
            canCreate={canCreate}
            getLayout={() => getCreateTag()}
          >
            <DynamicNavigationButtons componentId={componentId} />
            {renderSearchBar()}
            <FlatList
              data={found}
              keyExtractor={({ id }) => String(id)}
              renderItem={({ item }) => (
                <TagListRow
                  label={item.label}
                  onPress={() => void navigation.push(componentId, getTagDetails(item.id))}
                />
              )}
              ListHeaderComponent={title === undefined ? null : <SectionHeader title={title} />}
              ListEmptyComponent={<EmptySearch query={query} entitiesName={categories} />}
              ListFooterComponent={<FloatingCreateButton.BottomSpacer />}
              refreshControl={<AsyncRefreshControl />}
            />
          </ProvideCreateButton>
        )
      }
    </StandardQueryHandlerContainer>
  );
}
