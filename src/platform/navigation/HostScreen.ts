import { createContext, use, useEffect, useState, useSyncExternalStore } from "react";
import { getTree, navigation, subscribeToTree } from "#/platform/navigation/navigation";
import { activeStack } from "#/platform/navigation/tree";

/** The id of the screen that a component belongs to, also from within its top bar. Null in an overlay. */
export const HostScreenContext = createContext<string | null>(null);

/** Names the thing that the screen shows: see `getShownScreen`. */
export function useSubject(subject: string | null | undefined): void {
  const hostId = use(HostScreenContext);
  useEffect(() => {
    if (hostId && subject) navigation.mergeOptions(hostId, { subject });
  }, [hostId, subject]);
}

const getFrontId = () => activeStack(getTree())?.screens.at(-1)?.id;

/**
 * For a sheet over the whole window: whether the screen in front is its own, or was in front when the sheet opened (a
 * tab may greet people who are looking at another tab). Any other screen hides the sheet.
 */
export function useIsInFront(): boolean {
  const hostId = use(HostScreenContext);
  const frontId = useSyncExternalStore(subscribeToTree, getFrontId, getFrontId);
  const [openedOver] = useState(frontId);
  return hostId === null || frontId === hostId || frontId === openedOver;
}
