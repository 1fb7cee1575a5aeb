import { getLabels } from "#/i18n/entityLabels";
import { i18n } from "#/i18n/i18n";
import { makeFormEditButton } from "#/layouts/buttons";
import { makeLayout } from "#/layouts/makeLayout";
import { plainModalOptions, searchBarDefaults, sheetModalOptions } from "#/layouts/options";
import { ShowcasedSettings } from "#/layouts/props/settings";
import type { ScreenProps } from "#/layouts/screens";
import type { ComponentLayout } from "#/platform/navigation/types";

export const getActivityStream = (userId?: number, historyMode?: boolean): ComponentLayout =>
  makeLayout("screens.activitystream", {
    props: { userId, historyMode },
    title: i18n.t("titles.mostRecentActivity"),
    topBar: { noBorder: true },
  });

export const getOrganizationTeamsPeople = (): ComponentLayout =>
  makeLayout("screens.organization.teamspeople", {
    title: i18n.t("titles.teamsUsers", getLabels()),
    topBar: searchBarDefaults,
  });

export const getEditOrganization = (): ComponentLayout =>
  makeLayout("screens.organization.edit", {
    title: i18n.t("titles.editProfile"),
    topBar: { rightButtons: [makeFormEditButton("SubmitForm")] },
  });

export const getOrganizationSettings = (): ComponentLayout =>
  makeLayout("screens.organization.settings", { title: i18n.t("titles.organizationSettings") });

export const getOrganizationSettingsGeneral = (): ComponentLayout =>
  makeLayout("screens.organization.settings.general", {
    props: { showcasedSettings: ShowcasedSettings.GENERAL },
    title: i18n.t("titles.generalSettings"),
  });

export const getOrganizationSettingsAdvanced = (): ComponentLayout =>
  makeLayout("screens.organization.settings.advanced", {
    props: { showcasedSettings: ShowcasedSettings.ADVANCED },
    title: i18n.t("titles.advancedFeatures"),
  });

/** A root of its own: nothing of the old organization may stay in sight. */
export const getSwitchingOrganization = (
  props: ScreenProps["screens.switchingorganization"],
): ComponentLayout => makeLayout("screens.switchingorganization", { props, ...plainModalOptions });

export const getOrganizationSwitcherSheet = (): ComponentLayout =>
  makeLayout("modals.orgswitcher", sheetModalOptions);
