/*
 * Introduces the overview in a bottom sheet with three slides, chosen by role. `activeIndex` links
 * the parts: the carousel sets it when it snaps to a slide, and the button and the dots read it.
 * The button moves the carousel through its handle and leaves the index alone, so pressing and
 * swiping take the same path. On the last slide it closes the sheet instead, which matters as
 * dragging down is off and no close button is given.
 */
import { useRef, useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import {
  OverviewAwarenessImage1A,
  OverviewAwarenessImage1B,
  OverviewAwarenessImage2A,
  OverviewAwarenessImage2B,
  OverviewAwarenessImage3,
  OverviewAwarenessImageGradient,
  PICTURE_HEIGHT,
} from "#/overview/firstVisit/awarenessImages";
import { isTallDevice } from "#/platform/device/deviceClasses";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Button } from "#/ui/controls/Button";
import { Carousel, type CarouselHandle } from "#/ui/controls/Carousel";
import { BottomSheet } from "#/ui/sheets/BottomSheet";
import { BOTTOM_SHEET_HEIGHTS, SHEET_MAX_WIDTH } from "#/ui/sheets/sheetMeasures";
import { ThemedText } from "#/ui/text/ThemedText";

/**
 * The name is the slide's key and also part of its translation keys: `slide1A` reads
 * `overview::awarenessCarousel.slide1A.title` and the `subtitle` beside it. A new name here needs
 * both texts.
 */
const ADMIN_SLIDES = [
  ["slide1A", OverviewAwarenessImage1A],
  ["slide2", OverviewAwarenessImage2A],
  ["slide3", OverviewAwarenessImage3],
] as const;
/**
 * The first slide has its own words and picture for members. The second shares its words with the
 * admins' one but not its picture, and the third is the same for both.
 */
const MEMBER_SLIDES = [
  ["slide1B", OverviewAwarenessImage1B],
  ["slide2", OverviewAwarenessImage2B],
  ["slide3", OverviewAwarenessImage3],
] as const;

/**
 * The slides have no vertical scrolling, so large system fonts could push text out of view. Tall
 * devices let it grow by up to 30%; on others the multiplier of 1 keeps it at its ordinary size.
 */
const slideText = {
  color: "textDefault",
  textAlign: "center",
  maxFontSizeMultiplier: isTallDevice ? 1.3 : 1,
} as const;

interface Props {
  show: boolean;
  onClose: () => void;
}

/** Introduces the overview. */
export function OverviewAwarenessCarousel({ show, onClose }: Props) {
  const { t } = useTranslation();
  const { isAdmin, organization } = useAuthUserRole();
  const words = { ...useEntityLabels(), organizationName: organization?.name ?? "" };
  // The sheet stops growing at its maximum, so on a wide window the slides must follow the sheet
  // and not the window; otherwise each would be wider than what can be seen. The gradient gets the
  // same width, to span its slide.
  const width = Math.min(useWindowDimensions().width, SHEET_MAX_WIDTH);
  // Empty until the carousel is mounted, hence the optional call in the button.
  const carousel = useRef<CarouselHandle>(null);
  const [activeIndex, setActiveIndex] = useState(0);
  // Both sets have the same length, so `activeIndex` stays valid if the role changes while the
  // sheet is open.
  const slides = isAdmin ? ADMIN_SLIDES : MEMBER_SLIDES;
  // With three slides this holds at index 2. It follows the snap, not the press, so the button's
  // text changes when the carousel reports the slide.
  const isLast = activeIndex === slides.length - 1;

  return (
    <BottomSheet
      show={show}
      height={BOTTOM_SHEET_HEIGHTS.MAX}
      closeOnDragDown={false}
      closeButton={null}
      onClose={onClose}
    >
      {({ onCloseSheet }) => (
        <>
          <View style={styles.slides}>
            <Carousel ref={carousel} slideWidth={width} onSnapToItem={setActiveIndex}>
              {slides.map(([name, Picture]) => (
                <View key={name}>
                  <View style={styles.picture}>
                    <OverviewAwarenessImageGradient width={width} />
                    <Picture />
                  </View>
                  <View style={styles.texts}>
                    <ThemedText {...slideText} role="heading" size="VeryBig" weight="SemiBold">
                      {t(`overview::awarenessCarousel.${name}.title`, words)}
                    </ThemedText>
                    <ThemedText {...slideText} size="Medium">
                      {t(`overview::awarenessCarousel.${name}.subtitle`, words)}
                    </ThemedText>
                  </View>
                </View>
              ))}
            </Carousel>
          </View>
          <View style={styles.button}>
            <Button
              text={t(isLast ? "overview::takeMeThere" : "actions.next")}
              isFlex={false}
              onPress={() => (isLast ? void onCloseSheet() : carousel.current?.snapToNext())}
            />
          </View>
          <View style={styles.dots}>
            {slides.map(([name], index) => (
              <View key={name} style={[styles.dot, index !== activeIndex && styles.faint]} />
            ))}
          </View>
        </>
      )}
    </BottomSheet>
  );
}

/**
 * `slides` takes the height that the button and the dots leave, which keeps those two at the
 * bottom while the picture and texts sit in the middle.
 */
const styles = StyleSheet.create({
  slides: { flex: 1, justifyContent: "center" },
  picture: { height: PICTURE_HEIGHT, alignItems: "center", justifyContent: "center" },
  texts: { maxWidth: 400, alignSelf: "center", gap: 2 * baseUnit, padding: 3 * baseUnit },
  button: { width: "100%", maxWidth: 480, alignSelf: "center", paddingHorizontal: 2 * baseUnit },
  dots: { flexDirection: "row", justifyContent: "center", gap: baseUnit, padding: 3 * baseUnit },
  dot: { width: baseUnit, height: baseUnit, borderRadius: baseUnit / 2, backgroundColor: Colors.accent },
  faint: { opacity: 0.3 },
});
