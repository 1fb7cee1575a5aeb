import { getCreateVendor, getVendorDetails } from "#/layouts/vendors";
import { DemoModeBannerContainer } from "#/onboarding/shared/DemoModeBannerContainer";
import { NoVendors } from "#/people/vendors/list/NoVendors";
import { useVendorSearch } from "#/people/vendors/list/useVendorSearch";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { TeamThumbnail } from "#/ui/avatars/TeamThumbnail";
import { EntityList } from "#/ui/entities/EntityList";
import { ListItemThumbnail } from "#/ui/lists/ListItemThumbnail";
import { DynamicNavigationButtons } from "#/ui/navigation/DynamicNavigationButtons";
import { ProvideCreateButton } from "#/ui/navigation/ProvideCreateButton";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

export function VendorListScreen({ componentId }: ComponentProps) {
  const { request, isLoaded, vendors, title, query, canCreate, renderSearchBar } =
    useVendorSearch(componentId);

  const renderList = () => (
    <EntityList
      entities={vendors}
      title={title}
      renderRow={({ id, name, color, thumbnail }) => (
        <ListItemThumbnail
          centeredContent
          title={name}
          renderThumbnail={(size) => (
            <TeamThumbnail name={name} color={color} img={thumbnail?.resizableUrl} size={size} />
          )}
          onPress={() => void navigation.push(componentId, getVendorDetails(id))}
        />
      )}
    />
  );

  return (
    // Nothing tells the list when a colleague deletes one of them.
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
                {vendors.length > 0 ? renderList() : <NoVendors query={query} onCreate={onCreate} />}
              </>
            )}
          </ProvideCreateButton>
        )
      }
    </StandardQueryHandlerContainer>
  );
}
