import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { AssetListQueryDocument } from "#/equipment/shared/AssetListQuery.generated";
import { useAssetListQuery } from "#/equipment/shared/useAssetListQuery";
import { getPickerVariables } from "#/equipment/pickers/getPickerVariables";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import type { PickedAsset } from "#/layouts/props/entities";
import type { ScreenProps } from "#/layouts/screens";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { AssetPlaceholder } from "#/ui/illustrations/AssetPlaceholder";
import { EntityPicker } from "#/ui/pickers/EntityPicker";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";

type Props = ScreenProps["screens.asset.picker"] & ComponentProps;

const useMoreAssets = makeMoreFactory(AssetListQueryDocument, ZL_PAGINATION_LIMIT.HUGE)(
  "me",
  "organization",
  "assets",
);

const makeAsset = (id: number, name: string): PickedAsset => ({ __typename: "Asset", id, name });

/** The top-level assets; a search finds those below them too. */
export function AssetPickerScreen({ componentId, backToComponentId, onPick, ...picks }: Props) {
  const { t } = useTranslation();
  const labels = useEntityLabels();
  const { debouncedQuery, renderSearchBar } = useSearchBarProvider({ componentId });
  const searchQuery = debouncedQuery.trim();
  const { data, previousData, ...request } = useMoreAssets(
    useAssetListQuery(getPickerVariables(searchQuery, picks)),
  );

  return (
    <EntityPicker<PickedAsset>
      {...picks}
      componentId={componentId}
      kind="asset"
      title={t("assets::assetPicker.allAssets", labels)}
      searchBar={renderSearchBar()}
      searchQuery={searchQuery}
      // While a search is under way, the former result stays.
      entities={(data ?? previousData)?.me?.organization?.assets?.data}
      request={request}
      makeEntity={makeAsset}
      getSubText={({ location }) => location?.name}
      placeholder={AssetPlaceholder}
      submitButtonId="SubmitAssetPick"
      onSubmit={(picked) => onPick(picked, navigation.popTo(backToComponentId))}
    />
  );
}
