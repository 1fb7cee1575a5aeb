import { StyleSheet, View } from "react-native";
import { Appearance } from "#/platform/navigation/Appearance";
import { useOptions } from "#/platform/navigation/hooks";
import { RegisteredComponent } from "#/platform/navigation/RegisteredComponent";
import { TopBar } from "#/platform/navigation/TopBar";
import type { Screen } from "#/platform/navigation/tree";

interface Props {
  screen: Screen;
  canGoBack: boolean;
}

/** A component with its top bar. */
export function ScreenView({ screen, canGoBack }: Props) {
  const { topBar = {}, layout } = useOptions(screen.id);
  return (
    <View style={[styles.screen, { backgroundColor: layout?.backgroundColor }]}>
      {topBar.visible !== false && !topBar.drawBehind && (
        <TopBar componentId={screen.id} options={topBar} canGoBack={canGoBack} />
      )}
      <View role="main" style={styles.content}>
        <RegisteredComponent name={screen.name} componentId={screen.id} passProps={screen.passProps} />
      </View>
      {topBar.visible !== false && topBar.drawBehind && (
        <TopBar componentId={screen.id} options={topBar} canGoBack={canGoBack} />
      )}
      <Appearance componentId={screen.id} componentName={screen.name} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 }, content: { flex: 1 } });
