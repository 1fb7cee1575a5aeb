/*
 * Builds the layouts for listing, creating, editing, viewing and rejecting work requests. The
 * functions that open one request pass its id both as a prop and as idSuffix. The details layout
 * leaves out its options button just for an optionCount of exactly 1, so a caller that doesn't
 * know the count yet, and omits it, still gets the button.
 */
import { getLabels } from "#/i18n/entityLabels";
import { i18n } from "#/i18n/i18n";
import {
  makeButton,
  makeFormCreateButton,
  makeFormEditButton,
  makeMoreOptionsButton,
} from "#/layouts/buttons";
import { makeLayout } from "#/layouts/makeLayout";
import { cancelBackButton, searchBarDefaults } from "#/layouts/options";
import { isIOS } from "#/platform/device/device";
import { Colors } from "#/theme/Colors";
import { NavigationTheme } from "#/theme/NavigationTheme";

/**
 * Needs no props. The shared search bar options serve as the whole top bar, without buttons of its
 * own.
 */
export const getWorkRequestList = () =>
  makeLayout("screens.workrequests", { title: getLabels().requests, topBar: searchBarDefaults });

/**
 * The submit button's id is the same as in the edit layout, so a rename has to be made in both.
 */
export const getCreateWorkRequest = () =>
  makeLayout("screens.workrequest.create", {
    title: i18n.t("work-requests::newRequest", getLabels()),
    topBar: { backButton: cancelBackButton(), rightButtons: [makeFormCreateButton("SubmitWorkRequestForm")] },
  });

/**
 * Gives neither a title nor hidesTabs, in contrast to the details layout.
 */
export const getEditWorkRequest = (workRequestId: number) =>
  makeLayout("screens.workrequest.edit", {
    props: { workRequestId },
    idSuffix: workRequestId,
    topBar: { rightButtons: [makeFormEditButton("SubmitWorkRequestForm")] },
  });

/** The options always end with "cancel": where that is the only one, there is nothing to open. */
export const getWorkRequestDetails = (workRequestId: number, optionCount?: number) =>
  makeLayout("screens.workrequest.details", {
    props: { workRequestId },
    idSuffix: workRequestId,
    title: i18n.t("titles.details"),
    topBar: {
      noBorder: true,
      rightButtons:
        optionCount === 1
          ? []
          : [makeMoreOptionsButton("WorkRequestMoreButton", isIOS ? Colors.red : undefined)],
    },
    hidesTabs: true,
  });

/**
 * The caller supplies the button's text already translated. The button is red on iOS, and
 * elsewhere takes the theme's usual bar button colour.
 */
export const getWorkRequestReject = (workRequestId: number, buttonText: string) =>
  makeLayout("screens.workrequest.reject", {
    props: { workRequestId },
    idSuffix: workRequestId,
    topBar: {
      rightButtons: [
        makeButton("RejectWorkRequest", {
          text: buttonText,
          color: isIOS ? Colors.red : NavigationTheme.topBarButton,
        }),
      ],
    },
    hidesTabs: true,
  });
