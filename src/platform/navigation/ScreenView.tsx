import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Appearance } from "#/platform/navigation/Appearance";
import { CoveredInsets } from "#/platform/navigation/CoveredInsets";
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
  const { right, bottom, left } = useSafeAreaInsets();
  const hasBarAbove = topBar.visible !== false && !topBar.drawBehind;
  return (
    <View style={[styles.screen, { backgroundColor: layout?.backgroundColor }]}>
      {hasBarAbove && <TopBar componentId={screen.id} options={topBar} canGoBack={canGoBack} />}
      <View
        role="main"
        style={[
          styles.content,
          // Pages that fill the whole screen have no bar, and keep clear of the system's themselves.
          { paddingRight: right, paddingBottom: hasBarAbove ? bottom : 0, paddingLeft: left },
        ]}
      >
        <CoveredInsets top={hasBarAbove} bottom={hasBarAbove} sides>
          <RegisteredComponent name={screen.name} componentId={screen.id} passProps={screen.passProps} />
        </CoveredInsets>
      </View>
      {topBar.visible !== false && topBar.drawBehind && (
        <TopBar componentId={screen.id} options={topBar} canGoBack={canGoBack} />
      )}
      <Appearance componentId={screen.id} componentName={screen.name} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 }, content: { flex: 1 } });
