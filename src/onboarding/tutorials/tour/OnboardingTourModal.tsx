import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useTexts } from "#/i18n/entityLabels";
import type { PropsOf } from "#/layouts/screens";
import { TourPicture } from "#/onboarding/tutorials/tour/TourPicture";
import { INTRO, OnboardingTourConfig } from "#/onboarding/tutorials/tour/tourSteps";
import { navigation } from "#/platform/navigation/navigation";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { ScrollView } from "#/ui/containers/ScrollView";
import { Button } from "#/ui/controls/Button";
import { ThemedText } from "#/ui/text/ThemedText";

type Props = PropsOf<"modals.onboardingtour">;

/** Welcomes a new person, and offers the tour. */
export function OnboardingTourModal({ componentId, onStart, onUpdateUserTutorials }: Props) {
  const { t, labels } = useTexts();
  const { top, bottom } = useSafeAreaInsets();

  async function start() {
    onUpdateUserTutorials([INTRO], OnboardingTourConfig.supportedSteps);
    await navigation.dismissModal(componentId);
    onStart();
  }
  function skip() {
    onUpdateUserTutorials([], []);
    void navigation.dismissModal(componentId);
  }

  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={[styles.content, { paddingTop: top, paddingBottom: bottom }]}
    >
      <View style={styles.column}>
        <ThemedText role="heading" color="textDefault" size="Huge" weight="SemiBold" textAlign="center">
          {t("onboarding::titles.welcomeToZelmorant")}
        </ThemedText>
        <ThemedText color="textSupporting" size="Normal" lineHeightMultiple={1.4} textAlign="center">
          {t("onboarding::onboardingTour.subtitle", {
            workOrders: labels.workOrders.toLowerCase(),
            procedures: labels.procedures.toLowerCase(),
          })}
        </ThemedText>
        <View style={styles.picture}>
          <TourPicture width="100%" height="100%" />
        </View>
        <Button isFlex={false} text={t("onboarding::onboardingTour.startTour")} onPress={start} />
        <Button btnStyle="lightOnDarkTheme" isFlex={false} text={t("actions.skip")} onPress={skip} />
      </View>
    </ScrollView>
  );
}

const padding = 3 * baseUnit;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.backgroundDefault },
  content: { flexGrow: 1, alignItems: "center", justifyContent: "center" },
  column: { width: "100%", maxWidth: 480 + 2 * padding, padding, gap: 1.5 * baseUnit },
  picture: { width: "100%", aspectRatio: 382 / 290, marginVertical: 3 * baseUnit },
});
