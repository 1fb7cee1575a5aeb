import { Fragment, type ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderWidth } from "#/theme/Dimensions";

interface Props {
  /** Its rows; the empty ones are left out. */
  actions?: readonly ReactNode[];
  /** How many rows after the first have no line above them. */
  borderOffset?: number;
  innerStyle?: StyleProp<ViewStyle>;
  /** Shown where there are no rows. */
  children?: ReactNode;
}

/** A card on the shaded background; nothing where it would be empty. */
export function DetailsSection({ actions = [], borderOffset = 0, innerStyle, children }: Props) {
  const rows = actions.flatMap((row, place) => (row ? [{ row, place }] : []));
  if (rows.length === 0 && !children) return null;
  return (
    <View style={[styles.card, innerStyle]}>
      {rows.length === 0
        ? children
        : rows.map(({ row, place }, index) => (
            <Fragment key={place}>
              {index > borderOffset && <View style={styles.line} />}
              {row}
            </Fragment>
          ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 2 * baseUnit,
    marginTop: 3 * baseUnit,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.borderSubtle,
    backgroundColor: Colors.backgroundDefault,
    overflow: "hidden",
  },
  line: { height: borderWidth, marginHorizontal: 2 * baseUnit, backgroundColor: Colors.borderSubtle },
});
