import { useRef } from "react";
import { StyleSheet } from "react-native";
import { type ColorName, Colors } from "#/theme/Colors";
import type { IconComponent } from "#/theme/icons/Icon";
import { Touchable } from "#/ui/controls/Touchable";

const SIZE = 50;

interface Props {
  source: IconComponent;
  /** What a screen reader says. */
  label: string;
  color?: ColorName;
  /** Further presses are ignored until it has settled. */
  onPress?: () => unknown;
}

export function RoundIconButton({ source: Source, label, color = "accent", onPress }: Props) {
  const isBusy = useRef(false);
  const press = () => {
    if (isBusy.current) return;
    isBusy.current = true;
    void (async () => onPress?.())().finally(() => (isBusy.current = false));
  };
  return (
    <Touchable
      aria-label={label}
      style={[styles.circle, { borderColor: Colors[color] }]}
      onPress={onPress && press}
    >
      <Source fill={Colors[color]} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    borderWidth: 2,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: Colors.backgroundDefault,
  },
});
