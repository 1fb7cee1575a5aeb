/// <reference types="vite/client" />
import type { ComponentType } from "react";
import { StyleSheet, View } from "react-native";
import { Example } from "#/ui/gallery/Example";
import { ThemedText } from "#/ui/text/ThemedText";

/** Every illustration in the folder, without the parts that they are made of. */
const modules = import.meta.glob<Record<string, ComponentType>>(
  ["../illustrations/*Image*.tsx", "../illustrations/{placeholders,Forest}.tsx"],
  { eager: true },
);

export const IllustrationsGallery = () => (
  <Example title="Illustrations" padded>
    <View style={styles.pictures}>
      {Object.values(modules).flatMap((module) =>
        Object.entries(module).map(([name, Picture]) => (
          <View key={name} style={styles.picture}>
            <Picture />
            <ThemedText size="ReallyTiny" color="textSupporting">
              {name}
            </ThemedText>
          </View>
        )),
      )}
    </View>
  </Example>
);

const styles = StyleSheet.create({
  pictures: { flexDirection: "row", flexWrap: "wrap", gap: 12 },
  picture: { alignItems: "center", gap: 4 },
});
