import { getPlaceName } from "#/data/pickedEntities";
import { getAssetDetails } from "#/layouts/assets";
import type { PickedAsset } from "#/layouts/props/entities";
import type { PropsOf } from "#/layouts/screens";
import { navigation } from "#/platform/navigation/navigation";
import { Thumbnail } from "#/ui/avatars/Thumbnail";
import { EntitySectionList } from "#/ui/details/EntitySectionList";
import { AssetPlaceholder } from "#/ui/illustrations/placeholders";
import { sortByStringKeyAlphabetical } from "#/ui/lists/sorting";

const renderThumbnail = ({ thumbnail }: PickedAsset, size: number) => (
  <Thumbnail thumbnail={thumbnail} placeholder={AssetPlaceholder} size={size} />
);

export const DetailsAssetsScreen = ({ componentId, assets }: PropsOf<"screens.details.assets">) => (
  <EntitySectionList
    sections={[{ data: sortByStringKeyAlphabetical("name", assets), renderThumbnail }]}
    getRowInfo={({ id, name, parent, location }) => ({
      text: name,
      subText: getPlaceName(parent, location),
      onPress: () => void navigation.push(componentId, getAssetDetails(id)),
    })}
  />
);
