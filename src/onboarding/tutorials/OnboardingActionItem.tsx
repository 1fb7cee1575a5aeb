import { StyleSheet } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { ChevronIcon } from "#/ui/icons/actions";
import { CheckmarkIcon } from "#/ui/icons/states";
import { ThemedText } from "#/ui/text/ThemedText";

export interface ActionItem {
  id: string;
  label: string;
  isComplete?: boolean;
  onPress: () => void;
}

/** A modal's list of things to do. */
export const OnboardingActionItems = ({ items }: { items: readonly ActionItem[] }) =>
  items.map(({ id, ...item }) => <OnboardingActionItem key={id} {...item} />);

/** Can also be pressed when it is complete. */
function OnboardingActionItem({ label, isComplete = false, onPress }: Omit<ActionItem, "id">) {
  const { t } = useTranslation();

  return (
    <Touchable
      aria-label={isComplete ? `${label}, ${t("actions.done")}` : label}
      style={[styles.row, isComplete && styles.complete]}
      onPress={onPress}
    >
      <ThemedText
        color={isComplete ? "textSupporting" : "accent"}
        size="Medium"
        weight="Medium"
        numberOfLines={2}
        style={styles.label}
      >
        {label}
      </ThemedText>
      {isComplete ? (
        <CheckmarkIcon size={18} fill={Colors.success} />
      ) : (
        <ChevronIcon fill={Colors.iconEmphasis} />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "stretch",
    gap: baseUnit,
    minHeight: 6 * baseUnit,
    marginBottom: baseUnit,
    paddingHorizontal: 2 * baseUnit,
    borderWidth: 1,
    borderColor: Colors.accent,
    borderRadius: baseUnit,
  },
  complete: { borderColor: Colors.borderDefault },
  label: { flex: 1 },
});
