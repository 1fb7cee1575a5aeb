import { startTransition, useEffect, useState } from "react";
import { Dimensions, StyleSheet, View } from "react-native";
import { initialWindowMetrics, SafeAreaProvider } from "react-native-safe-area-context";
import { Cards } from "#/platform/navigation/Cards";
import { CoveredInsets } from "#/platform/navigation/CoveredInsets";
import { useOptions, useTree } from "#/platform/navigation/hooks";
import { navigation, treeShown } from "#/platform/navigation/navigation";
import { getOptions } from "#/platform/navigation/options";
import { Overlay } from "#/platform/navigation/Overlay";
import { ScreenView } from "#/platform/navigation/ScreenView";
import { StartingTabContext } from "#/platform/navigation/StartingTabContext";
import { StatusBarOfScreen } from "#/platform/navigation/StatusBarOfScreen";
import { useSystemBack } from "#/platform/navigation/systemBack";
import { TabBar } from "#/platform/navigation/TabBar";
import { activeStack, isTabs, type Stack, type Tabs } from "#/platform/navigation/tree";
import { hideSplashScreen } from "#/platform/device/splashScreen";
import { HostScreenContext } from "#/platform/navigation/HostScreen";

/** Browsers tell their insets only once something is drawn, and hardly ever have any. */
const initialMetrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, ...Dimensions.get("window") },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

interface Props {
  /** The tabs that aren't in sight are built once this has resolved. */
  waitForFirstScreen?: () => Promise<void>;
}

const waitForNothing = async () => {};

/** The whole app: what the tree of `navigation` holds. */
export function NavigationRoot({ waitForFirstScreen = waitForNothing }: Props) {
  const tree = useTree();
  const { root, generation, modals, overlays } = tree;
  useSystemBack();

  useEffect(treeShown, [tree]);
  useEffect(() => {
    if (root) hideSplashScreen();
  }, [root]);

  const topScreen = activeStack(tree)?.screens.at(-1);
  return (
    <SafeAreaProvider initialMetrics={initialMetrics}>
      {/* When somebody types or scans beside the fields, Android gives the focus to the window's first view, and Enter presses
          it. Without this one, that is the button "Back". */}
      <View accessible aria-hidden style={styles.first} />
      {topScreen && <StatusBarOfScreen componentId={topScreen.id} />}
      {root && (
        <Cards
          cards={[
            {
              id: `${root.id}-${generation}`,
              content: isTabs(root) ? (
                <TabsView tabs={root} isStart={generation === 1} waitForFirstScreen={waitForFirstScreen} />
              ) : (
                <StackView stack={root} />
              ),
            },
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
        content: (
          <HostScreenContext value={screen.id}>
            <ScreenView screen={screen} canGoBack={isModal || index > 0} />
          </HostScreenContext>
        ),
      }))}
      // Android also reports the screens that the app itself has closed: those are gone from the stack.
      onClosed={(id) => void navigation.pop(id)}
    />
  );
}

interface TabsProps extends Required<Props> {
  tabs: Tabs;
  /** The app has just started. After a sign-in or a change of organization nothing is cached, and no query can wait. */
  isStart: boolean;
}

function TabsView({ tabs, isStart, waitForFirstScreen }: TabsProps) {
  const selected = tabs.stacks[tabs.selected];
  const { bottomTabs } = useOptions(selected?.screens.at(-1)?.id ?? tabs.id);
  const hasBar = bottomTabs?.visible !== false;
  const [first] = useState(tabs.selected);
  const [isStarting, setIsStarting] = useState(isStart);
  const [hasOthers, setHasOthers] = useState(false);
  if (!hasOthers && tabs.selected !== first) setHasOthers(true);
  useEffect(() => {
    void waitForFirstScreen().then(() => {
      // Outside the transition: queries that begin within it would keep it from ever ending.
      setIsStarting(false);
      startTransition(() => setHasOthers(true));
    });
  }, [waitForFirstScreen]);
  return (
    <View style={styles.fill}>
      <View style={styles.fill}>
        <CoveredInsets bottom={hasBar}>
          <StartingTabContext value={isStarting}>
            {tabs.stacks.map((stack) => (
              // Without a view of its own, Android would build the tab anew each time that it is shown or hidden.
              <View
                key={stack.id}
                collapsable={false}
                style={[StyleSheet.absoluteFill, stack !== selected && styles.hidden]}
              >
                {(stack === selected || hasOthers) && <StackView stack={stack} />}
              </View>
            ))}
          </StartingTabContext>
        </CoveredInsets>
      </View>
      {hasBar && (
        <View role="navigation">
          <TabBar tabs={tabs} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // A view without a size gets no focus.
  first: { position: "absolute", width: 1, height: 1 },
  fill: { flex: 1 },
  hidden: { display: "none" },
});
