import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { CloseIconButton } from "#/ui/feedback/CloseIconButton";
import { useMemoizedCallback } from "#/ui/hooks/useMemoizedCallback";
import { ThemedText } from "#/ui/ThemedText";
import { Colors } from "#/ui/theme/Colors";
import { Dimensions } from "#/ui/theme/Dimensions";

export interface BannerRecord {
  message: string;
  type: keyof typeof backgrounds;
  /** In milliseconds; without it the banner stays. */
  autoCloseDelay?: number;
  closeable?: boolean;
}

const backgrounds = {
  INFO: `${Colors.accent}F5`,
  SUCCESS: `${Colors.success}F5`,
  ERROR: `${Colors.error}F0`,
  WARNING: `${Colors.important}F5`,
};

interface Props {
  /** Every new record is shown anew, also with the same message. */
  banner?: BannerRecord | null;
  /** The banner has closed, by itself or by its button. */
  onRemove?: () => void;
}

/** A coloured strip that says how something went. */
export function Banner({ banner, onRemove }: Props) {
  const [closed, setClosed] = useState<BannerRecord>();

  const close = useMemoizedCallback(() => {
    setClosed(banner ?? undefined);
    onRemove?.();
  });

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
      <ThemedText color="textInverted" size="Normal" style={styles.message}>
        {banner.message}
      </ThemedText>
      {banner.closeable && <CloseIconButton onPress={close} tintColor={Colors.white} />}
    </View>
  );
}

const { baseUnit } = Dimensions;

const styles = StyleSheet.create({
  strip: {
    flexDirection: "row",
    alignItems: "center",
    paddingVertical: baseUnit,
    paddingHorizontal: 2 * baseUnit,
  },
  message: { flex: 1 },
});
