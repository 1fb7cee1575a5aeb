import { StyleSheet, View } from "react-native";
import { getNameAndPlace, type PlacedEntity } from "#/data/pickedEntities";
import { useSubject } from "#/platform/navigation/HostScreen";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Fonts } from "#/theme/Fonts";
import { ThemedText } from "#/ui/text/ThemedText";

/** The name of the entity, under the top bar. */
export function DetailsHeaderTitle({ entity }: { entity: PlacedEntity }) {
  useSubject(getNameAndPlace(entity));
  return (
    <View style={styles.block}>
      <ThemedText role="heading" aria-level={1} color="textDefault" weight="Medium" style={styles.title}>
        {entity.name}
      </ThemedText>
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    paddingTop: 2 * baseUnit,
    paddingHorizontal: 2 * baseUnit,
    paddingBottom: 2 * baseUnit,
    backgroundColor: Colors.backgroundDefault,
  },
  title: { fontSize: Fonts.sizeBigger, lineHeight: Math.round(1.5 * Fonts.sizeBigger) },
});
