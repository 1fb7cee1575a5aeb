import { useSyncExternalStore } from "react";
import { getTree, isScreenCovered, subscribeToTree } from "#/platform/navigation/navigation";
import { getOptions, subscribeToOptions } from "#/platform/navigation/options";
import { isInOtherTab, type Tree } from "#/platform/navigation/tree";
import type { NavigationOptions } from "#/platform/navigation/types";

export const useTree = (): Tree => useSyncExternalStore(subscribeToTree, getTree, getTree);

export function useOptions(id: string): NavigationOptions {
  const read = () => getOptions(id);
  return useSyncExternalStore(subscribeToOptions, read, read);
}

/** What browsers and their screen readers call the screen. */
export function useScreenName(id: string): string | undefined {
  const { topBar, bottomTab, heading } = useOptions(id);
  return topBar?.title?.text || bottomTab?.text || heading;
}

/** Whether something else hides the screen: one above it, another tab, a modal. */
export function useIsCovered(componentId: string): boolean {
  const read = () => isScreenCovered(componentId);
  return useSyncExternalStore(subscribeToTree, read, read);
}

export function useIsInOtherTab(componentId: string): boolean {
  const read = () => isInOtherTab(getTree(), componentId);
  return useSyncExternalStore(subscribeToTree, read, read);
}
