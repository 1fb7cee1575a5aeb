import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { CloseIconButton } from "#/ui/feedback/CloseIconButton";
import { useMemoizedCallback } from "#/platform/runtime/useMemoizedCallback";
import { useAnnouncement } from "#/ui/hooks/useAnnouncement";
import { useWillUnmount } from "#/ui/hooks/useWillUnmount";
import { ThemedText } from "#/ui/text/ThemedText";

export interface BannerRecord {
  message: string;
  type: keyof typeof backgrounds;
  /** In milliseconds; without it the banner stays. */
  autoCloseDelay?: number;
  closeable?: boolean;
  /** Pushes the content down: it isn't only news, and must cover nothing. */
  makesRoom?: boolean;
  /** Called if the banner's screen closes while it is shown. */
  onLeave?: () => void;
}

const backgrounds = {
  INFO: `${Colors.accent}F5`,
  SUCCESS: `${Colors.success}F5`,
  ERROR: `${Colors.error}F0`,
  WARNING: `${Colors.important}F5`,
};

interface Props {
  /** A new record is shown even if its message is the same as the last one's. */
  banner?: BannerRecord | null;
  /** Called when the banner has closed, by itself or with its button. */
  onRemove?: () => void;
  /** Called on a tap anywhere but on the close button. */
  onPress?: () => void;
}

/** A coloured strip with a message, such as the outcome of a change. */
export function Banner({ banner, onRemove, onPress }: Props) {
  const [closed, setClosed] = useState<BannerRecord>();

  const close = useMemoizedCallback(() => {
    setClosed(banner ?? undefined);
    onRemove?.();
  });

  const news = banner && banner !== closed ? banner : undefined;
  // Each failed press is told. What can't be closed may be made anew whenever its screen is drawn.
  useAnnouncement(news?.type === "ERROR" && news.closeable ? news : news?.message);
  useWillUnmount(() => banner !== closed && banner?.onLeave?.());

  useEffect(() => {
    if (!banner?.autoCloseDelay) return undefined;
    const timer = setTimeout(close, banner.autoCloseDelay);
    return () => clearTimeout(timer);
  }, [banner, close]);

  if (!banner || banner === closed) return null;
  return (
    <View
      role={banner.type === "ERROR" ? "alert" : "status"}
      style={[styles.strip, { backgroundColor: backgrounds[banner.type] }]}
    >
      <Touchable onPress={onPress} style={[styles.message, onPress && styles.button]}>
        {/* It may quote what a colleague has written. Longer, it would cover the screen and take its own cross along. */}
        <ThemedText color="textInverted" size="Normal" numberOfLines={8}>
          {banner.message}
        </ThemedText>
      </Touchable>
      {banner.closeable && <CloseIconButton onPress={close} fill={Colors.white} />}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: "row",
    alignItems: "center",
    paddingVertical: baseUnit,
    paddingHorizontal: 2 * baseUnit,
  },
  message: { flex: 1 },
  // Covers the strip's padding too.
  button: {
    minHeight: 44,
    justifyContent: "center",
    marginVertical: -baseUnit,
    marginLeft: -2 * baseUnit,
    paddingVertical: baseUnit,
    paddingLeft: 2 * baseUnit,
  },
});
