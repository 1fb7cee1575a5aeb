import { createContext, use, useState, useSyncExternalStore } from "react";
import { getTree, subscribeToTree } from "#/platform/navigation/navigation";
import { activeStack } from "#/platform/navigation/tree";

/** The id of the screen on which something stands, be it in its top bar. Overlays stand on none. */
export const HostScreenContext = createContext<string | null>(null);

const getFrontId = () => activeStack(getTree())?.screens.at(-1)?.id;

/**
 * For what lies over the whole window: false while another screen is in front than its own, or the one over which it
 * opened (a tab may greet people who are looking at another).
 */
export function useIsInFront(): boolean {
  const hostId = use(HostScreenContext);
  const frontId = useSyncExternalStore(subscribeToTree, getFrontId, getFrontId);
  const [openedOver] = useState(frontId);
  return hostId === null || frontId === hostId || frontId === openedOver;
}
