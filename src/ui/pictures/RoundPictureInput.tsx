/*
 * Connects a round picture field to the shared upload hook: a tap starts the picking, the progress
 * covers the picture, and the result goes to onChange. The parent owns the picture and has to pass
 * the new address as src. The picture lies lowest, then at most one overlay, then the band with
 * its icon.
 */
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import type { UploadResult } from "#/data/upload/UploadResult";
import { useTranslation } from "#/i18n/i18n";
import { Colors } from "#/theme/Colors";
import { ColorsTransparent } from "#/theme/ColorsTransparent";
import { baseUnit } from "#/theme/Dimensions";
import { UserAvatar } from "#/ui/avatars/UserAvatar";
import { Touchable } from "#/ui/controls/Touchable";
import { CameraIcon, PhotoIcon } from "#/ui/icons/actions";
import { type PictureKind, usePictureUpload } from "#/ui/pictures/usePictureUpload";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  /** Address of the current picture. */
  src?: string | null;
  /** Diameter. */
  size: number;
  /**
   * Decides the address in the result: usePictureUpload asks for size 256 for a user and 512 for
   * an organization, and gives no size for a team.
   */
  type: PictureKind;
  readonly?: boolean;
  onChange: (picture: UploadResult) => void;
  /** For the form, which must not be sent during the upload. */
  onUploadingChange?: (isUploading: boolean) => void;
}

/** A round picture with a dark band at its foot. A tap picks another one, which is uploaded at once. */
export function RoundPictureInput({ src, size, type, readonly = false, onChange, onUploadingChange }: Props) {
  const { t } = useTranslation();
  const { progress, isUploading, onPick } = usePictureUpload({
    type,
    onChange,
    failureText: "The image couldn't be uploaded. Please try again.",
  });
  // The first call comes after mounting and says false; afterwards the start and the end of an
  // upload are reported.
  useEffect(() => onUploadingChange?.(isUploading), [isUploading, onUploadingChange]);

  // The overlays exclude each other: progress while uploading, a camera while idle without a
  // picture. The band takes 24 % of the diameter and its icon 16 %, so a size of 100 gives 24 and
  // 16.
  return (
    <View style={styles.field}>
      <Touchable
        aria-label={t(src ? "attachments::actions.tapToChange" : "attachments::actions.tapToAdd")}
        aria-busy={isUploading}
        style={[styles.circle, UserAvatar.createContainerSizeStyle(size)]}
        onPress={readonly ? undefined : () => void onPick()}
      >
        {src && <UserAvatar src={src} size={size} />}
        {!readonly && isUploading && (
          <View style={[styles.overlay, styles.uploading]}>
            <ThemedText color="textInverted" size="Small">
              {progress}%
            </ThemedText>
          </View>
        )}
        {!readonly && !isUploading && !src && (
          <View style={[styles.overlay, styles.empty]}>
            <CameraIcon fill={Colors.white} {...(size > 64 && { size: size / 4 })} />
          </View>
        )}
        {!readonly && (
          <View style={[styles.band, { height: 0.24 * size }]}>
            <PhotoIcon fill={Colors.white} size={0.16 * size} />
          </View>
        )}
      </Touchable>
    </View>
  );
}

/**
 * The circle clips its content, because the overlays and the band have no rounding of their own.
 */
const styles = StyleSheet.create({
  field: {
    flexDirection: "row",
    justifyContent: "center",
    paddingTop: 3 * baseUnit,
    paddingBottom: baseUnit,
  },
  circle: { overflow: "hidden" },
  overlay: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
  uploading: { backgroundColor: ColorsTransparent.black(0.666) },
  empty: { backgroundColor: ColorsTransparent.accent(0.266) },
  band: {
    position: "absolute",
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: ColorsTransparent.darkGray(0.6),
  },
});
