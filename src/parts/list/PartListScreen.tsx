import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { DEFAULT_PAGINATION_LIMIT_FETCH_MORE } from "#/data/graphql/pagination";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { makeScanButton } from "#/layouts/buttons";
import { getCreatePart, getPartDetails, getPartListPicker } from "#/layouts/parts";
import { DemoModeBannerContainer } from "#/onboarding/shared/DemoModeBannerContainer";
import { EditPartDocument } from "#/parts/form/EditPart.generated";
import { PartListQueryDocument } from "#/parts/list/PartListQuery.generated";
import { PartListView } from "#/parts/list/PartListView";
import { useListScan } from "#/parts/shared/codes/useListScan";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { useOrganizationFlags } from "#/session/organizationFlags";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { SearchableList } from "#/ui/entities/SearchableList";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { DynamicNavigationButtons } from "#/ui/navigation/DynamicNavigationButtons";
import { ProvideCreateButton } from "#/ui/navigation/ProvideCreateButton";
import { ProvideDynamicNavigationButton } from "#/ui/navigation/ProvideDynamicNavigationButton";
import { NotForRequesters } from "#/ui/query/NotForRequesters";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";

const limit = DEFAULT_PAGINATION_LIMIT_FETCH_MORE;
const useMoreParts = makeMoreFactory(PartListQueryDocument, limit)("me", "organization", "parts");

/** The inventory. */
export function PartListScreen({ componentId }: ComponentProps) {
  const canCreate = !!useOrganizationPermissions().parts?.create;
  const { barcodeModuleEnabled } = useOrganizationFlags();
  const search = useSearchBarProvider({ componentId });
  const request = useMoreParts(
    useZLQuery(PartListQueryDocument, {
      variables: { filters: { searchQuery: search.debouncedQuery }, pagination: { limit, cursor: "" } },
    }),
  );
  const { scan, banner } = usePartScan(componentId);

  return (
    <NotForRequesters>
      <ProvideDynamicNavigationButton
        componentId={componentId}
        id="ScanPartSkuBarcode"
        makeButton={makeScanButton}
        show={!!barcodeModuleEnabled}
        onPress={scan}
      >
        <ProvideCreateButton
          componentId={componentId}
          createButtonId="GoToPartCreate"
          canCreate={canCreate}
          getLayout={() => getCreatePart()}
        >
          {(onCreate) => (
            <BannerContainer banner={banner}>
              <DynamicNavigationButtons componentId={componentId} />
              {search.renderSearchBar()}
              <DemoModeBannerContainer componentId={componentId} tutorial="partTutorial" />
              <SearchableList componentId={componentId} request={request}>
                {({ me }) =>
                  me?.organization?.parts && (
                    <PartListView
                      parts={me.organization.parts.data}
                      searchQuery={search.debouncedQuery}
                      onOpen={(id) => void navigation.push(componentId, getPartDetails(id))}
                      onCreate={onCreate}
                      onFetchMore={request.onFetchMore}
                    />
                  )
                }
              </SearchableList>
            </BannerContainer>
          )}
        </ProvideCreateButton>
      </ProvideDynamicNavigationButton>
    </NotForRequesters>
  );
}

function usePartScan(componentId: string) {
  const [editPart] = useZLMutation(EditPartDocument);
  return useListScan(componentId, {
    kind: "part",
    getCreateLayout: (barcode) => getCreatePart({ defaultData: { barcode, generateNewBarcode: false } }),
    getPickerLayout: (onPick) =>
      getPartListPicker({ singleOnly: true, pickedValues: [], canScanBarcode: false, onPick }),
    attach: (partId, barcode) =>
      runSingleMutation(editPart({ variables: { input: { partId, part: { barcode } } } })),
  });
}
