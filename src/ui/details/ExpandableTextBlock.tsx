import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Fonts } from "#/theme/Fonts";
import { Touchable } from "#/ui/controls/Touchable";
import { useBooleanState } from "#/ui/hooks/useBooleanState";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  label?: string;
  /** Shows only four lines until the person taps "Read more". */
  isExpandable?: boolean;
  children?: ReactNode;
}

export function ExpandableTextBlock({ label, isExpandable = false, children }: Props) {
  const { t } = useTranslation();
  const [isExpanded, , , toggle] = useBooleanState();
  return (
    <View style={styles.box}>
      {label ? (
        <ThemedText
          role="heading"
          aria-level={2}
          color="textDefault"
          size="Large"
          weight="Medium"
          style={styles.label}
        >
          {label}
        </ThemedText>
      ) : null}
      <ThemedText
        color="textDefault"
        size="Medium"
        numberOfLines={isExpandable && !isExpanded ? 4 : undefined}
        style={styles.text}
      >
        {children}
      </ThemedText>
      {isExpandable && (
        <Touchable aria-expanded={isExpanded} hitSlop={13} style={styles.toggle} onPress={toggle}>
          <ThemedText color="textEmphasis" size="Medium" weight="SemiBold">
            {t(isExpanded ? "actions.readLess" : "actions.readMore")}
          </ThemedText>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    paddingHorizontal: 2 * baseUnit,
    paddingVertical: baseUnit,
    backgroundColor: Colors.backgroundDefault,
  },
  label: { marginBottom: baseUnit, lineHeight: Math.round(1.44 * Fonts.sizeLarge) },
  text: { lineHeight: Math.round(1.5 * Fonts.sizeMedium) },
  toggle: { alignSelf: "flex-start", marginTop: 0.5 * baseUnit },
});
