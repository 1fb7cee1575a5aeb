/*
 * Draws the values handed in as a horizontal row of chips and leaves the picking itself to the
 * parent. A tap reports the value through onRemove, and the chip goes once the parent passes
 * values without it. What the component keeps is a ref to the scroll view and a ref with the last
 * id it reacted to, by which an effect decides whether to scroll.
 */
import { useEffect, useRef } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { ScrollView } from "#/ui/containers/ScrollView";
import { Touchable } from "#/ui/controls/Touchable";
import { CloseIcon } from "#/ui/icons/actions";
import { getPickedKey, type PickedValue } from "#/ui/pickers/pickedValues";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props<Value extends PickedValue> {
  values: readonly Value[];
  getText: (value: Value) => string;
  /**
   * Gets the text that getText returned, not the value. Its style comes after the chip's own and
   * so wins where both set the same property.
   */
  getStyle?: (text: string) => StyleProp<ViewStyle>;
  /** Without it the chips can't be tapped. */
  onRemove?: (value: Value) => void;
}

/** A strip with the picked values, as high without any. It scrolls to each new one. */
export function PickedChips<Value extends PickedValue>({
  values,
  getText,
  getStyle,
  onRemove,
}: Props<Value>) {
  const { t } = useTranslation();
  const strip = useRef<ScrollView>(null);
  const lastId = values.at(-1)?.id;
  // Starts with the id at mount, so the effect's first run finds no difference and the strip
  // doesn't scroll on opening.
  const formerId = useRef(lastId);
  useEffect(() => {
    if (formerId.current === lastId) return undefined;
    formerId.current = lastId;
    // After the new chip has been laid out.
    const timer = setTimeout(() => strip.current?.scrollToEnd(), 100);
    // A further change within the 100 ms, or unmounting, cancels the pending scroll, so a quick
    // series of picks ends in one.
    return () => clearTimeout(timer);
  }, [lastId]);

  return (
    <View style={styles.ground}>
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.band}
        contentContainerStyle={styles.content}
      >
        {values.length === 0 && (
          <View aria-hidden style={[styles.chip, styles.placeholder]}>
            <ThemedText size="Small"> </ThemedText>
          </View>
        )}
        {values.map((value) => {
          const text = getText(value);
          // The key joins type name and id, so user 7 and team 7 can stand side by side. Without
          // onRemove both the handler and the cross are left out.
          return (
            <Touchable
              key={getPickedKey(value)}
              aria-label={`${t("common::actions.remove")} ${text}`}
              hitSlop={6}
              style={[styles.chip, getStyle?.(text)]}
              onPress={onRemove && (() => onRemove(value))}
            >
              <ThemedText color="textDefault" size="Small" numberOfLines={1} style={styles.text}>
                {text}
              </ThemedText>
              {onRemove && <CloseIcon size={12} fill={Colors.iconDefault} />}
            </Touchable>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { paddingBottom: baseUnit, backgroundColor: Colors.backgroundShadeLegacy },
  band: { flexGrow: 0, backgroundColor: Colors.backgroundDefault },
  content: { paddingVertical: baseUnit, paddingHorizontal: 4 },
  chip: {
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    marginHorizontal: 4,
    paddingHorizontal: baseUnit,
    paddingVertical: baseUnit,
    borderRadius: 4,
    backgroundColor: Colors.lightGray,
  },
  placeholder: { opacity: 0 },
  // Narrow enough for the cross behind it to stay visible.
  text: { maxWidth: 30 * baseUnit },
});
