import { StyleSheet, useWindowDimensions, View } from "react-native";
import { CarouselSlide } from "#/auth/carousel/CarouselSlide";
import { slides } from "#/auth/carousel/slides";
import { MAX_COLUMN_WIDTH } from "#/auth/shared/columnWidth";
import type { InviteLinkData } from "#/data/storage/appValues";
import { useTranslation } from "#/i18n/i18n";
import { isShortDevice } from "#/platform/device/deviceClasses";
import { loadOnce } from "#/platform/runtime/loadOnce";
import { showWhenLoaded } from "#/platform/runtime/showWhenLoaded";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { SafeAreaContainer } from "#/ui/containers/SafeAreaContainer";
import { ScrollView } from "#/ui/containers/ScrollView";
import { Button } from "#/ui/controls/Button";
import { Carousel } from "#/ui/controls/Carousel";
import { LogoDark } from "#/ui/illustrations/LogoDark";

/** Loaded only when needed: few people come with an invitation. */
const InvitationWelcome = showWhenLoaded(
  loadOnce(async () => (await import("#/auth/carousel/InvitationWelcome")).InvitationWelcome),
);

interface Props {
  activeSlide: number;
  invitation?: InviteLinkData;
  /** Absent where there is only one button, which then calls `onChooseSignIn`. */
  onChooseSignUp?: () => void;
  onChooseSignIn: () => void;
  onSnapToItem: (index: number) => void;
}

export function AuthCarouselView({
  activeSlide,
  invitation,
  onChooseSignUp,
  onChooseSignIn,
  onSnapToItem,
}: Props) {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  return (
    <SafeAreaContainer>
      <ScrollView bounces={false} contentContainerStyle={styles.column}>
        {invitation ? (
          <InvitationWelcome invitation={invitation} />
        ) : (
          <>
            <View style={styles.logo}>
              <LogoDark width={Math.max(200, Math.round(0.3 * width))} />
            </View>
            <View style={styles.carousel}>
              <Carousel slideWidth={width - 32} interval={3000} onSnapToItem={onSnapToItem}>
                {slides.map((slide) => (
                  <CarouselSlide key={slide.titleKey} {...slide} />
                ))}
              </Carousel>
            </View>
            <View aria-hidden style={styles.dots}>
              {slides.map(({ titleKey }, index) => (
                <View key={titleKey} style={[styles.dot, index !== activeSlide && styles.otherDot]} />
              ))}
            </View>
          </>
        )}
        <View style={styles.buttons}>
          {onChooseSignUp ? (
            <>
              <View style={styles.buttonRow}>
                <Button
                  isNewStyling
                  text={t(invitation ? "signIn::getStarted" : "signIn::tryForFree")}
                  onPress={onChooseSignUp}
                />
              </View>
              <View style={styles.buttonRow}>
                <Button
                  isNewStyling
                  noBorder
                  btnStyle="lightTheme"
                  text={t("actions.logIn")}
                  onPress={onChooseSignIn}
                />
              </View>
            </>
          ) : (
            <View style={styles.buttonRow}>
              <Button isNewStyling text={t("signIn::getStarted")} onPress={onChooseSignIn} />
            </View>
          )}
        </View>
      </ScrollView>
    </SafeAreaContainer>
  );
}

const styles = StyleSheet.create({
  column: { flexGrow: 1, alignItems: "center" },
  logo: { marginTop: (isShortDevice ? 1 : 4) * baseUnit },
  carousel: { flexGrow: 1, justifyContent: "center", paddingVertical: 2 * baseUnit },
  dots: { flexDirection: "row", gap: baseUnit, marginBottom: 3 * baseUnit },
  dot: { width: baseUnit, height: baseUnit, borderRadius: baseUnit / 2, backgroundColor: Colors.accent },
  otherDot: { opacity: 0.3 },
  buttons: {
    // They stay at the bottom while the welcome's code is on its way.
    marginTop: "auto",
    width: "100%",
    maxWidth: MAX_COLUMN_WIDTH,
    paddingHorizontal: 2 * baseUnit,
    paddingBottom: 2 * baseUnit,
    gap: baseUnit,
  },
  buttonRow: { flexDirection: "row" },
});
