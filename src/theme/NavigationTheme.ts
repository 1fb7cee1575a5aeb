import { isIOS } from "#/platform/device/device";
import type { StatusBarOptions } from "#/platform/navigation/types";
import { Colors } from "#/theme/Colors";

const androidStatusBar: StatusBarOptions = { style: "light", backgroundColor: Colors.androidStatusBar };

const bottomTabs = {
  bottomTabsBackground: Colors.white,
  bottomTabsButton: Colors.accent,
  bottomTabsDisabledButton: Colors.darkGray,
};

const android = {
  defaultStatusBar: androidStatusBar,
  darkStatusBar: androidStatusBar,
  lightStatusBar: androidStatusBar,
  topBarBackground: Colors.accent,
  topBarTitle: Colors.textInverted,
  topBarButton: Colors.white,
  topBarSecondaryButton: Colors.white,
  topBarDisabledButton: `${Colors.white}77`,
  topBarCancelButton: Colors.white,
  ...bottomTabs,
  topBarSearchBarBackground: Colors.white,
  topBarSearchBarText: Colors.black,
};

const iOS: {
  [Name in keyof typeof android]: (typeof android)[Name] extends string ? string : StatusBarOptions;
} = {
  defaultStatusBar: { style: "dark" },
  darkStatusBar: { style: "dark" },
  lightStatusBar: { style: "light" },
  topBarBackground: Colors.white,
  topBarTitle: Colors.textDefault,
  topBarButton: Colors.accent,
  topBarSecondaryButton: Colors.black,
  topBarDisabledButton: Colors.darkGray,
  topBarCancelButton: Colors.darkGray,
  ...bottomTabs,
  topBarSearchBarBackground: Colors.backgroundShadeLegacy,
  topBarSearchBarText: Colors.black,
};

/** The colours of top bars, status bar and bottom tabs. */
export const NavigationTheme = isIOS ? iOS : android;
