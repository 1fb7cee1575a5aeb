import { StyleSheet, View } from "react-native";
import { Colors } from "#/theme/Colors";
import { Logo } from "#/ui/icons/Logo";
import { ThemedText } from "#/ui/text/ThemedText";

/** Covers the screen while something takes long. */
export function LogoLoadingView({ text }: { text?: string }) {
  return (
    <View role="status" style={styles.screen}>
      <Logo style={styles.logo} />
      {!!text && (
        <ThemedText color="textInverted" size="Huge" weight="SemiBold" textAlign="center" style={styles.text}>
          {text}
        </ThemedText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: "center", justifyContent: "center", backgroundColor: Colors.accent },
  logo: { marginBottom: 16 },
  text: { marginTop: 12, marginHorizontal: 16 },
});
