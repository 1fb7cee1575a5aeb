import { i18n } from "#/i18n/i18n";
import { makeDoneButton, makeFormEditButton } from "#/layouts/buttons";
import { makeLayout } from "#/layouts/makeLayout";
import { searchBarDefaults } from "#/layouts/options";
import type { ScreenProps } from "#/layouts/screens";

export const getAssigneePicker = (props: ScreenProps["screens.assigneepicker"]) =>
  makeLayout("screens.assigneepicker", {
    props,
    title: props.label ?? i18n.t("titles.assignTo"),
    topBar: {
      ...searchBarDefaults,
      backButton: { title: props.backButton },
      rightButtons: [makeDoneButton("SubmitAssigneePick")],
    },
    hidesTabs: true,
  });

export const getProfileView = (userId: number) =>
  makeLayout("screens.profile.view", { props: { userId }, idSuffix: userId, topBar: { noBorder: true } });

export const getProfileEdit = (userId: number, backTitle?: string) =>
  makeLayout("screens.profile.edit", {
    props: { userId },
    idSuffix: userId,
    topBar: {
      backButton: { title: backTitle },
      rightButtons: [makeFormEditButton("SubmitProfileUpdate")],
    },
  });

export const getProfileSettings = (userId: number) =>
  makeLayout("screens.profile.settings", { props: { userId }, title: i18n.t("titles.myAccount") });

export const getProfileActivityHistory = (props: ScreenProps["screens.profile.activity.history"]) =>
  makeLayout("screens.profile.activity.history", {
    props,
    title: i18n.t("titles.mostRecentActivity"),
    topBar: { noBorder: true },
  });
