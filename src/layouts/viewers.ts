/*
 * Builds the layouts of viewers, scanners and other modals, along with the learn-more screen. Most
 * spread a shared set of modal options and then add their own status bar or background. That order
 * matters: what comes after the spread replaces the shared value under the same key, and what
 * comes before it could be replaced.
 */
import type { IVerifyUserEmailCampaign } from "#/data/schema.generated";
import { makeLayout, makeStackOf } from "#/layouts/makeLayout";
import { baseTopBar, basicModalOptions, plainModalOptions, sheetModalOptions } from "#/layouts/options";
import type { ScreenProps } from "#/layouts/screens";
import type { StackLayout } from "#/platform/navigation/types";
import { Colors } from "#/theme/Colors";
import { NavigationTheme } from "#/theme/NavigationTheme";

/**
 * Read once when the module loads, so the layouts built later all share these same objects.
 */
const { lightStatusBar, darkStatusBar } = NavigationTheme;
const defaultBackground = { backgroundColor: Colors.backgroundDefault };

/**
 * One address or a list is passed on as given, so the screen has to accept both. The index counts
 * from 0, and without one the viewer starts at the first image.
 */
export const getImageViewer = (imageUrls: string | string[], startIndex = 0) =>
  makeLayout("modals.imageviewer", {
    props: { imageUrls, startIndex },
    ...plainModalOptions,
    statusBar: lightStatusBar,
    layout: { backgroundColor: Colors.black },
  });

/**
 * Sets no status bar of its own, so it has whatever the shared modal options hold.
 */
export const getImageAnnotator = (props: ScreenProps["modals.imageannotator"]) =>
  makeLayout("modals.imageannotator", { props, ...plainModalOptions, layout: defaultBackground });

/**
 * Hides the status bar altogether, where the other modals here at most change its style.
 */
export const getSignatureBlock = (props: ScreenProps["modals.signatureblock"]) =>
  makeLayout("modals.signatureblock", {
    props,
    ...plainModalOptions,
    statusBar: { visible: false },
    layout: defaultBackground,
  });

export const getBarcodeScanner = (props: ScreenProps["modals.barcodescanner"]) =>
  makeLayout("modals.barcodescanner", { props, ...plainModalOptions, statusBar: lightStatusBar });

export const getBarcodeSearch = (props: ScreenProps["modals.barcodesearch"]) =>
  makeLayout("modals.barcodesearch", { props, ...plainModalOptions, statusBar: lightStatusBar });

export const getBarcodeViewer = (props: ScreenProps["modals.barcodeviewer"]) =>
  makeLayout("modals.barcodeviewer", {
    props,
    ...plainModalOptions,
    statusBar: darkStatusBar,
    layout: defaultBackground,
  });

export const getTutorialModal = (props: ScreenProps["modals.tutorial"]) =>
  makeLayout("modals.tutorial", { props, ...plainModalOptions, statusBar: lightStatusBar });

/**
 * Both colours come after the base top bar. The back button is replaced as a whole object, so
 * other back button settings from the base do not carry over.
 */
export const getLearnMore = (props: ScreenProps["screens.learnmore"]) =>
  makeLayout("screens.learnmore", {
    props,
    topBar: {
      ...baseTopBar,
      backgroundColor: Colors.textInverted,
      backButton: { color: Colors.textEmphasis },
    },
  });

export const getOverviewStatusSheet = (props: ScreenProps["modals.overviewstatus"]) =>
  makeLayout("modals.overviewstatus", { props, ...sheetModalOptions });

/** Offers to send the person a link to the web application. */
export const goToDesktop = (campaign: IVerifyUserEmailCampaign, email?: string | null): StackLayout =>
  makeStackOf(makeLayout("modals.gotodesktop", { props: { campaign, email }, ...basicModalOptions }));
