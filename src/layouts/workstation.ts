import { makeLayout, makeStackOf } from "#/layouts/makeLayout";
import { makeHideBottomTabs } from "#/layouts/options";
import type { ScreenProps } from "#/layouts/screens";
import { text } from "#/layouts/text";
import type { ComponentLayout, StackLayout } from "#/platform/navigation/types";

export const getWorkstationUserList = (): ComponentLayout =>
  makeLayout("screens.workstationmode.userlist", {
    options: {
      ...makeHideBottomTabs(),
      topBar: { title: { text: text("workstationMode::userListScreenTitle") } },
    },
  });

export const getWorkstationRoot = (): StackLayout =>
  makeStackOf(getWorkstationUserList(), "screens.workstationmode.root", {
    ...makeHideBottomTabs(),
    topBar: { visible: false },
  });

export const getWorkstationModePage = (): ComponentLayout =>
  makeLayout("screens.workstationmode", {
    options: {
      topBar: {
        backButton: { title: text("actions.back") },
        title: { text: text("workstationMode::workstationMode") },
      },
    },
  });

export const getWorkstationManagePinScreen = (
  props: ScreenProps["screens.workstationmode.managepin"],
): ComponentLayout =>
  makeLayout("screens.workstationmode.managepin", { props, options: makeHideBottomTabs() });

export const getWorkstationLoginScreen = (
  props: ScreenProps["screens.workstationmode.login"],
): ComponentLayout =>
  makeLayout("screens.workstationmode.login", {
    props,
    options: { ...makeHideBottomTabs(), topBar: { visible: true } },
  });
