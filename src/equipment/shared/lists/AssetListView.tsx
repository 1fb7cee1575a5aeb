import { getPlaceName } from "#/data/pickedEntities";
import type { IAssetListAssetFragment } from "#/equipment/shared/lists/AssetListAsset.generated";
import { groupWithParent } from "#/equipment/shared/lists/groupWithParent";
import { TreeList, type TreeListActions } from "#/equipment/shared/lists/TreeList";
import { useTexts } from "#/i18n/entityLabels";
import { quoteQueryString2 } from "#/i18n/quotes";
import { EmptyAssetList } from "#/ui/illustrations/placeholders";
import { EmptyListIntro } from "#/ui/lists/EmptyListIntro";
import { sortByStringKeyAlphabetical } from "#/ui/lists/sorting";

interface Props extends TreeListActions {
  /** In any order. */
  assets: readonly IAssetListAssetFragment[];
  query: string;
  /** For the button of the empty list; absent where the person may not create. */
  onCreate?: () => void;
  onLearnMore?: () => void;
}

const arrange = (assets: Props["assets"]) => groupWithParent(sortByStringKeyAlphabetical("name", assets));

export function AssetListView({ assets, query, onCreate, onLearnMore, ...actions }: Props) {
  const { t, i18n, labels } = useTexts();
  const rows = arrange(assets);
  const quoted = quoteQueryString2(i18n, query);

  if (rows.length > 0)
    return (
      <TreeList
        {...actions}
        kind="asset"
        rows={rows}
        title={query && t("assets::list.assetsContainingQuery", { ...labels, query: quoted })}
        getBodyText={({ location }) => location && `${labels.location}: ${getPlaceName(location)}`}
      />
    );
  if (query)
    return (
      <EmptyListIntro icon={EmptyAssetList} title={t("assets::list.emptySearch", labels)} subtext={quoted} />
    );
  return (
    <EmptyListIntro
      icon={EmptyAssetList}
      title={t("assets::list.emptyListTitle")}
      subtext={onCreate && t("assets::list.emptyListText", labels)}
      callToAction={t("assets::newAsset", labels)}
      onAction={onCreate}
      onLearnMore={onLearnMore}
    />
  );
}
