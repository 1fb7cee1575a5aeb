import { StyleSheet, View } from "react-native";
import { ColorsTransparent } from "#/theme/ColorsTransparent";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  isInline: boolean;
  children: string;
}

export const CodeBlockToken = ({ isInline, children }: Props) => (
  <View style={[styles.box, isInline ? styles.chip : styles.block]}>
    <ThemedText color="textDefault" style={styles.code}>
      {children}
    </ThemedText>
  </View>
);

const styles = StyleSheet.create({
  box: { borderRadius: 6, backgroundColor: ColorsTransparent.mediumGray(0.75) },
  chip: { paddingHorizontal: 4 },
  block: { padding: 16 },
  code: { fontFamily: "monospace" },
});
