import { StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Pressable } from "#/platform/controls/Pressable";
import { BackArrow } from "#/platform/navigation/BackArrow";
import { emitNavigationEvent } from "#/platform/navigation/events";
import { navigation } from "#/platform/navigation/navigation";
import { RegisteredComponent } from "#/platform/navigation/RegisteredComponent";
import type { BarButton, TopBarOptions } from "#/platform/navigation/types";

/** Without the space for the status bar above it. */
const TOP_BAR_HEIGHT = 56;

const SIDE_PADDING = 4;

/** The bar doesn't grow with the system's font. */
const MAX_FONT_SCALE = 1.1;

/** In points, roughly: the size of the letters is chosen before anything is laid out. */
const WIDTHS = { titleLetter: 11, smallTitleLetter: 9.3, buttonLetter: 9, icon: 24, margins: 24 };

/** Of a button with this text, or with an icon. */
const estimateWidth = (text?: string) =>
  WIDTHS.margins + (text ? text.length * WIDTHS.buttonLetter : WIDTHS.icon);

/** What doesn't fit in one line takes two, written smaller. Where even a single word is too long, the buttons shrink. */
function fitTitle(title: string, room: number) {
  const longestWord = Math.max(...title.split(" ").map((word) => word.length));
  const isLongTitle = title.length * WIDTHS.titleLetter > room;
  return { isLongTitle, isCrowded: isLongTitle && longestWord * WIDTHS.smallTitleLetter > room };
}

/** What a press does is part of it: one that does something else is another button. */
const getKey = ({ id, label, isOn }: BarButton) => `${id} ${label} ${isOn}`;

interface Props {
  componentId: string;
  options: TopBarOptions;
  canGoBack: boolean;
}

export function TopBar({ componentId, options, canGoBack }: Props) {
  const { top, right, left } = useSafeAreaInsets();
  const { title = {}, backButton, leftButtons = [], backgroundColor, noBorder } = options;
  // Each change of the options makes a new `title`, but leaves its component: that isn't drawn again.
  const { component, text: titleText = "", color: titleColor } = title;
  const rightButtons = (!options.hidesRightButtons && options.rightButtons) || [];
  const { width } = useWindowDimensions();
  const hasBack = canGoBack && backButton?.visible !== false;
  const backText = backButton?.showTitle ? backButton.title : undefined;
  const room = [...leftButtons, ...rightButtons].reduce(
    (rest, { icon, text }) => rest - estimateWidth(icon ? undefined : text),
    width - 2 * SIDE_PADDING - WIDTHS.margins - (hasBack ? estimateWidth(backText) : 0),
  );
  const { isLongTitle, isCrowded } = fitTitle(titleText, room);
  const press = ({ id }: BarButton) => emitNavigationEvent("buttonPressed", { buttonId: id, componentId });

  return (
    <View
      role="banner"
      style={[
        styles.bar,
        { paddingTop: top, height: TOP_BAR_HEIGHT + top, backgroundColor },
        { paddingLeft: SIDE_PADDING + left, paddingRight: SIDE_PADDING + right },
        !noBorder && styles.border,
        options.drawBehind && styles.over,
      ]}
    >
      {hasBack && (
        <TopBarButton
          label={backButton?.title || "Back"}
          text={backText}
          icon={backText ? undefined : BackArrow}
          color={backButton?.color}
          isCrowded={isCrowded}
          onPress={() => navigation.goBack()}
        />
      )}
      {leftButtons.map((button) => (
        <TopBarButton key={getKey(button)} {...button} isCrowded={isCrowded} onPress={() => press(button)} />
      ))}
      {component ? (
        <View style={[styles.title, styles.component]}>
          <RegisteredComponent {...component} componentId={component.id ?? componentId} />
        </View>
      ) : (
        <Text
          {...(titleText && { role: "heading", "aria-level": 1 })}
          numberOfLines={2}
          maxFontSizeMultiplier={MAX_FONT_SCALE}
          style={[
            styles.title,
            styles.titleText,
            isLongTitle && styles.longTitle,
            isCrowded && styles.crowdedTitle,
            { color: titleColor },
          ]}
        >
          {titleText}
        </Text>
      )}
      {rightButtons.toReversed().map((button) => (
        <TopBarButton key={getKey(button)} {...button} isCrowded={isCrowded} onPress={() => press(button)} />
      ))}
    </View>
  );
}

interface ButtonProps extends Omit<BarButton, "id" | "isOn"> {
  isCrowded: boolean;
  onPress: () => void;
}

function TopBarButton({ text, icon: Icon, label, enabled = true, color, isCrowded, onPress }: ButtonProps) {
  return (
    <Pressable
      role="button"
      aria-label={label ?? text}
      disabled={!enabled}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        isCrowded && styles.crowdedButton,
        pressed && styles.pressed,
        !enabled && styles.disabled,
      ]}
    >
      {Icon ? (
        <Icon fill={color} size={24} />
      ) : (
        <Text
          maxFontSizeMultiplier={MAX_FONT_SCALE}
          style={[styles.text, isCrowded && styles.crowdedText, { color }]}
        >
          {text}
        </Text>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: "row", alignItems: "center", zIndex: 1 },
  border: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: "#0000001f" },
  over: { position: "absolute", top: 0, left: 0, right: 0 },
  button: { minWidth: 48, height: 48, paddingHorizontal: 12, alignItems: "center", justifyContent: "center" },
  pressed: { opacity: 0.5 },
  disabled: { opacity: 0.47 },
  text: { fontSize: 17, fontWeight: "bold" },
  title: { flex: 1, marginHorizontal: 12 },
  // Phones stretch what fills a column to the height of the whole bar.
  component: { flexDirection: "row", alignItems: "center" },
  titleText: { fontSize: 20, fontWeight: "bold" },
  longTitle: { fontSize: 16, lineHeight: 19 },
  crowdedTitle: { marginHorizontal: 4 },
  crowdedButton: { maxWidth: 112, paddingHorizontal: 8 },
  crowdedText: { fontSize: 15, textAlign: "center" },
});
