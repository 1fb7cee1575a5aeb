/*
 * Makes the buttons of the top bars and the ids of components. The button makers choose a text or
 * an icon, a colour and a state, and leave the defaults to makeButton. Create buttons depend on
 * the platform: where lists float one over their content, the bar gets none. The counter behind
 * getUniqueId is shared by all layouts, since makeLayout and makeStackOf take their ids from it.
 */
import { i18n } from "#/i18n/i18n";
import { isAndroid } from "#/platform/device/device";
import type { BarButton } from "#/platform/navigation/types";
import {
  AndroidCalendarIcon,
  AndroidCalendarIconActive,
  CalendarIcon,
  CodeScanIcon,
  Dots,
  FilterIcon,
  FilterIconActive,
  IOSNewIcon,
  NewConversationIconV2,
  NewConversationIconV2Inverted,
} from "#/theme/icons/barIcons";
import { NavigationTheme } from "#/theme/NavigationTheme";

/** Where true, lists show their create button over the content and none in the top bar. */
export const usesFloatingCreateButton = isAndroid;

/**
 * Only grows while the module is loaded, so a number isn't given out twice in one run.
 */
let lastId = 0;

/** A new id for a component. The number keeps apart those that are built within one millisecond. */
export function getUniqueId(screenName: string, suffix?: string | number | null): string {
  lastId += 1;
  // As the third id, ("screens.tag.details", 7) gives "screens.tag.details-7-", the milliseconds
  // and "-3". A suffix of 0, null or an empty text is left out.
  return [screenName, ...(suffix ? [suffix] : []), Date.now(), lastId].join("-");
}

/**
 * The options come last and win over the defaults; a key that is present but undefined overwrites
 * them too.
 */
export const makeButton = (id: string, options: Omit<BarButton, "id"> = {}): BarButton => ({
  id,
  enabled: true,
  color: NavigationTheme.topBarButton,
  ...options,
});

export const makeDoneButton = (id: string): BarButton => makeButton(id, { text: i18n.t("actions.done") });

export const makeGoToEditButton = (id: string, color: string = NavigationTheme.topBarButton): BarButton =>
  makeButton(id, { text: i18n.t("actions.edit"), color });

/**
 * Enabled unless told otherwise, the reverse of makeFormEditButton.
 */
export const makeFormCreateButton = (id: string, enabled = true): BarButton =>
  makeButton(id, { text: i18n.t("actions.create"), enabled });

/** Disabled until the form is there, and for some until it holds changes. */
export const makeFormEditButton = (id: string, enabled = false): BarButton =>
  makeButton(id, { text: i18n.t("actions.update"), enabled });

export const makeAddButton = (id: string, enabled = true): BarButton =>
  makeButton(id, { text: i18n.t("actions.add"), enabled });

export const makeScanButton = (id: string): BarButton =>
  makeButton(id, { icon: CodeScanIcon, label: i18n.t("qrCode.scanCode") });

export const makeConversationButton = (id: string): BarButton =>
  makeButton(id, {
    icon: isAndroid ? NewConversationIconV2Inverted : NewConversationIconV2,
    label: i18n.t("conversations::message.newMessage"),
  });

export const makeMoreOptionsButton = (
  id: string,
  color: string = NavigationTheme.topBarSecondaryButton,
): BarButton => makeButton(id, { icon: Dots, label: i18n.t("more"), color });

/**
 * The icon alone shows whether a filter is active; the colour stays the same.
 */
export const makeFilterButton = (id: string, isActive = false): BarButton =>
  makeButton(id, {
    icon: isActive ? FilterIconActive : FilterIcon,
    label: i18n.t("actions.filter"),
    color: NavigationTheme.topBarSecondaryButton,
  });

/**
 * Both platforms pass isOn, but show it differently: Android swaps the icon, the other keeps one
 * icon and changes its colour.
 */
export const makeCalendarButton = (id: string, isActive = false): BarButton => {
  const label = i18n.t("workOrders::schedule");
  if (isAndroid)
    return makeButton(id, {
      icon: isActive ? AndroidCalendarIconActive : AndroidCalendarIcon,
      label,
      isOn: isActive,
    });
  const color = isActive ? NavigationTheme.topBarButton : NavigationTheme.topBarSecondaryButton;
  return makeButton(id, { icon: CalendarIcon, label, color, isOn: isActive });
};

export const makePlatformBasedCreateButton = (id: string): BarButton | undefined =>
  usesFloatingCreateButton
    ? undefined
    : makeButton(id, { icon: IOSNewIcon, label: i18n.t("actions.create") });

/**
 * Empty where the button floats, otherwise one button, so the result can serve as rightButtons
 * without a check for undefined.
 */
export const addPlatformBasedCreateButton = (id: string): BarButton[] =>
  [makePlatformBasedCreateButton(id)].filter((button) => button !== undefined);
