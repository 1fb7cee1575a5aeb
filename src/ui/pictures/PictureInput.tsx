/*
 * Shows the picture at src in a round field and sends a tap to the upload hook. The hook supplies
 * the progress and whether an upload is running, from which the overlay is chosen, and hands the
 * finished picture to onChange. The field keeps no picture of its own, so the new one appears once
 * the parent passes its address as src.
 */
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import type { UploadResult } from "#/data/upload/UploadResult";
import { useTranslation } from "#/i18n/i18n";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { DropShadow } from "#/theme/DropShadow";
import { UserAvatar } from "#/ui/avatars/UserAvatar";
import { Touchable } from "#/ui/controls/Touchable";
import { CameraIcon } from "#/ui/icons/actions";
import { type PictureKind, usePictureUpload } from "#/ui/pictures/usePictureUpload";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  /** Address of the current picture. */
  src?: string | null;
  /** Diameter. */
  size: number;
  type: PictureKind;
  color?: "gray" | "blue";
  /** Space above and below. */
  padding?: boolean;
  /** The hint while there is no picture. */
  text?: string;
  /**
   * Takes away the tap, the overlay and the hint, so just the picture remains.
   */
  readonly?: boolean;
  onChange: (picture: UploadResult) => void;
  /** For the form, which must not be sent during the upload. */
  onUploadingChange?: (isUploading: boolean) => void;
}

/**
 * The two hex digits appended are the opacity, which works only if the colour is written with six
 * digits: 44 is 68 of 255, about 27 %, and AA is 170 of 255, about 67 %.
 */
const looks = {
  gray: {
    empty: `${Colors.black}44`,
    uploading: `${Colors.black}AA`,
    icon: Colors.white,
    text: "textInverted",
  },
  blue: {
    empty: `${Colors.accent}44`,
    uploading: `${Colors.accent}22`,
    icon: Colors.accent,
    text: "textEmphasis",
  },
} as const;

/** A round picture with a hint under it. A tap picks another one, which is uploaded at once. */
export function PictureInput({
  src,
  size,
  type,
  color = "gray",
  padding = true,
  text,
  readonly = false,
  onChange,
  onUploadingChange,
}: Props) {
  const { t } = useTranslation();
  const { progress, isUploading, onPick } = usePictureUpload({
    type,
    onChange,
    failureText: t("attachments::errors.imageCouldNotBeUploaded"),
  });
  // Also runs after mounting, so the form first hears false, and again whenever it gets another
  // callback.
  useEffect(() => onUploadingChange?.(isUploading), [onUploadingChange, isUploading]);
  const look = looks[color];
  // Serves as the visible hint and as the label for screen readers, which is why the bubble is
  // aria-hidden. An empty text counts as none, and once there is a picture, text is ignored.
  const hint = src ? t("attachments::actions.tapToChange") : text || t("attachments::actions.tapToAdd");
  // An idle field with a picture has no overlay. Above a size of 64 the camera grows with the
  // field, so 100 gives 25; up to 64 it keeps its default size.
  return (
    <View style={[styles.field, padding && styles.padded]}>
      <Touchable
        aria-label={hint}
        aria-busy={isUploading}
        style={UserAvatar.createContainerSizeStyle(size)}
        onPress={readonly ? undefined : () => void onPick()}
      >
        {src && <UserAvatar src={src} size={size} />}
        {!readonly && (isUploading || !src) && (
          <View
            style={[
              styles.overlay,
              { borderRadius: size / 2, backgroundColor: isUploading ? look.uploading : look.empty },
            ]}
          >
            {isUploading ? (
              <ThemedText color={look.text} size="Small">
                {progress}%
              </ThemedText>
            ) : (
              <CameraIcon fill={look.icon} {...(size > 64 && { size: size / 4 })} />
            )}
          </View>
        )}
      </Touchable>
      {!readonly && (
        <View style={styles.hint} aria-hidden>
          <View style={styles.bubble}>
            <ThemedText size="Small" style={styles.hintText}>
              {hint}
            </ThemedText>
          </View>
          <View style={styles.arrow} />
        </View>
      )}
    </View>
  );
}

/**
 * Side of the square that is turned by 45 degrees. Moved up by half of it, 6, its centre lies on
 * the bubble's upper edge, and as half the diagonal is about 8.5, that much sticks out as the tip.
 */
const ARROW = 12;

const styles = StyleSheet.create({
  field: { alignItems: "center" },
  padded: { paddingTop: 3 * baseUnit, paddingBottom: baseUnit },
  overlay: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
  hint: { alignItems: "center", marginTop: 1.5 * baseUnit },
  bubble: {
    paddingHorizontal: 2 * baseUnit,
    paddingVertical: baseUnit,
    borderRadius: baseUnit,
    backgroundColor: Colors.backgroundDefault,
    ...DropShadow,
    shadowRadius: 3,
    elevation: 5,
  },
  arrow: {
    position: "absolute",
    top: -ARROW / 2,
    width: ARROW,
    height: ARROW,
    backgroundColor: Colors.backgroundDefault,
    transform: [{ rotate: "45deg" }],
    ...DropShadow,
    // The shadow turns with the square: this way it falls upwards, and not onto the bubble.
    shadowOffset: { width: -1, height: -1 },
    shadowRadius: 1,
  },
  hintText: { color: Colors.legacyDarkGray, lineHeight: 23, textAlign: "center" },
});
