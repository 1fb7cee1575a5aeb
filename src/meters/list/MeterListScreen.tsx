import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { DEFAULT_PAGINATION_LIMIT_FETCH_MORE } from "#/data/graphql/pagination";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { getCreateMeter, getMeterDetails } from "#/layouts/meters";
import { MeterListQueryDocument } from "#/meters/list/MeterListQuery.generated";
import { MeterListView } from "#/meters/list/MeterListView";
import { DemoModeBannerContainer } from "#/onboarding/shared/DemoModeBannerContainer";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { SearchableList } from "#/ui/entities/SearchableList";
import { DynamicNavigationButtons } from "#/ui/navigation/DynamicNavigationButtons";
import { ProvideCreateButton } from "#/ui/navigation/ProvideCreateButton";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";

const limit = DEFAULT_PAGINATION_LIMIT_FETCH_MORE;
const useMoreMeters = makeMoreFactory(MeterListQueryDocument, limit)("me", "organization", "meters");

export function MeterListScreen({ componentId }: ComponentProps) {
  const { meters } = useOrganizationPermissions();
  const search = useSearchBarProvider({ componentId });
  const request = useMoreMeters(
    useZLQuery(MeterListQueryDocument, {
      variables: { filters: { searchQuery: search.debouncedQuery }, pagination: { limit, cursor: "" } },
    }),
  );

  return (
    <ProvideCreateButton
      componentId={componentId}
      createButtonId="GoToMeterCreate"
      canCreate={!!meters?.create}
      getLayout={() => getCreateMeter()}
    >
      {(onCreate) => (
        <>
          <DynamicNavigationButtons componentId={componentId} />
          {search.renderSearchBar()}
          <DemoModeBannerContainer componentId={componentId} tutorial="genericTutorial" />
          <SearchableList componentId={componentId} request={request}>
            {({ me }) =>
              me?.organization?.meters && (
                <MeterListView
                  meters={me.organization.meters.data}
                  searchQuery={search.debouncedQuery}
                  onNavigateToMeterDetails={(id) => void navigation.push(componentId, getMeterDetails(id))}
                  onNavigateToMeterCreate={onCreate}
                  onFetchMore={request.onFetchMore}
                />
              )
            }
          </SearchableList>
        </>
      )}
    </ProvideCreateButton>
  );
}
