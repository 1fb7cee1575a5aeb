import { resizePicture } from "#/config/imageUrls";
import { useTexts } from "#/i18n/entityLabels";
import type { PropsOf } from "#/layouts/screens";
import { getVendorDetails } from "#/layouts/vendors";
import { navigation } from "#/platform/navigation/navigation";
import { TeamThumbnail } from "#/ui/avatars/TeamThumbnail";
import { VendorPlaceholder } from "#/ui/illustrations/placeholders";
import { filterVendors } from "#/ui/lists/searchFilters";
import { sortByStringKeyAlphabetical } from "#/ui/lists/sorting";
import { EmptySearch } from "#/ui/pickers/EmptySearch";
import { SingleListPicker } from "#/ui/pickers/SingleListPicker";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";
import { useSearchTitle } from "#/ui/search/useSearchTitle";

const THUMBNAIL_SIZE = 56;

export function DetailsVendorsScreen({ componentId, vendors }: PropsOf<"screens.details.vendors">) {
  const { t, labels } = useTexts();
  const { debouncedQuery: query, renderSearchBar } = useSearchBarProvider({ componentId });
  const title = useSearchTitle(labels.vendors, query);
  const list = filterVendors(vendors, query).map(({ id, name, color, thumbnail }) => ({
    id,
    text: name,
    thumbnailComponent: (
      <TeamThumbnail
        name={name}
        color={color}
        img={thumbnail?.resizableUrl && resizePicture(thumbnail.resizableUrl, THUMBNAIL_SIZE)}
        size={THUMBNAIL_SIZE}
      />
    ),
  }));
  return (
    <>
      {renderSearchBar()}
      <SingleListPicker
        list={sortByStringKeyAlphabetical("text", list)}
        canBeNotSelected={false}
        allowCompact
        thumbnailPlaceholder={VendorPlaceholder}
        listTitle={title}
        emptyState={
          <EmptySearch
            emptyText={
              query
                ? t("errors.noEntityWithName", { entity: labels.vendor })
                : t("errors.noEntityAssigned", { entity: labels.vendor, entities: labels.vendors })
            }
          />
        }
        onPick={(id) => void navigation.push(componentId, getVendorDetails(id))}
      />
    </>
  );
}
