/*
 * Builds the screens for inviting people: from contacts, by hand or through a sheet with links.
 * The first two share one submit button and differ in whether it starts enabled.
 */
import { i18n } from "#/i18n/i18n";
import { makeButton } from "#/layouts/buttons";
import { makeLayout } from "#/layouts/makeLayout";
import { searchBarDefaults } from "#/layouts/options";
import type { ScreenProps } from "#/layouts/screens";

/**
 * The id is fixed, so a button made again with another state still stands for the same action.
 */
export const makeInviteButton = (enabled: boolean) =>
  makeButton("SubmitForm", { text: i18n.t("actions.invite"), enabled });

/** Nobody is chosen yet when it opens. */
export const getInviteContacts = (props: ScreenProps["screens.inviteflow.contacts"] = {}) =>
  makeLayout("screens.inviteflow.contacts", {
    props,
    topBar: { ...searchBarDefaults, rightButtons: [makeInviteButton(false)] },
  });

export const getInviteManually = (props: ScreenProps["screens.inviteflow.add"] = {}) =>
  makeLayout("screens.inviteflow.add", { props, topBar: { rightButtons: [makeInviteButton(true)] } });

/**
 * Layout and modal are both transparent, so that the screen beneath stays visible around the
 * sheet.
 */
export const getInviteLinkSheet = () =>
  makeLayout("modals.invitelinks", {
    topBar: { visible: false },
    layout: { backgroundColor: "transparent" },
    modal: { presentation: "transparent" },
  });
