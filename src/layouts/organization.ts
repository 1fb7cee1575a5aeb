import { getLabels } from "#/i18n/entityLabels";
import { i18n } from "#/i18n/i18n";
import { makeFormEditButton } from "#/layouts/buttons";
import { makeLayout } from "#/layouts/makeLayout";
import { plainModalOptions, searchBarDefaults, sheetModalOptions } from "#/layouts/options";
import { ShowcasedSettings } from "#/layouts/props/settings";
import { getCurrentRootHandlerName, setRoleNeutralRoot } from "#/layouts/roots";
import type { ScreenProps } from "#/layouts/screens";
import { HOME_TAB_ID } from "#/layouts/tabs";
import { getTree } from "#/platform/navigation/navigation";
import { getOptions } from "#/platform/navigation/options";
import { findStack } from "#/platform/navigation/tree";

export const getActivityStream = (userId?: number, historyMode?: boolean) =>
  makeLayout("screens.activitystream", {
    props: { userId, historyMode },
    title: i18n.t("titles.mostRecentActivity"),
    topBar: { noBorder: true },
  });

export const getOrganizationTeamsPeople = () =>
  makeLayout("screens.organization.teamspeople", {
    title: i18n.t("titles.teamsUsers", getLabels()),
    topBar: searchBarDefaults,
  });

export const getEditOrganization = () =>
  makeLayout("screens.organization.edit", {
    title: i18n.t("titles.editProfile"),
    topBar: { rightButtons: [makeFormEditButton("SubmitForm")] },
  });

export const getOrganizationSettings = () =>
  makeLayout("screens.organization.settings", { title: i18n.t("titles.organizationSettings") });

export const getOrganizationSettingsGeneral = () =>
  makeLayout("screens.organization.settings.general", {
    props: { showcasedSettings: ShowcasedSettings.GENERAL },
    title: i18n.t("titles.generalSettings"),
  });

export const getOrganizationSettingsAdvanced = () =>
  makeLayout("screens.organization.settings.advanced", {
    props: { showcasedSettings: ShowcasedSettings.ADVANCED },
    title: i18n.t("titles.advancedFeatures"),
  });

/**
 * The one way into another organization. It replaces all screens, since they belong to the last one; forms keep their
 * drafts.
 */
export const switchOrganization = (props: ScreenProps["screens.switchingorganization"]): Promise<void> =>
  setRoleNeutralRoot(makeLayout("screens.switchingorganization", { props, ...plainModalOptions }), "LOADER");

let lastMoved: string | undefined;

/**
 * Opens a screen in the organization to which the service says that its content belongs, as a link there would. Only
 * once: if the service sent it on from there, it would go back and forth for ever.
 */
export function moveToOrganization(componentId: string, toOrganizationId: number): void {
  if (lastMoved === componentId || getCurrentRootHandlerName() !== "MAIN_TABS") return;
  lastMoved = componentId;
  const screen = findStack(getTree(), componentId)?.screens.find(({ id }) => id === componentId);
  const layout = screen && { component: { ...screen, options: getOptions(componentId) } };
  void switchOrganization({
    toOrganizationId,
    navigation: { tabName: HOME_TAB_ID.TAB_WORK_ORDERS, getScreen: () => layout },
  });
}

export const getOrganizationSwitcherSheet = () => makeLayout("modals.orgswitcher", sheetModalOptions);
