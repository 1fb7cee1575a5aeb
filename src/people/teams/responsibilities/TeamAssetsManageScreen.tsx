import { AssetPickerList, type AssetPickerRow } from "#/equipment/shared/pickers/AssetPickerList";
import { getPickerVariables } from "#/equipment/shared/pickers/getPickerVariables";
import { useAssetListQuery } from "#/equipment/shared/useAssetListQuery";
import { getAssetListPicker } from "#/layouts/assets";
import type { ScreenProps } from "#/layouts/screens";
import { TeamManageResponsibilitiesContainer } from "#/people/teams/responsibilities/TeamManageResponsibilitiesContainer";
import { useResponsibilityPicks } from "#/people/teams/responsibilities/useResponsibilityPicks";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";

type Props = ScreenProps["screens.team.assets.manage"] & ComponentProps;

export const TeamAssetsManageScreen = (props: Props) => (
  <TeamManageResponsibilitiesContainer {...props} kind="assets">
    {({ assets }) => <AssetPicks {...props} assigned={assets ?? []} />}
  </TeamManageResponsibilitiesContainer>
);

function AssetPicks({ assigned, ...props }: Props & { assigned: AssetPickerRow[] }) {
  const { componentId } = props;
  const { query, debouncedQuery, renderSearchBar } = useSearchBarProvider({ componentId });
  const { banner, childrenPicker, ...picks } = useResponsibilityPicks(props, "assets", assigned);
  const { assets, onFetchMore, ...request } = useAssetListQuery(
    getPickerVariables({ query: debouncedQuery.trim(), pickedValues: assigned }),
  );
  const openChildren = ({ id, name }: AssetPickerRow) =>
    void navigation.push(
      componentId,
      getAssetListPicker({ ...childrenPicker, parentAssetId: id, title: name, disableScanBarcode: true }),
    );

  return (
    <BannerContainer banner={banner}>
      {renderSearchBar()}
      <StandardQueryHandlerContainer componentId={componentId} {...request}>
        {() =>
          assets && (
            <AssetPickerList
              {...picks}
              assets={assets}
              query={query}
              onNavigateToChildrenList={openChildren}
              onFetchMore={onFetchMore}
              onRefetch={request.refetch}
            />
          )
        }
      </StandardQueryHandlerContainer>
    </BannerContainer>
  );
}
