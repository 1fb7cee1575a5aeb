import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { Touchable } from "#/ui/controls/Touchable";
import { Loader } from "#/ui/feedback/Loader";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  title?: string;
  cancelText?: string;
  doneText?: string;
  disabled?: boolean;
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
  onCancel?: () => void;
  onDone?: () => void;
  onLayout?: (event: LayoutChangeEvent) => void;
}

/** Cancel, title and done. */
export function SheetHeader({
  title = "",
  cancelText,
  doneText,
  disabled = false,
  isLoading = false,
  style,
  onCancel,
  onDone,
  onLayout,
}: Props) {
  const { t } = useTranslation();
  const done = doneText || t("common::actions.done");
  return (
    <View style={[styles.row, style]} onLayout={onLayout}>
      <View style={styles.side}>
        {onCancel && (
          <Touchable style={styles.action} hitSlop={4} onPress={onCancel}>
            <ThemedText color="textSupporting" size="Normal" allowFontScaling={false}>
              {cancelText || t("common::actions.cancel")}
            </ThemedText>
          </Touchable>
        )}
      </View>
      <ThemedText
        role="heading"
        color="textDefault"
        size="Normal"
        textAlign="center"
        allowFontScaling={false}
        style={styles.title}
      >
        {title}
      </ThemedText>
      <View style={[styles.side, styles.right]}>
        <Touchable
          style={[styles.action, styles.right]}
          hitSlop={4}
          aria-label={done}
          aria-busy={isLoading}
          disabled={disabled}
          onPress={() => onDone?.()}
        >
          {isLoading ? (
            <Loader size="small" />
          ) : (
            <ThemedText
              color={disabled ? "textSupporting" : "textEmphasis"}
              size="Normal"
              allowFontScaling={false}
            >
              {done}
            </ThemedText>
          )}
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  side: { flex: 1, alignItems: "flex-start" },
  right: { alignItems: "flex-end" },
  // A long title takes a second line, and leaves the buttons beside it their room.
  title: { maxWidth: "50%" },
  action: { minWidth: 36, minHeight: 36, justifyContent: "center" },
});
