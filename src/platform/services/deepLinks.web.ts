import { onlyTab } from "#/platform/device/onlyTab";
import type { ConversionService, LinkEvent, LinkParams } from "./deepLinks.ts";

export type { ConversionService, LinkEvent, LinkParams };

/**
 * In the browser a link is the app's own address with the link's parameters. They leave the address as soon as the app
 * runs in this tab: they may hold an invitation, and a reload shouldn't follow the link again.
 */
function takeLink(): LinkParams | undefined {
  const { pathname, search } = location;
  const params = Object.fromEntries(new URLSearchParams(search));
  if (!params.type) return undefined;
  void onlyTab.then(() => history.replaceState(history.state, "", pathname));
  return { ...params, "+clicked_branch_link": true };
}

const opened = takeLink();

/** Calls back with the link that opened the page. A link that is opened later loads the page anew. */
export function onLinkOpened(listener: (event: LinkEvent) => void): void {
  if (opened) listener({ params: opened });
}

/** Null where the service has no library. */
export const conversionService: ConversionService | null = null;
