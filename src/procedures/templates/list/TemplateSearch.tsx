import type { ReactNode } from "react";
import type { FetchMore } from "#/data/graphql/makeMoreFactory";
import { useTexts } from "#/i18n/entityLabels";
import { getCreateFormTemplate } from "#/layouts/procedures";
import type { ScreenProps } from "#/layouts/screens";
import { navigation } from "#/platform/navigation/navigation";
import { FormTemplateListEmptyState } from "#/procedures/templates/list/FormTemplateListEmptyState";
import type { IFormTemplateListTemplateFragment } from "#/procedures/templates/operations/FormTemplateListTemplate.generated";
import { useFormTemplateListQuery } from "#/procedures/templates/operations/queries";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { SearchableList } from "#/ui/entities/SearchableList";
import { DynamicNavigationButtons } from "#/ui/navigation/DynamicNavigationButtons";
import { ProvideCreateButton } from "#/ui/navigation/ProvideCreateButton";
import { EmptySearch } from "#/ui/pickers/EmptySearch";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";

export interface FoundTemplates {
  templates: readonly IFormTemplateListTemplateFragment[];
  searchText: string;
  emptySearch: ReactNode;
  onFetchMore?: FetchMore;
  onRefetch: () => Promise<unknown>;
}

interface Props {
  componentId: string;
  /** Above the list, and above the introduction. */
  banner?: ReactNode;
  /** Without it a new template's details open. */
  onCreated?: ScreenProps["screens.formtemplate.create"]["onDone"];
  children: (found: FoundTemplates) => ReactNode;
}

/** What the library and the picker share: the search, the ways to a new template, and the introduction. */
export function TemplateSearch({ componentId, banner, onCreated, children }: Props) {
  const { t, labels } = useTexts();
  const canCreate = !!useOrganizationPermissions().procedureTemplates?.create;
  const { query, debouncedQuery: searchText, renderSearchBar } = useSearchBarProvider({ componentId });
  const request = useFormTemplateListQuery({ title: searchText });
  const hasNone =
    request.data?.me?.organization?.procedureTemplates?.data.length === 0 && !query && !searchText;

  const create = (defaultTitle: string) =>
    void navigation.push(componentId, getCreateFormTemplate({ defaultTitle, onDone: onCreated }));

  const emptySearch = (
    <EmptySearch
      query={searchText}
      entitiesName={t("procedures::procedureTemplate", { ...labels, count: 1 })}
      createText={t("procedures::createProcedureTemplate", labels)}
      onCreate={canCreate ? create : undefined}
    />
  );

  return (
    <ProvideCreateButton
      componentId={componentId}
      createButtonId="GoToFormTemplateCreate"
      canCreate={canCreate}
      onPress={() => create(onCreated ? "" : searchText)}
    >
      <DynamicNavigationButtons componentId={componentId} />
      <SearchableList componentId={componentId} searchBar={!hasNone && renderSearchBar()} request={request}>
        {({ me }) => {
          const templates = me?.organization?.procedureTemplates?.data;
          return (
            templates && (
              <>
                {banner}
                {hasNone ? (
                  <FormTemplateListEmptyState
                    componentId={componentId}
                    onCreate={canCreate ? () => create("") : undefined}
                  />
                ) : (
                  children({
                    templates,
                    searchText,
                    emptySearch,
                    onFetchMore: request.onFetchMore,
                    onRefetch: request.refetch,
                  })
                )}
              </>
            )
          );
        }}
      </SearchableList>
    </ProvideCreateButton>
  );
}
