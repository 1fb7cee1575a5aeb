/*
 * Builds the layouts of workstation mode, including a stack of its own whose first screen is the
 * user list.
 */
import { i18n } from "#/i18n/i18n";
import { makeLayout, makeStackOf } from "#/layouts/makeLayout";
import { withoutBottomTabs } from "#/layouts/options";
import type { ScreenProps } from "#/layouts/screens";
import type { StackLayout } from "#/platform/navigation/types";

/**
 * Used as the first screen of getWorkstationRoot, and exported so that it can be opened by itself
 * too.
 */
export const getWorkstationUserList = () =>
  makeLayout("screens.workstationmode.userlist", {
    title: i18n.t("workstationMode::userListScreenTitle"),
    hidesTabs: true,
  });

/**
 * The bottom tabs and the top bar are switched off on the stack, not on the user list inside it.
 */
export const getWorkstationRoot = (): StackLayout =>
  makeStackOf(getWorkstationUserList(), "screens.workstationmode.root", {
    ...withoutBottomTabs,
    topBar: { visible: false },
  });

/**
 * Leaves the tabs alone, unlike the other screens here.
 */
export const getWorkstationModePage = () =>
  makeLayout("screens.workstationmode", { title: i18n.t("workstationMode::workstationMode") });

/**
 * No title is set; the props alone describe the case.
 */
export const getWorkstationManagePinScreen = (props: ScreenProps["screens.workstationmode.managepin"]) =>
  makeLayout("screens.workstationmode.managepin", { props, hidesTabs: true });

/**
 * States a visible top bar outright, since the workstation stack is built with its bar hidden.
 */
export const getWorkstationLoginScreen = (props: ScreenProps["screens.workstationmode.login"]) =>
  makeLayout("screens.workstationmode.login", { props, hidesTabs: true, topBar: { visible: true } });
