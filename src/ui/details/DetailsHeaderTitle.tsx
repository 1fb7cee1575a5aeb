import { use, useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { HostScreenContext } from "#/platform/navigation/HostScreen";
import { navigation } from "#/platform/navigation/navigation";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Fonts } from "#/theme/Fonts";
import { ThemedText } from "#/ui/text/ThemedText";

/** The name of the entity, under the top bar. */
export function DetailsHeaderTitle({ title }: { title: string }) {
  const hostId = use(HostScreenContext);
  useEffect(() => {
    if (hostId) navigation.mergeOptions(hostId, { subject: title });
  }, [hostId, title]);
  return (
    <View style={styles.block}>
      <ThemedText role="heading" aria-level={1} color="textDefault" weight="Medium" style={styles.title}>
        {title}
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
