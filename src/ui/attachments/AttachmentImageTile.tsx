/*
 * Shows a stored picture as a tile that can be tapped and, if wanted, selected or removed. The
 * size of the tile is worked out first and then used for the frame, the image and the requested
 * picture URL, so that all three agree. A tap goes to the caller's handler or else opens the image
 * viewer. The component keeps no state; selection and removal are up to the caller.
 */
import { StyleSheet, View } from "react-native";
import { resizePictureExact } from "#/config/imageUrls";
import { useTranslation } from "#/i18n/i18n";
import { getImageViewer } from "#/layouts/viewers";
import { navigation } from "#/platform/navigation/navigation";
import { Colors } from "#/theme/Colors";
import { borderRadius } from "#/theme/Dimensions";
import { ImageWithLoader } from "#/ui/attachments/ImageWithLoader";
import { RemoveButton } from "#/ui/attachments/RemoveButton";
import {
  getDimensions,
  HORIZONTAL_PADDING,
  ONE_COLUMN_IMAGE_WIDTH,
  TWO_COLUMNS_IMAGE_WIDTH,
} from "#/ui/attachments/tileSizes";
import { Touchable } from "#/ui/controls/Touchable";

/** A stored picture, as an upload or the service gives it. */
export interface StoredPicture {
  /**
   * Without it the tile is still drawn, but with no image source, and the default tap does
   * nothing.
   */
  resizableUrl?: string | null;
  /**
   * Read out as the tile's label. A missing or empty name falls back to the translated word for a
   * file.
   */
  fileName?: string | null;
  width?: number | null;
  height?: number | null;
}

/**
 * Generic so that `onPress` hands back the caller's own picture type, with its extra fields, and
 * not just a `StoredPicture`.
 */
interface Props<Picture extends StoredPicture> {
  thumbnail: Picture;
  /** Leaves room for a second tile beside it. */
  twoColumns?: boolean;
  /** Replaces the picture's own size. */
  thumbnailSize?: { width: number; height?: number };
  /** Whether this is the entity's thumbnail. Given where a tap makes it the thumbnail. */
  isSelectedThumbnail?: boolean;
  /**
   * Applies to both the tile and the selection frame, so that their corners keep matching.
   */
  doubleBorderRadius?: boolean;
  disablePadding?: boolean;
  /** By default a tap opens the image viewer. */
  onPress?: (thumbnail: Picture) => void;
  /**
   * The remove button is shown only when this is given.
   */
  onRemove?: () => void;
}

export function AttachmentImageTile<Picture extends StoredPicture>({
  thumbnail,
  twoColumns = false,
  thumbnailSize,
  isSelectedThumbnail,
  doubleBorderRadius = false,
  disablePadding = false,
  onPress,
  onRemove,
}: Props<Picture>) {
  const { t } = useTranslation();
  const { resizableUrl, fileName } = thumbnail;
  const columnWidth = twoColumns ? TWO_COLUMNS_IMAGE_WIDTH : ONE_COLUMN_IMAGE_WIDTH;
  // A given `thumbnailSize` replaces both the picture's size and the column width, so `twoColumns`
  // then has no effect. For example, `{ width: 120 }` asks for a box 120 wide, while an 800 × 600
  // picture without it is measured against the width of one or two columns.
  const box = getDimensions(thumbnailSize ?? thumbnail, thumbnailSize?.width ?? columnWidth, true);

  // A caller's `onPress` replaces the viewer entirely and is called even for a picture without a
  // URL. The promise from `showModal` is deliberately not awaited.
  function press() {
    if (onPress) onPress(thumbnail);
    else if (resizableUrl) void navigation.showModal(getImageViewer(resizableUrl));
  }

  // `isSelectedThumbnail` has three states: `undefined` makes the tile a plain button, while
  // `false` and `true` make it an unchecked or checked radio. Testing it for truthiness would turn
  // unselected choices into buttons. The remove button is a sibling of the touchable, not its
  // child, so pressing it is separate from pressing the tile.
  return (
    <View style={!disablePadding && styles.padded}>
      <View style={styles.place}>
        <Touchable
          aria-label={fileName || t("componentLabels.file")}
          role={isSelectedThumbnail === undefined ? "button" : "radio"}
          aria-checked={isSelectedThumbnail}
          style={[styles.tile, box, doubleBorderRadius && styles.rounder]}
          onPress={press}
        >
          <ImageWithLoader
            source={{ uri: resizableUrl ? resizePictureExact(resizableUrl, box) : undefined }}
            resizeMode="cover"
            resizeMethod="resize"
            style={box}
          />
          {isSelectedThumbnail && <View style={[styles.selected, doubleBorderRadius && styles.rounder]} />}
        </Touchable>
        {onRemove && <RemoveButton name={fileName} onPress={onRemove} />}
      </View>
    </View>
  );
}

/**
 * `place` shrinks to the tile's width, giving the remove button the tile's edges and not the
 * row's. `rounder` comes after `tile` and `selected` where they are combined, so its radius wins.
 * With `pointerEvents` off, the selection frame lets taps through to the tile.
 */
const styles = StyleSheet.create({
  place: { alignSelf: "flex-start" },
  padded: { paddingHorizontal: HORIZONTAL_PADDING },
  tile: {
    overflow: "hidden",
    borderRadius,
    backgroundColor: Colors.accentTint,
  },
  rounder: { borderRadius: 2 * borderRadius },
  // Laid over the picture, so that nothing moves when it is selected.
  selected: {
    ...StyleSheet.absoluteFill,
    borderWidth: 3,
    borderColor: Colors.accent,
    borderRadius,
    pointerEvents: "none",
  },
});
