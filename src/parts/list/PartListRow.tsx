import { StyleSheet } from "react-native";
import { useTexts } from "#/i18n/entityLabels";
import type { NamedEntity, PickedPart } from "#/layouts/props/entities";
import { getPartLocation2 } from "#/parts/shared/getPartLocation2";
import { PartQuantityText } from "#/parts/shared/PartQuantityText";
import { baseUnit } from "#/theme/Dimensions";
import { PartPlaceholder } from "#/ui/illustrations/placeholders";
import { ListItemThumbnail } from "#/ui/lists/ListItemThumbnail";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  /** Quantity, place and assets are shown where they are given. */
  part: PickedPart & { asset1?: NamedEntity | null; assetsCount?: number | null };
  onPress: () => void;
}

export function PartListRow({ part, onPress }: Props) {
  const { t, labels } = useTexts();
  const { availableQuantity, asset1 } = part;
  const place = getPartLocation2(t, part);
  const otherAssets = (part.assetsCount ?? 1) - 1;

  return (
    <ListItemThumbnail
      title={part.name}
      thumbnail={part.thumbnail}
      thumbnailPlaceholder={PartPlaceholder}
      onPress={onPress}
      renderTitleSuffix={() =>
        typeof availableQuantity === "number" && (
          <PartQuantityText
            quantity={availableQuantity}
            minimumQuantity={part.minimumQuantity}
            color="textSupporting"
            size="Small"
            style={styles.quantity}
          />
        )
      }
    >
      {/* Whole: the shelf stands at its end. */}
      {place !== "" && <ThemedText style={ListItemThumbnail.bodyTextStyle}>{place}</ThemedText>}
      {asset1 && (
        <ThemedText numberOfLines={1} style={ListItemThumbnail.bodyTextStyle}>
          {otherAssets > 0
            ? t("parts-list::forAssetCount", {
                assetName: asset1.name,
                count: otherAssets,
                asset: labels.fromCount(otherAssets).asset,
              })
            : t("parts-list::forAsset", { assetName: asset1.name })}
        </ThemedText>
      )}
    </ListItemThumbnail>
  );
}

const styles = StyleSheet.create({ quantity: { marginLeft: baseUnit } });
