import { StyleSheet, useWindowDimensions, View } from "react-native";
import type { Slide } from "#/auth/carousel/slides";
import { useTranslation } from "#/i18n/i18n";
import { Trans } from "#/i18n/Trans";
import { isTablet } from "#/platform/device/device";
import { isMediumShortDevice, isShortDevice, isTallDevice } from "#/platform/device/deviceClasses";
import { baseUnit } from "#/theme/Dimensions";
import { ThemedText } from "#/ui/text/ThemedText";

function getTitleSize() {
  if (isShortDevice) return "Normal";
  if (isMediumShortDevice) return "Big";
  return isTablet ? "VeryHuge" : "VeryBig";
}

export function CarouselSlide({ titleKey, showcaseKey, Picture }: Slide) {
  const { t } = useTranslation();
  const { width, height } = useWindowDimensions();
  const pictureHeight = Math.min(500, Math.round(0.33 * height));
  return (
    <View style={styles.slide}>
      <ThemedText
        role="heading"
        color="textEmphasis2"
        size={getTitleSize()}
        lineHeightMultiple={1.5}
        textAlign="center"
        maxFontSizeMultiplier={isTallDevice ? 1.3 : 1}
        style={styles.title}
      >
        <Trans
          i18nKey={titleKey}
          components={{ titleShowcase: <ThemedText weight="SemiBold">{t(showcaseKey)}</ThemedText> }}
        />
      </ThemedText>
      <View style={{ height: pictureHeight }}>
        <Picture width={width} height={pictureHeight} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  /** Aligned at the bottom, so that the pictures don't jump between titles of one and two lines. */
  slide: {
    flex: 1,
    alignItems: "center",
    justifyContent: "flex-end",
    gap: 2 * baseUnit,
    overflow: "hidden",
  },
  title: { maxWidth: 600 },
});
