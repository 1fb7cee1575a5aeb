import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Fonts } from "#/theme/Fonts";
import type { IconComponent } from "#/theme/icons/Icon";
import { Touchable } from "#/ui/controls/Touchable";
import { Loader } from "#/ui/feedback/Loader";
import { ThemedText } from "#/ui/text/ThemedText";

interface Look {
  button: ViewStyle;
  label?: TextStyle;
  /** Of the icon. */
  fill?: string;
  /** Without it the loader has its own colour. */
  spinner?: string;
  disabled?: { button: ViewStyle; label?: TextStyle; fill?: string };
}

const filled = (backgroundColor: string): Look => ({ button: { backgroundColor }, spinner: Colors.white });

const outlined = (color: string): Look => ({
  button: { backgroundColor: Colors.backgroundDefault, borderWidth: 1, borderColor: color },
  label: { color },
  fill: color,
  spinner: color,
  disabled: { button: { backgroundColor: Colors.lightGray, borderColor: Colors.borderSubtle } },
});

const disabledLook = {
  button: { backgroundColor: Colors.lightGray },
  label: { color: Colors.textSupporting },
  fill: Colors.iconDefault,
} as const;

const looks = {
  theme: filled(Colors.accent),
  lightTheme: outlined(Colors.accent),
  darkTheme: {
    ...filled(Colors.darkBlue),
    disabled: {
      button: { opacity: 0.7 },
      label: { color: Colors.mediumGray },
      fill: Colors.mediumGray,
    },
  },
  lightOnDarkTheme: {
    button: { backgroundColor: Colors.backgroundDefault },
    label: { color: Colors.textEmphasis },
    fill: Colors.iconEmphasis,
    disabled: {
      button: { backgroundColor: `${Colors.white}55` },
      label: { color: `${Colors.white}99` },
    },
  },
  danger: filled(Colors.danger),
  success: filled(Colors.success),
  warning: filled(Colors.warning),
  lightWarning: outlined(Colors.warning),
  lightSuccess: outlined(Colors.success),
  borderless: {
    button: { backgroundColor: Colors.backgroundDefault },
    label: { color: Colors.textSupporting, fontSize: Fonts.sizeMedium, fontWeight: Fonts.weightMedium },
  },
} satisfies Record<string, Look>;

export type ButtonStyle = keyof typeof looks;

interface Props {
  text: string;
  onPress?: () => void;
  btnStyle?: ButtonStyle;
  disabled?: boolean;
  /** Shows a spinner; pass `disabled` too where a second tap must be refused. */
  loading?: boolean;
  icon?: IconComponent;
  rightIcon?: IconComponent;
  iconSmall?: boolean;
  customTextStyle?: StyleProp<TextStyle>;
  /** Takes the free width of its row. */
  isFlex?: boolean;
  /** Replaces `isFlex` beside another button: the one with the longer text gets more of the row. */
  sharesRow?: boolean;
  /** Leaves out the text where there is no room for it. Screen readers still read it. */
  iconOnly?: boolean;
  isSlim?: boolean;
  isRound?: boolean;
  isNewStyling?: boolean;
  noBorder?: boolean;
  shadow?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function Button({
  text,
  onPress,
  btnStyle = "theme",
  disabled = false,
  loading = false,
  icon: Icon,
  rightIcon: RightIcon,
  iconSmall = false,
  customTextStyle,
  isFlex = true,
  sharesRow = false,
  iconOnly = false,
  isSlim = false,
  isRound = false,
  isNewStyling = false,
  noBorder = false,
  shadow = false,
  style,
}: Props) {
  const look: Look = looks[btnStyle];
  const iconProps = {
    size: (iconSmall ? 1.5 : 2) * baseUnit,
    fill: disabled ? (look.disabled?.fill ?? disabledLook.fill) : (look.fill ?? Colors.white),
    style: [styles.icon, Icon && !iconOnly && styles.iconBefore, RightIcon && !iconOnly && styles.iconAfter],
  };
  return (
    <Touchable
      onPress={() => onPress?.()}
      disabled={disabled}
      aria-label={iconOnly ? text : undefined}
      aria-busy={loading}
      hitSlop={isSlim ? 5 : 1}
      style={[
        styles.button,
        look.button,
        isSlim && styles.slim,
        sharesRow ? styles.sharing : isFlex && styles.flex,
        (sharesRow || isFlex || isNewStyling) && styles.stretched,
        isRound && styles.round,
        noBorder && styles.noBorder,
        disabled && (look.disabled?.button ?? disabledLook.button),
        shadow && styles.shadow,
        isNewStyling && styles.newStyling,
        style,
      ]}
    >
      {Icon && <Icon {...iconProps} />}
      {!iconOnly && (
        <ThemedText
          numberOfLines={2}
          maxFontSizeMultiplier={1.5}
          style={[
            styles.label,
            isSlim && styles.slimLabel,
            look.label,
            disabled && [disabledLook.label, look.disabled?.label],
            isNewStyling && styles.newStylingLabel,
            customTextStyle,
          ]}
        >
          {text}
        </ThemedText>
      )}
      {RightIcon && <RightIcon {...iconProps} />}
      {loading && (
        <Loader size="small" style={styles.spinner} {...(look.spinner ? { color: look.spinner } : {})} />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    // So little that a text of two lines fits into the height.
    minHeight: 43,
    paddingVertical: 2,
    paddingHorizontal: 3 * baseUnit,
    borderRadius: 4,
  },
  slim: { minHeight: 35, paddingHorizontal: 2 * baseUnit },
  flex: { flex: 1 },
  sharing: { flexGrow: 1, flexShrink: 1 },
  // Its width comes from its surroundings, so padding at the sides would only cut long texts.
  stretched: { paddingHorizontal: 0.5 * baseUnit },
  round: { borderRadius: 40 },
  noBorder: { borderWidth: 0 },
  shadow: {
    elevation: 7,
    shadowColor: Colors.darkGray,
    shadowOffset: { width: 3, height: 3 },
    shadowRadius: 5,
    shadowOpacity: 0.5,
  },
  newStyling: { minHeight: 6 * baseUnit },
  label: {
    flexShrink: 1,
    textAlign: "center",
    color: Colors.textInverted,
    fontSize: Fonts.sizeNormal,
    lineHeight: 19,
    fontWeight: Fonts.weightSemiBold,
  },
  slimLabel: { fontSize: Fonts.sizeSmall },
  newStylingLabel: { fontWeight: Fonts.weightMedium },
  icon: { flexShrink: 0 },
  iconBefore: { marginRight: baseUnit },
  iconAfter: { marginLeft: baseUnit },
  // Higher than the label; the negative margin keeps it from making the button grow.
  spinner: { marginLeft: baseUnit, marginVertical: -2 },
});
