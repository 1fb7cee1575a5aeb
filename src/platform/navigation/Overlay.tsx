import { StyleSheet, View } from "react-native";
import { Appearance } from "#/platform/navigation/Appearance";
import { useOptions } from "#/platform/navigation/hooks";
import { RegisteredComponent } from "#/platform/navigation/RegisteredComponent";
import type { Screen } from "#/platform/navigation/tree";

/** Lies over everything, modals too, and lets touches beside its content through unless its options say otherwise. */
export function Overlay({ screen }: { screen: Screen }) {
  const { overlay } = useOptions(screen.id);
  return (
    <View style={[StyleSheet.absoluteFill, !overlay?.interceptTouches && styles.permeable]}>
      <RegisteredComponent name={screen.name} componentId={screen.id} passProps={screen.passProps} />
      <Appearance componentId={screen.id} componentName={screen.name} />
    </View>
  );
}

// Browsers get "box-none" only from a registered style.
const styles = StyleSheet.create({ permeable: { pointerEvents: "box-none" } });
