import { EmptyLocationSearch } from "#/equipment/shared/lists/EmptyLocationSearch";
import { groupWithParent } from "#/equipment/shared/lists/groupWithParent";
import type { ILocationListLocationFragment } from "#/equipment/shared/lists/LocationListLocation.generated";
import { TreeList, type TreeListActions } from "#/equipment/shared/lists/TreeList";
import { useTexts } from "#/i18n/entityLabels";
import { EmptyAssetList } from "#/ui/illustrations/placeholders";
import { EmptyListIntro } from "#/ui/lists/EmptyListIntro";
import { sortByStringKeyAlphabetical } from "#/ui/lists/sorting";
import { useSearchTitle } from "#/ui/search/useSearchTitle";

interface Props extends TreeListActions {
  /** In any order. */
  locations: readonly ILocationListLocationFragment[];
  query: string;
  /** For the button of the empty list; absent where the person may not create. */
  onCreate?: () => void;
}

const arrange = (locations: Props["locations"]) =>
  groupWithParent(sortByStringKeyAlphabetical("name", locations));

export function LocationListView({ locations, query, onCreate, ...actions }: Props) {
  const { t, labels } = useTexts();
  const rows = arrange(locations);
  const title = useSearchTitle(labels.locations, query);

  if (rows.length > 0)
    return (
      <TreeList
        {...actions}
        kind="location"
        rows={rows}
        title={title}
        getBodyText={({ address }) => address}
      />
    );
  if (query) return <EmptyLocationSearch icon={EmptyAssetList} query={query} />;
  return (
    <EmptyListIntro
      icon={EmptyAssetList}
      title={t("locations-list::emptyListTitle", labels)}
      subtext={onCreate && t("locations-list::emptyListSubtext", labels)}
      callToAction={t("locations-list::newLocations", labels)}
      onAction={onCreate}
    />
  );
}
