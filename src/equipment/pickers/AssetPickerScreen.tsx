import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { AssetListQueryDocument } from "#/equipment/shared/AssetListQuery.generated";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import type { PickedAsset } from "#/layouts/props/entities";
import type { ScreenProps } from "#/layouts/screens";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { AssetPlaceholder } from "#/ui/illustrations/AssetPlaceholder";
import { EntityPicker } from "#/ui/pickers/EntityPicker";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { useSearchBarProvider } from "#/ui/SearchBarProvider";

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
  const { data, previousData, onFetchMore, ...query } = useMoreAssets(
    useZLQuery(AssetListQueryDocument, {
      variables: {
        filters: {
          searchQuery,
          noChildren: searchQuery === "",
          ensureLoaded: (picks.pickedIds ?? picks.pickedValues?.map(({ id }) => id))?.filter((id) => id > 0),
        },
        pagination: { limit: ZL_PAGINATION_LIMIT.BIG },
        shouldFetchChildrenCount: false,
      },
    }),
  );
  // While a search is under way, the former result stays.
  const assets = (data ?? previousData)?.me?.organization?.assets;

  return (
    <>
      {renderSearchBar()}
      <StandardQueryHandlerContainer componentId={componentId} {...query}>
        {() =>
          assets && (
            <EntityPicker<PickedAsset>
              {...picks}
              componentId={componentId}
              kind="asset"
              title={t("assets::assetPicker.allAssets", labels)}
              entities={assets.data}
              query={searchQuery}
              makeEntity={makeAsset}
              getSubText={({ location }) => location?.name}
              placeholder={AssetPlaceholder}
              submitButtonId="SubmitAssetPick"
              onSubmit={(picked) => onPick(picked, navigation.popTo(backToComponentId))}
              onFetchMore={onFetchMore}
              onRefetch={query.refetch}
            />
          )
        }
      </StandardQueryHandlerContainer>
    </>
  );
}
