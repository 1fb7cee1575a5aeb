/*
 * Draws one first step as a card of fixed size: faint shapes at the right, the text, and a sign in
 * the lower corner. `completed` outranks the step's own colours: it turns the background neutral
 * and the shapes grey, puts a checkmark in place of the chevron and stops presses. The card keeps
 * no state, so it changes when its parent passes a new value.
 */
import { StyleSheet, View } from "react-native";
import { Circle, Rect } from "react-native-svg";
import { useTranslation } from "#/i18n/i18n";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { CheckmarkCircleFilledIcon } from "#/ui/icons/states";
import { Illustration } from "#/ui/illustrations/Illustration";
import { Chevron } from "#/ui/rows/Chevron";
import { ThemedText } from "#/ui/text/ThemedText";

/**
 * The card and the drawing's box share this, so that both change together.
 */
const HEIGHT = 120;

export interface OnboardingStep {
  text: string;
  /**
   * The tone of the writing, not of the card: `light` belongs on a dark `cardColour`.
   */
  textTheme: "dark" | "light";
  cardColour: string;
  completed: boolean;
  onPress: () => void;
}

export function OverviewOnboardingCard({ text, textTheme, cardColour, completed, onPress }: OnboardingStep) {
  const { t } = useTranslation();
  // Serves as the text's color and as a key of `Colors` for the chevron, so a name used here must
  // exist in both.
  const textColor = textTheme === "light" ? "textInverted" : "textDefault";
  const shapeColor = textTheme === "light" ? Colors.white : Colors.accent;
  // Each shape has its own opacity, so the tint is denser where they overlap.
  const shape = { fill: completed ? Colors.darkGray : shapeColor, opacity: 0.12 };
  return (
    <Touchable
      aria-label={completed ? `${text}: ${t("actions.done")}` : text}
      disabled={completed}
      style={[styles.card, { backgroundColor: completed ? Colors.backgroundDefault : cardColour }]}
      onPress={onPress}
    >
      <View style={styles.pattern}>
        <Illustration box={[96, HEIGHT]}>
          <Circle cx={84} cy={16} r={44} {...shape} />
          <Circle cx={76} cy={104} r={36} {...shape} />
          <Rect x={56} y={40} width={56} height={44} rx={10} {...shape} />
        </Illustration>
      </View>
      <ThemedText
        color={completed ? "textSupporting" : textColor}
        size="Normal"
        weight={completed ? "Normal" : "SemiBold"}
        numberOfLines={4}
        style={styles.text}
      >
        {text}
      </ThemedText>
      <View style={styles.sign}>
        {completed ? (
          <CheckmarkCircleFilledIcon size={24} fill={Colors.success} />
        ) : (
          <Chevron fill={Colors[textColor]} />
        )}
      </View>
    </Touchable>
  );
}

/**
 * The text keeps to 80% of 272, about 218 points, and leaves the strip at the right to the sign.
 */
const styles = StyleSheet.create({
  card: {
    width: 272,
    height: HEIGHT,
    justifyContent: "center",
    borderRadius: baseUnit,
    boxShadow: "0 1px 4px #00000033",
  },
  pattern: {
    position: "absolute",
    inset: 0,
    alignItems: "flex-end",
    borderRadius: baseUnit,
    overflow: "hidden",
  },
  text: { width: "80%", paddingLeft: 2 * baseUnit },
  sign: { position: "absolute", right: 2 * baseUnit, bottom: 2 * baseUnit },
});
