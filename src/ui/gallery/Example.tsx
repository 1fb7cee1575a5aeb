import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Colors } from "#/theme/Colors";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  title: string;
  /** Adds space around the parts. Leave it out for rows that fill the width. */
  padded?: boolean;
  children: ReactNode;
}

/** Some states of a part of the kit, under its name. */
export function Example({ title, padded = false, children }: Props) {
  return (
    <View style={styles.example}>
      <ThemedText role="heading" aria-level={2} size="Tiny" color="textSupporting" style={styles.title}>
        {title}
      </ThemedText>
      <View style={[styles.parts, padded && styles.padded]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  example: { marginBottom: 24 },
  title: { marginHorizontal: 16, marginBottom: 8, fontFamily: "monospace" },
  parts: { backgroundColor: Colors.backgroundDefault },
  padded: { padding: 16, gap: 12 },
});
