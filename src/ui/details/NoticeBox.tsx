import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Colors } from "#/theme/Colors";
import { ColorsTransparent } from "#/theme/ColorsTransparent";
import { baseUnit, borderWidth } from "#/theme/Dimensions";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  title: string;
  children?: ReactNode;
}

/** What people must know before they read the rest of the details, such as that the entity was deleted. */
export const NoticeBox = ({ title, children }: Props) => (
  <View style={styles.ground}>
    <View style={styles.box}>
      <View style={styles.layer}>
        <ThemedText color="textDefault" size="Small" weight="SemiBold">
          {title}
        </ThemedText>
        {children ? (
          <ThemedText color="textDefault" style={styles.body}>
            {children}
          </ThemedText>
        ) : null}
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  ground: { padding: 2 * baseUnit, backgroundColor: Colors.backgroundDefault },
  box: {
    borderWidth,
    borderRadius: 4,
    borderColor: Colors.important,
    backgroundColor: Colors.lightGray,
  },
  layer: { padding: baseUnit, borderRadius: 4, backgroundColor: ColorsTransparent.important(0.5) },
  body: { marginTop: baseUnit },
});
