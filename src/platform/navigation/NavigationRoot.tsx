import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { initialWindowMetrics, SafeAreaProvider } from "react-native-safe-area-context";
import { Cards } from "#/platform/navigation/Cards";
import { CoveredInsets } from "#/platform/navigation/CoveredInsets";
import { emitNavigationEvent } from "#/platform/navigation/events";
import { useOptions, useTree } from "#/platform/navigation/hooks";
import { navigation, treeShown } from "#/platform/navigation/navigation";
import { getOptions } from "#/platform/navigation/options";
import { Overlay } from "#/platform/navigation/Overlay";
import { ScreenView } from "#/platform/navigation/ScreenView";
import { StatusBarOfScreen } from "#/platform/navigation/StatusBarOfScreen";
import { useSystemBack } from "#/platform/navigation/systemBack";
import { TabBar } from "#/platform/navigation/TabBar";
import { activeStack, isTabs, type Stack, type Tabs } from "#/platform/navigation/tree";
import { hideSplashScreen } from "#/platform/splashScreen";

/** The whole app: what the tree of `navigation` holds. */
export function NavigationRoot() {
  const tree = useTree();
  const { root, modals, overlays } = tree;
  useSystemBack();

  useEffect(() => emitNavigationEvent("appLaunched", {}), []);
  useEffect(treeShown, [tree]);
  useEffect(() => {
    if (root) hideSplashScreen();
  }, [root]);

  const topScreen = activeStack(tree)?.screens.at(-1);
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      {topScreen && <StatusBarOfScreen componentId={topScreen.id} />}
      {root && (
        <Cards
          // A new root shares nothing with the old one, even where their ids are alike.
          cards={[
            { id: root.id, content: isTabs(root) ? <TabsView tabs={root} /> : <StackView stack={root} /> },
            ...modals.map((modal) => ({
              id: modal.id,
              modal: getOptions(modal.screens[0]?.id ?? modal.id).modal ?? {},
              content: <StackView stack={modal} isModal />,
            })),
          ]}
          onClosed={(id) => void navigation.dismissModal(id)}
        />
      )}
      {overlays.map((overlay) => (
        <Overlay key={overlay.id} screen={overlay} />
      ))}
    </SafeAreaProvider>
  );
}

interface StackProps {
  stack: Stack;
  isModal?: boolean;
}

function StackView({ stack, isModal = false }: StackProps) {
  return (
    <Cards
      cards={stack.screens.map((screen, index) => ({
        id: screen.id,
        content: <ScreenView screen={screen} canGoBack={isModal || index > 0} />,
      }))}
      // Android also reports the screens that the app itself has closed: those are gone from the stack.
      onClosed={(id) => void navigation.pop(id)}
    />
  );
}

interface TabsProps {
  tabs: Tabs;
}

function TabsView({ tabs }: TabsProps) {
  const selected = tabs.stacks[tabs.selected];
  const { bottomTabs } = useOptions(selected?.screens.at(-1)?.id ?? tabs.id);
  const hasBar = bottomTabs?.visible !== false;
  return (
    <View style={styles.fill}>
      <View style={styles.fill}>
        <CoveredInsets bottom={hasBar}>
          {tabs.stacks.map((stack) => (
            <View key={stack.id} style={[StyleSheet.absoluteFill, stack !== selected && styles.hidden]}>
              <StackView stack={stack} />
            </View>
          ))}
        </CoveredInsets>
      </View>
      {hasBar && <TabBar tabs={tabs} />}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, hidden: { display: "none" } });
