import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type TextStyle, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { usesFloatingCreateButton } from "#/layouts/buttons";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import type { IconComponent } from "#/theme/icons/Icon";
import { Touchable } from "#/ui/controls/Touchable";
import { PlusIcon } from "#/ui/icons/actions";
import { ThemedText } from "#/ui/text/ThemedText";

const SIZE = 7 * baseUnit;
const DISTANCE_FROM_BOTTOM = 3 * baseUnit;

interface ButtonProps {
  onPress: () => void;
  /** Replaces the plus. */
  iconOverride?: IconComponent;
  text?: string;
  /** For screen readers, if the button has no text and does something else than create. */
  label?: string;
  textStyle?: StyleProp<TextStyle>;
}

function FloatingButton({ onPress, iconOverride: Icon = PlusIcon, text, label, textStyle }: ButtonProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.anchor}>
      <Touchable
        aria-label={text ?? label ?? t("actions.create")}
        onPress={onPress}
        style={[styles.button, text !== undefined && styles.pill]}
      >
        <Icon fill={Colors.white} size={SIZE / 2} />
        {text !== undefined && (
          <ThemedText color="textInverted" size="Normal" style={textStyle}>
            {text}
          </ThemedText>
        )}
      </Touchable>
    </View>
  );
}

interface Props extends Omit<ButtonProps, "onPress" | "textStyle"> {
  onPress?: () => void;
  children?: ReactNode;
}

/** Lays a create button over the lower right corner of a list, except on platforms that have it in the top bar. */
function WithFloatingButton({ onPress, children, ...button }: Props) {
  if (!usesFloatingCreateButton) return children;
  return (
    // It stays when the button goes: the content would begin anew, and its forms lose what was typed.
    <View style={styles.fill}>
      {children}
      {onPress && <FloatingButton {...button} onPress={onPress} />}
    </View>
  );
}

/** Goes at the end of a list, so that the last row can be scrolled out from under the button. */
const BottomSpacer = () => (usesFloatingCreateButton ? <ForceBottomSpacer /> : null);

/** For lists with a floating button on every platform. */
const ForceBottomSpacer = () => <View style={styles.spacer} />;

export const FloatingCreateButton = Object.assign(WithFloatingButton, {
  Button: FloatingButton,
  BottomSpacer,
  ForceBottomSpacer,
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  anchor: {
    position: "absolute",
    bottom: DISTANCE_FROM_BOTTOM,
    right: 2 * baseUnit,
    borderRadius: SIZE / 2,
    backgroundColor: Colors.accentTint,
    boxShadow: "0 3px 8px #00000047",
  },
  button: {
    flexDirection: "row",
    gap: baseUnit,
    minWidth: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: Colors.accent,
  },
  pill: { paddingHorizontal: 2.5 * baseUnit },
  spacer: { height: SIZE + DISTANCE_FROM_BOTTOM },
});
