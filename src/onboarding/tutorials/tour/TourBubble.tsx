import { StyleSheet, View } from "react-native";
import { useTexts } from "#/i18n/entityLabels";
import { type TourStep, tourSteps } from "#/onboarding/tutorials/tour/tourSteps";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Button } from "#/ui/controls/Button";
import { ProgressBar } from "#/ui/feedback/ProgressBar";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  step: TourStep;
  onNext: () => void;
  onSkip: () => void;
}

const texts = {
  WORK_ORDERS: "onboarding::onboardingTour.workOrder",
  ASSETS: "onboarding::onboardingTour.asset",
  CONVERSATIONS: "onboarding::onboardingTour.conversation",
  TEAMS_PEOPLE: "onboarding::onboardingTour.team",
} as const satisfies Record<TourStep, string>;

/** The text of a step, with "Skip" and "Next". */
export function TourBubble({ step, onNext, onSkip }: Props) {
  const { t, labels } = useTexts();
  const nextText =
    step === "TEAMS_PEOPLE" ? t("onboarding::actions.createFirstWorkOrder", labels) : t("actions.next");
  return (
    <View style={styles.bubble}>
      <ProgressBar progress={tourSteps[step].progress} color="green" style={styles.progress} />
      <ThemedText
        accessibilityLiveRegion="polite"
        color="textInverted"
        size="Normal"
        lineHeightMultiple={1.4}
        textAlign="center"
        style={styles.text}
      >
        {t(texts[step], labels)}
      </ThemedText>
      <View style={styles.buttons}>
        <Button isSlim isFlex={false} style={styles.skip} text={t("actions.skip")} onPress={onSkip} />
        <Button
          btnStyle="lightOnDarkTheme"
          isSlim
          isFlex={false}
          style={[styles.next, nextText.length > 4 && styles.wideNext]}
          text={nextText}
          onPress={onNext}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: { overflow: "hidden", borderRadius: baseUnit, backgroundColor: Colors.accent },
  progress: { height: 5, borderRadius: 0, backgroundColor: Colors.midBlue },
  text: { margin: 2 * baseUnit },
  buttons: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "flex-end",
    gap: baseUnit,
    paddingHorizontal: 2 * baseUnit,
    paddingBottom: 2 * baseUnit,
  },
  // Both buttons grow with longer words, in other languages or organizations.
  skip: { minWidth: 65 },
  next: { minWidth: 100, flexShrink: 1 },
  wideNext: { minWidth: 200 },
});
