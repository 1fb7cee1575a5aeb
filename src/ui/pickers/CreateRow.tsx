import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { PlusIcon } from "#/ui/icons/actions";
import { ListRow } from "#/ui/rows/ListRow";
import { lineAbove } from "#/ui/rows/Rows";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  /** true for the round plus. */
  icon?: ReactNode;
  text: string;
  onPress: () => void;
}

/** The last row of a picker: creates an entity that isn't in the list yet. */
export const CreateRow = ({ icon, text, onPress }: Props) => (
  <ListRow
    style={lineAbove}
    rightIcon={null}
    leftIcon={
      icon === true ? (
        <View style={styles.plus}>
          <PlusIcon size={12} strokeWidth={3.5} fill={Colors.white} />
        </View>
      ) : (
        icon
      )
    }
    body={
      <ThemedText color="textEmphasis" size="Normal" weight="SemiBold" style={styles.text}>
        {text}
      </ThemedText>
    }
    onPress={onPress}
  />
);

const styles = StyleSheet.create({
  plus: {
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: Colors.accent,
  },
  text: { paddingVertical: baseUnit },
});
