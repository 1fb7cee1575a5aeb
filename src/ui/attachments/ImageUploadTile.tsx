import { StyleSheet, View } from "react-native";
import type { ClientAttachmentStatus } from "#/data/upload/ClientAttachment";
import type { LocalFile } from "#/data/upload/LocalFile";
import { Colors } from "#/theme/Colors";
import { ColorsTransparent } from "#/theme/ColorsTransparent";
import { baseUnit, borderRadius, borderWidth } from "#/theme/Dimensions";
import { ImageWithLoader } from "#/ui/attachments/ImageWithLoader";
import { RemoveButton } from "#/ui/attachments/RemoveButton";
import { getDimensions, ONE_COLUMN_IMAGE_WIDTH, TWO_COLUMNS_IMAGE_WIDTH } from "#/ui/attachments/tileSizes";
import { useUploadOptions } from "#/ui/attachments/uploading/useUploadOptions";
import { Touchable } from "#/ui/controls/Touchable";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  status: ClientAttachmentStatus;
  file: LocalFile;
  /** Whole percent. */
  progress: number;
  twoColumns?: boolean;
  /** Replaces the picture's own size. */
  thumbnailSize?: { width: number; height?: number };
  /** The upload waits for the connection. Meanwhile the picture is shown sharp, not blurred. */
  isOffline?: boolean;
  onCancel: () => void;
  onRetry: () => void;
}

/** A picture that isn't uploaded yet, with the progress of its upload. */
export function ImageUploadTile({
  status,
  file,
  progress,
  twoColumns = false,
  thumbnailSize,
  isOffline = false,
  onCancel,
  onRetry,
}: Props) {
  const showOptions = useUploadOptions({ status, onRetry, onCancel });
  const columnWidth = twoColumns ? TWO_COLUMNS_IMAGE_WIDTH : ONE_COLUMN_IMAGE_WIDTH;
  const box = getDimensions(thumbnailSize ?? file, thumbnailSize?.width ?? columnWidth, true);
  const state = getState(status, isOffline ? "Offline" : `${progress}%`);
  return (
    <View style={styles.place}>
      <Touchable
        aria-label={[file.name, state].filter(Boolean).join(", ")}
        style={[styles.tile, box]}
        onPress={showOptions}
      >
        <ImageWithLoader
          source={{ uri: file.uri }}
          resizeMode="cover"
          blurRadius={isOffline ? 0 : 50}
          style={[box, !isOffline && styles.blurred]}
        />
        {status === "UPLOADING" && (
          <View style={styles.bar}>
            <ThemedText color="textInverted" size="Small" weight="SemiBold">
              {state}
            </ThemedText>
          </View>
        )}
        {status === "CANCELLED" && (
          <View style={styles.cover}>
            <ThemedText color="textInverted" size="Medium" weight="SemiBold" textAlign="center">
              {state}
            </ThemedText>
            <ThemedText color="textInverted" size="VerySmall" textAlign="center">
              Tap for options
            </ThemedText>
          </View>
        )}
      </Touchable>
      {status === "UPLOADING" && <RemoveButton name={file.name} onPress={onCancel} />}
    </View>
  );
}

function getState(status: ClientAttachmentStatus, progress: string): string | undefined {
  if (status === "CANCELLED") return "Failed to Upload";
  return status === "UPLOADING" ? progress : undefined;
}

const styles = StyleSheet.create({
  place: { alignSelf: "flex-start", marginBottom: baseUnit },
  tile: {
    overflow: "hidden",
    borderRadius,
    borderWidth,
    borderColor: Colors.borderSubtle,
  },
  // The blur fades out at the edges of the picture. Enlarged, they lie outside the tile.
  blurred: { transform: [{ scale: 1.5 }] },
  bar: {
    position: "absolute",
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: "center",
    paddingVertical: 0.5 * baseUnit,
    backgroundColor: ColorsTransparent.black(0.35),
  },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    gap: 0.5 * baseUnit,
    padding: baseUnit,
    backgroundColor: ColorsTransparent.black(0.5),
  },
});
