import { StyleSheet } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { baseUnit } from "#/theme/Dimensions";
import { Fonts } from "#/theme/Fonts";
import { Touchable } from "#/ui/controls/Touchable";
import { DetailsSectionBox, type DetailsSectionBoxProps } from "#/ui/details/DetailsSectionBox";
import { useBooleanState } from "#/ui/hooks/useBooleanState";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props extends DetailsSectionBoxProps {
  label?: string;
  /** Shows only four lines until the person taps "Read more". */
  isExpandable?: boolean;
}

export function ExpandableTextBlock({ label, isExpandable = false, children, ...box }: Props) {
  const { t } = useTranslation();
  const [isExpanded, , , toggle] = useBooleanState();
  return (
    <DetailsSectionBox {...box}>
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
    </DetailsSectionBox>
  );
}

const styles = StyleSheet.create({
  label: { marginBottom: baseUnit, lineHeight: Math.round(1.44 * Fonts.sizeLarge) },
  text: { lineHeight: Math.round(1.5 * Fonts.sizeMedium) },
  toggle: { alignSelf: "flex-start", marginTop: 0.5 * baseUnit },
});
