/// <reference types="vite/client" />
import { StyleSheet, View } from "react-native";
import { Colors } from "#/theme/Colors";
import type { IconComponent } from "#/theme/icons/Icon";
import { Example } from "#/ui/gallery/Example";
import { ThemedText } from "#/ui/text/ThemedText";

/** Every icon in the two folders, so that no new one is forgotten. */
const modules = {
  ...import.meta.glob<Record<string, IconComponent>>("../icons/*.tsx", { eager: true }),
  ...import.meta.glob<Record<string, IconComponent>>("../../theme/icons/[!I]*.tsx", { eager: true }),
};

export function IconsGallery() {
  return (
    <Example title="Icons at 24 and 96 points" padded>
      <View style={styles.icons}>
        {Object.entries(modules).flatMap(([path, module]) =>
          Object.entries(module).map(([name, Icon]) => (
            <View key={path + name} style={styles.icon}>
              <View style={styles.sizes}>
                <Icon size={24} fill={Colors.darkGray} />
                <Icon size={96} fill={Colors.darkGray} />
              </View>
              <ThemedText size="ReallyTiny" numberOfLines={1} color="textSupporting">
                {name}
              </ThemedText>
            </View>
          )),
        )}
      </View>
    </Example>
  );
}

const styles = StyleSheet.create({
  icons: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
  icon: { alignItems: "center", width: 138, padding: 4, borderWidth: 1, borderColor: Colors.lightGray },
  sizes: { flexDirection: "row", alignItems: "center", gap: 8 },
});
