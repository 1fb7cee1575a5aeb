import { type ReactNode, useRef, useState } from "react";
import { View } from "react-native";
import type { PlacedEntity } from "#/data/pickedEntities";
import { useTranslation } from "#/i18n/i18n";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import type { ScrollView } from "#/ui/containers/ScrollView";
import { DetailsHeaderTitle } from "#/ui/details/DetailsHeaderTitle";
import { TabSwitcher } from "#/ui/details/TabSwitcher";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";

interface Props {
  entity: PlacedEntity;
  /** The tabs after "Details". Their content scrolls by itself. */
  otherTabs: readonly { title: string; content: ReactNode }[];
  /** Shown under the tabs, whichever is chosen. */
  banner?: ReactNode;
  /** For owners that decide which tab is shown. */
  tabIndex?: number;
  onTabChange?: (index: number) => void;
  /** The sections of "Details". */
  children: ReactNode;
}

/** An entity's name, tabs and details. Whoever returns from another tab finds the details scrolled as they left them. */
export function DetailsWithTabs({ entity, otherTabs, banner, tabIndex, onTabChange, children }: Props) {
  const { t } = useTranslation();
  const [chosenIndex, setChosenIndex] = useState(0);
  const currentTabIndex = tabIndex ?? chosenIndex;
  const scrollView = useRef<ScrollView>(null);
  /** How far the details are scrolled. */
  const offset = useRef(0);
  const isRestored = useRef(true);

  function changeTab(index: number) {
    isRestored.current = false;
    setChosenIndex(index);
    onTabChange?.(index);
  }
  function restoreOffset() {
    if (!isRestored.current) scrollView.current?.scrollTo({ y: offset.current, animated: false });
    isRestored.current = true;
  }

  const tabs = (
    <TabSwitcher
      tabs={[{ title: t("titles.details") }, ...otherTabs]}
      currentTabIndex={currentTabIndex}
      onTabChange={changeTab}
    />
  );
  const otherTab = otherTabs[currentTabIndex - 1];
  if (otherTab)
    return (
      <>
        {tabs}
        {banner}
        {otherTab.content}
      </>
    );
  return (
    <FormScrollView
      scrollViewRef={scrollView}
      stickyHeaderIndices={[1]}
      scrollEventThrottle={16}
      refreshControl={<AsyncRefreshControl />}
      onScroll={({ nativeEvent }) => (offset.current = nativeEvent.contentOffset.y)}
      onLayout={restoreOffset}
    >
      <DetailsHeaderTitle entity={entity} />
      <View>{tabs}</View>
      {banner}
      {children}
    </FormScrollView>
  );
}
