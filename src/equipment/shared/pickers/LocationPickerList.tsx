import type { PickedLocation } from "#/data/pickedEntities";
import { EmptyLocationSearch } from "#/equipment/shared/lists/EmptyLocationSearch";
import { groupWithParent } from "#/equipment/shared/lists/groupWithParent";
import type { TreeRow } from "#/equipment/shared/lists/TreeList";
import { TreePickerList, type TreePickerListProps } from "#/equipment/shared/pickers/TreePickerList";
import { getGenderContextForEntityLabel, useTexts } from "#/i18n/entityLabels";
import { LocationPlaceholder } from "#/ui/illustrations/placeholders";
import { EmptyListIntro } from "#/ui/lists/EmptyListIntro";
import { sortByStringKeyAlphabetical } from "#/ui/lists/sorting";
import { useSearchTitle } from "#/ui/search/useSearchTitle";

export type LocationPickerRow = PickedLocation &
  Pick<TreeRow, "parentId" | "childrenCount"> & { address?: string | null };

interface Props extends TreePickerListProps<LocationPickerRow> {
  locations: readonly LocationPickerRow[];
}

export function LocationPickerList({ locations, query, standardOptions = [], ...list }: Props) {
  const { t, i18n, labels } = useTexts();
  const searchTitle = useSearchTitle(labels.locations, query);
  if (locations.length === 0) {
    const intro = {
      icon: LocationPlaceholder,
      callToAction: t("locations-list::createLocation", labels),
      onAction: list.onCreate,
    };
    if (query) return <EmptyLocationSearch {...intro} query={query} />;
    return (
      <EmptyListIntro
        {...intro}
        title={t("locations-list::noLocationsYet", labels)}
        subtext={t("locations-list::startAddingLocations", labels)}
      />
    );
  }

  const sorted = sortByStringKeyAlphabetical("name", locations);
  const data = list.isChildrenOnlyList ? sorted : groupWithParent([...standardOptions, ...sorted]);
  const title = searchTitle ?? t("locations-list::allLocations", labels);
  return (
    <TreePickerList
      {...list}
      kind="location"
      sections={[{ title, data }]}
      getSubText={({ address }) => address}
      createText={t("actions.createEntity", {
        entity: labels.location,
        context: getGenderContextForEntityLabel(i18n, "location"),
      })}
    />
  );
}
