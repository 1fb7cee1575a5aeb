import { getCreateVendor, getVendorDetails } from "#/layouts/vendors";
import { DemoModeBannerContainer } from "#/onboarding/shared/DemoModeBannerContainer";
import { NoVendors } from "#/people/vendors/list/NoVendors";
import { useVendorSearch } from "#/people/vendors/list/useVendorSearch";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { TeamThumbnail } from "#/ui/avatars/TeamThumbnail";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";
import { FlatList } from "#/ui/lists/FlatList";
import { FloatingCreateButton } from "#/ui/lists/FloatingCreateButton";
import { ListItemThumbnail } from "#/ui/lists/ListItemThumbnail";
import { DynamicNavigationButtons } from "#/ui/navigation/DynamicNavigationButtons";
import { ProvideCreateButton } from "#/ui/navigation/ProvideCreateButton";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { SectionHeader } from "#/ui/rows/SectionHeader";

export function VendorListScreen({ componentId }: ComponentProps) {
  const { request, isLoaded, vendors, title, query, canCreate, renderSearchBar } =
    useVendorSearch(componentId);

  const renderList = () => (
    <FlatList
      data={vendors}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item: { id, name, color, thumbnail }, index }) => (
        <ListItemThumbnail
          centeredContent
          title={name}
          renderThumbnail={(size) => (
            <TeamThumbnail name={name} color={color} img={thumbnail?.resizableUrl} size={size} />
          )}
          showBottomBorder={index < vendors.length - 1}
          onPress={() => void navigation.push(componentId, getVendorDetails(id))}
        />
      )}
      ListHeaderComponent={title ? <SectionHeader title={title} showTopBorder={false} /> : null}
      ListFooterComponent={FloatingCreateButton.BottomSpacer}
      refreshControl={<AsyncRefreshControl onRefresh={request.refetch} />}
      keyboardDismissMode="on-drag"
    />
  );

  return (
    <StandardQueryHandlerContainer componentId={componentId} {...request}>
      {() =>
        isLoaded && (
          <ProvideCreateButton
            componentId={componentId}
            createButtonId="GoToVendorCreate"
            canCreate={canCreate}
            onPress={() => void navigation.push(componentId, getCreateVendor())}
          >
            {(onCreate) => (
              <>
                <DynamicNavigationButtons componentId={componentId} />
                {renderSearchBar()}
                <DemoModeBannerContainer componentId={componentId} tutorial="genericTutorial" />
                {vendors.length > 0 ? (
                  renderList()
                ) : (
                  <NoVendors query={query} onCreate={onCreate} onRefetch={request.refetch} />
                )}
              </>
            )}
          </ProvideCreateButton>
        )
      }
    </StandardQueryHandlerContainer>
  );
}
