import { text } from "#/layouts/text";
import { isAndroid } from "#/platform/device";
import type { BarButton } from "#/platform/navigation/types";
import { NavigationTheme } from "#/ui/theme/NavigationTheme";

/** Where true, lists show their create button over the content and none in the top bar. */
export const usesFloatingCreateButton = isAndroid;

let lastId = 0;

/** A new id for a component. The number keeps apart those that are built within one millisecond. */
export function getUniqueId(screenName: string, suffix?: string | number | null): string {
  lastId += 1;
  return [screenName, ...(suffix ? [suffix] : []), Date.now(), lastId].join("-");
}

export const makeButton = (id: string, options: Omit<BarButton, "id"> = {}): BarButton => ({
  id,
  enabled: true,
  color: NavigationTheme.topBarButton,
  ...options,
});

export const makeDoneButton = (id: string): BarButton => makeButton(id, { text: text("actions.done") });

export const makeGoToEditButton = (id: string, color: string = NavigationTheme.topBarButton): BarButton =>
  makeButton(id, { text: text("actions.edit"), color });

export const makeFormCreateButton = (id: string, enabled = true): BarButton =>
  makeButton(id, { text: text("actions.create"), enabled });

/** Disabled until the form holds changes. */
export const makeFormEditButton = (id: string, enabled = false): BarButton =>
  makeButton(id, { text: text("actions.update"), enabled });

export const makeAddButton = (id: string, enabled = true): BarButton =>
  makeButton(id, { text: text("actions.add"), enabled });

export const makeScanButton = (id: string): BarButton => makeButton(id, { label: text("qrCode.scanCode") });

export const makeConversationButton = (id: string): BarButton =>
  makeButton(id, { label: text("conversations::message.newMessage") });

export const makeMoreOptionsButton = (
  id: string,
  color: string = NavigationTheme.topBarSecondaryButton,
): BarButton => makeButton(id, { label: text("more"), color });

export const makeFilterButton = (id: string, _isActive = false): BarButton =>
  makeButton(id, { label: text("actions.filter") });

export const makeCalendarButton = (id: string, _isActive = false): BarButton =>
  makeButton(id, { label: text("workOrders::schedule") });

export const makePlatformBasedCreateButton = (id: string): BarButton | undefined =>
  usesFloatingCreateButton ? undefined : makeButton(id, { label: text("actions.create") });

export const addPlatformBasedCreateButton = (
  id: string,
  others: (BarButton | undefined)[] = [],
): BarButton[] => [makePlatformBasedCreateButton(id), ...others].filter((button) => button !== undefined);
