import { i18n } from "#/i18n/i18n";
import { makeButton } from "#/layouts/buttons";
import type { NavigationOptions, TopBarOptions } from "#/platform/navigation/types";
import { Colors } from "#/theme/Colors";
import { NavigationTheme } from "#/theme/NavigationTheme";

/** What every screen shows unless its own options say otherwise. */
export const defaultNavigationOptions: NavigationOptions = {
  topBar: {
    backgroundColor: NavigationTheme.topBarBackground,
    title: { color: NavigationTheme.topBarTitle },
    backButton: { color: NavigationTheme.topBarButton },
  },
  bottomTabs: {
    backgroundColor: NavigationTheme.bottomTabsBackground,
    color: NavigationTheme.bottomTabsDisabledButton,
    selectedColor: NavigationTheme.bottomTabsButton,
  },
  statusBar: NavigationTheme.defaultStatusBar,
  layout: { backgroundColor: Colors.backgroundDefault },
};

/** Screens with a search field: the field follows the bar without a line between them. */
export const searchBarDefaults: TopBarOptions = { noBorder: true };

/** Screens that create something don't go back, they cancel. */
export const cancelBackButton = (): TopBarOptions["backButton"] => ({
  title: i18n.t("actions.cancel"),
  color: NavigationTheme.topBarCancelButton,
  showTitle: true,
});

/** A bar that can't be seen: only its buttons lie over the top edge of the screen. */
export const baseTopBar: TopBarOptions = {
  backgroundColor: "transparent",
  drawBehind: true,
  noBorder: true,
  visible: true,
};

export const contactSupportTopBar = (): TopBarOptions => ({
  ...baseTopBar,
  rightButtons: [makeButton("ContactSupport", { text: i18n.t("support"), color: Colors.textEmphasis })],
});

export const withoutBottomTabs: NavigationOptions = { bottomTabs: { visible: false } };

/** A modal that fills the screen and brings its own way out. */
export const plainModalOptions: NavigationOptions = { topBar: { visible: false } };

/** A dialog that fades in over the screen below. */
export const basicModalOptions: NavigationOptions = {
  topBar: { visible: false },
  layout: { backgroundColor: "transparent" },
  modal: { presentation: "transparent", animation: "fade" },
};

/** The screen slides its own sheet in over the screen below. */
export const sheetModalOptions: NavigationOptions = {
  topBar: { visible: false },
  layout: { backgroundColor: "transparent" },
  modal: { presentation: "transparent", animation: "none" },
};
