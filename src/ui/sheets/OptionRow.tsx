import { type ReactNode, use } from "react";
import { StyleSheet, View } from "react-native";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { CheckmarkIcon } from "#/ui/icons/states";
import { RowLineContext } from "#/ui/rows/Rows";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props<Option> {
  option: Option;
  label: (option: Option, isSelected: boolean) => ReactNode;
  /** Given where one of the options is the current choice. */
  isSelected?: boolean;
  /** Lets the selected option be tapped too. */
  allowToggle?: boolean;
  height?: number;
  notificationsCount?: number;
  image?: ReactNode;
  onPress: () => void;
}

const PICTURE_SIZE = 44;

export function OptionRow<Option>({
  option,
  label,
  isSelected,
  allowToggle = false,
  height = 76,
  notificationsCount = 0,
  image,
  onPress,
}: Props<Option>) {
  const hasLine = use(RowLineContext);
  return (
    <Touchable
      role={isSelected === undefined ? "button" : "radio"}
      aria-checked={isSelected}
      disabled={isSelected && !allowToggle}
      style={[styles.row, { minHeight: height }, hasLine && styles.bottomBorder]}
      onPress={onPress}
    >
      {image}
      {notificationsCount !== 0 && (
        <View style={[styles.badge, { top: (height - PICTURE_SIZE) / 2 }]}>
          <ThemedText color="textInverted" size="VerySmall">
            {notificationsCount}
          </ThemedText>
        </View>
      )}
      <View style={[styles.label, !!image && styles.labelBesideImage]}>
        {label(option, isSelected === true)}
      </View>
      {isSelected && <CheckmarkIcon fill={Colors.accent} style={styles.mark} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", marginHorizontal: 3 * baseUnit },
  bottomBorder: { borderBottomWidth: 1, borderBottomColor: Colors.borderSubtle },
  badge: {
    position: "absolute",
    left: 30,
    zIndex: 1,
    height: 20,
    minWidth: 20,
    paddingHorizontal: 5,
    borderRadius: 20,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: Colors.accent,
  },
  label: {
    flex: 1,
    justifyContent: "center",
    marginLeft: baseUnit,
    paddingVertical: baseUnit,
  },
  /** Clear of the badge. */
  labelBesideImage: { marginLeft: 2 * baseUnit },
  mark: { marginLeft: baseUnit },
});
