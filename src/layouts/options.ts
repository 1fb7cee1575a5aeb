import { makeButton } from "#/layouts/buttons";
import { text } from "#/layouts/text";
import type { NavigationOptions, TopBarOptions } from "#/platform/navigation/types";
import { Colors } from "#/ui/theme/Colors";
import { NavigationTheme } from "#/ui/theme/NavigationTheme";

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

/** The signed-out screens run up to the top edge, under a bar that can't be seen. */
export const baseTopBar: TopBarOptions = {
  backgroundColor: "transparent",
  drawBehind: true,
  elevation: 0,
  noBorder: true,
  visible: true,
};

export const contactSupportTopBar = (): TopBarOptions => ({
  ...baseTopBar,
  rightButtons: [makeButton("ContactSupport", { text: text("support"), color: Colors.textEmphasis })],
});

export const makeHideBottomTabs = (): Pick<NavigationOptions, "bottomTabs"> => ({
  bottomTabs: { visible: false },
});

/** A dialog that fades in over the screen below. */
export const basicModalOptions: NavigationOptions = {
  layout: { backgroundColor: "transparent" },
  modal: { presentation: "transparent", show: "fade", dismiss: "fade" },
};

/** The screen slides its own sheet in over the screen below. */
export const sheetModalOptions: NavigationOptions = {
  layout: { backgroundColor: "transparent" },
  modal: { presentation: "transparent", show: "none", dismiss: "none" },
};
