import { getPlaceName } from "#/data/pickedEntities";
import { groupWithParent } from "#/equipment/shared/lists/groupWithParent";
import type { TreeRow } from "#/equipment/shared/lists/TreeList";
import { TreePickerList, type TreePickerListProps } from "#/equipment/shared/pickers/TreePickerList";
import { useTexts } from "#/i18n/entityLabels";
import { quoteQueryString2, quoteString2 } from "#/i18n/quotes";
import type { NamedEntity, PickedAsset } from "#/layouts/props/entities";

export type AssetPickerRow = PickedAsset & Pick<TreeRow, "parentId" | "parent" | "childrenCount">;

interface Props extends TreePickerListProps<AssetPickerRow> {
  assets: readonly AssetPickerRow[];
  /** The assets of this location stand first, in a section of their own. */
  prioritizeLocation?: NamedEntity | null;
}

/** Where children are grouped with their parents, a child goes into its parent's section, whatever its own location. */
function splitByLocation(
  rows: readonly AssetPickerRow[],
  locationId: number | undefined,
  isGrouped: boolean,
) {
  const here: AssetPickerRow[] = [];
  const others: AssetPickerRow[] = [];
  let section: AssetPickerRow[] | undefined;
  for (const row of rows) {
    if (!section || !isGrouped || !row.parentId)
      section = locationId && row.location?.id === locationId ? here : others;
    section.push(row);
  }
  return { here, others };
}

export function AssetPickerList({ assets, prioritizeLocation, query, standardOptions = [], ...list }: Props) {
  const { t, i18n, labels } = useTexts();
  const isGrouped = !list.isChildrenOnlyList;
  const rows = isGrouped ? groupWithParent([...standardOptions, ...assets]) : assets;
  const { here, others } = splitByLocation(rows, prioritizeLocation?.id, isGrouped);

  const under = prioritizeLocation?.name
    ? t("assets::assetPicker.underLocation", { location: quoteString2(i18n, prioritizeLocation.name) })
    : "";
  const hereTitle = query
    ? t("assets::assetPicker.assetsWithQueryUnder", { ...labels, under, query: quoteString2(i18n, query) })
    : t("assets::assetPicker.assetsUnderLocation", { ...labels, under });
  const label = t(`assets::assetPicker.${here.length > 0 ? "otherAssets" : "allAssets"}`, labels);
  const othersTitle = query
    ? t("assets::assetPicker.labelWithQuery", { label, query: quoteQueryString2(i18n, query) })
    : label;

  return (
    <TreePickerList
      {...list}
      kind="asset"
      sections={[
        ...(here.length > 0 ? [{ title: hereTitle, data: here }] : []),
        { title: othersTitle, data: others },
      ]}
      getSubText={({ location }) => getPlaceName(location)}
      createText={t("assets::actions.createAsset", labels)}
    />
  );
}
