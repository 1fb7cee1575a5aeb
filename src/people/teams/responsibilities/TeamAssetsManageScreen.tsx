/*
 * Lets people pick the assets of a team. The shared container loads the team, owns the search and
 * the picks, and calls back with the props of the choices; the code here queries the assets for
 * those variables and draws them. A row's children open in a further picker that works on the same
 * picks.
 */
import { AssetPickerList, type AssetPickerRow } from "#/equipment/shared/pickers/AssetPickerList";
import { useAssetListQuery } from "#/equipment/shared/lists/useAssetListQuery";
import { getAssetListPicker } from "#/layouts/assets";
import type { PropsOf } from "#/layouts/screens";
import {
  type ChoicesProps,
  TeamManageResponsibilitiesContainer,
} from "#/people/teams/responsibilities/TeamManageResponsibilitiesContainer";
import { navigation } from "#/platform/navigation/navigation";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

export const TeamAssetsManageScreen = (props: PropsOf<"screens.team.assets.manage">) => (
  <TeamManageResponsibilitiesContainer
    {...props}
    kind="assets"
    renderChoices={(choices) => <AssetChoices {...choices} />}
  />
);

function AssetChoices({ componentId, variables, childrenPicker, ...list }: ChoicesProps) {
  const { assets, onFetchMore, ...request } = useAssetListQuery(variables);
  // `childrenPicker` is spread first, so the parent's id and title win over keys of the same name.
  const openChildren = ({ id, name }: AssetPickerRow) =>
    void navigation.push(
      componentId,
      getAssetListPicker({ ...childrenPicker, parentAssetId: id, title: name, disableScanBarcode: true }),
    );

  return (
    <StandardQueryHandlerContainer componentId={componentId} {...request}>
      {() =>
        assets && (
          <AssetPickerList
            {...list}
            assets={assets}
            onNavigateToChildrenList={openChildren}
            onFetchMore={onFetchMore}
          />
        )
      }
    </StandardQueryHandlerContainer>
  );
}
