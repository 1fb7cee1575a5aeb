/*
 * Builds the pages, modals and overlays of onboarding and finds the stack for a step that the
 * service names. Looks are put together in layers: a shared top bar, then withButton or withSkip,
 * which add a text button and the status bar, and at last makeLayout. Builders typed as
 * StackLayout can serve as a root or a modal, the others give a single component.
 * getOnboardingRoot looks a step up in onboardingRoots, whose keys also make up the white list, so
 * both change together.
 */
import { i18n } from "#/i18n/i18n";
import { getSignUpNameCredential } from "#/layouts/auth";
import { makeButton, makeDoneButton } from "#/layouts/buttons";
import { makeLayout, makeStackOf } from "#/layouts/makeLayout";
import { baseTopBar, basicModalOptions, contactSupportTopBar, searchBarDefaults } from "#/layouts/options";
import type { ScreenProps } from "#/layouts/screens";
import { logger } from "#/outside/logger";
import { isIOS } from "#/platform/device/device";
import type { BarButton, NavigationOptions, StackLayout, TopBarOptions } from "#/platform/navigation/types";
import { Colors } from "#/theme/Colors";
import { NavigationTheme } from "#/theme/NavigationTheme";

const statusBar = NavigationTheme.defaultStatusBar;

/**
 * The spread is shallow: this backButton replaces the whole one of baseTopBar, not just its
 * colour.
 */
const onboardingTopBar: TopBarOptions = { ...baseTopBar, backButton: { color: Colors.textEmphasis } };

/** For pages that begin below the bar. */
const opaqueTopBar: TopBarOptions = {
  ...onboardingTopBar,
  drawBehind: false,
  ...(isIOS ? { backgroundColor: Colors.white } : {}),
};

/**
 * Replaces the default colour of makeButton with that of the back arrow, so both sides of the bar
 * match.
 */
const makeTextButton = (id: string, text: string): BarButton =>
  makeButton(id, { text, color: Colors.textEmphasis });

/**
 * Gives the status bar along with the top bar, ready to be spread into the argument of makeLayout.
 * The list of right buttons is replaced and not extended, so a bar has just this one.
 */
const withButton = (topBar: TopBarOptions, id: string, text: string): NavigationOptions => ({
  statusBar,
  topBar: { ...topBar, rightButtons: [makeTextButton(id, text)] },
});

/**
 * A function and not a constant, so that the text is translated when a page is built; a constant
 * would keep the language from when the module was loaded.
 */
const withSkip = (topBar: TopBarOptions = opaqueTopBar): NavigationOptions =>
  withButton(topBar, "Skip", i18n.t("actions.skip"));

/**
 * No name is given for the stack, so its id begins with
 * "screens.onboarding.activateprofile.stack".
 */
export const getActivateProfileFlow = (
  props?: ScreenProps["screens.onboarding.activateprofile"],
): StackLayout => makeStackOf(makeLayout("screens.onboarding.activateprofile", { props, ...withSkip() }));

/**
 * Also the first page of the two full flows below, which tell it by onboardingStep which of them
 * it belongs to.
 */
export const getOnboardingProfileImage = (props?: ScreenProps["screens.onboarding.profileimage"]) =>
  makeLayout("screens.onboarding.profileimage", { props, ...withSkip() });

export const getOnboardingAssignWorkOrder = (props?: ScreenProps["screens.onboarding.assignworkorder"]) =>
  makeLayout("screens.onboarding.assignworkorder", { props, ...withSkip() });

/**
 * onboardingStep comes after the props, so the flow's own step wins over one that is handed in.
 * Missing props are fine, since spreading undefined adds nothing.
 */
export const getOnboardingAssignWorkOrderFlow = (
  props?: ScreenProps["screens.onboarding.assignworkorder"],
): StackLayout =>
  makeStackOf(
    getOnboardingAssignWorkOrder({ ...props, onboardingStep: "INVITED_USER_ASSIGN_WORK_ORDER_FLOW" }),
  );

/**
 * Begins with the profile image, where the shorter flow goes straight to assigning the work order.
 */
export const getOnboardingAssignWorkOrderFullFlow = (
  props?: ScreenProps["screens.onboarding.profileimage"],
): StackLayout =>
  makeStackOf(
    getOnboardingProfileImage({ ...props, onboardingStep: "INVITED_USER_ASSIGN_WORK_ORDER_FULL_FLOW" }),
  );

/** The screen reads the stored invitation. */
export const getOnboardingJoinOrganizationFlow = (): StackLayout =>
  makeStackOf(
    makeLayout(
      "screens.onboarding.joinorganization",
      withButton(opaqueTopBar, "Cancel", i18n.t("actions.cancel")),
    ),
  );

export const getOnboardingJoinOrganizationFullFlow = (
  props?: ScreenProps["screens.onboarding.profileimage"],
): StackLayout =>
  makeStackOf(
    getOnboardingProfileImage({ ...props, onboardingStep: "INVITED_USER_JOIN_ORGANIZATION_FULL_FLOW" }),
  );

/**
 * Offers signing out where other pages offer to skip. The table uses it for CREATE_ORGANIZATION,
 * while CREATE_ORGANIZATION_FLOW opens the form at once.
 */
export const getOrganizationChoice = (): StackLayout =>
  makeStackOf(
    makeLayout("auth.organizationchoice", withButton(onboardingTopBar, "LogOut", i18n.t("actions.signOut"))),
  );

export const getCreateOrganization = () =>
  makeLayout("screens.organization.create", { statusBar, topBar: onboardingTopBar });

export const getCreateOrganizationFlow = (): StackLayout => makeStackOf(getCreateOrganization());

/**
 * The same screen as in getCreateOrganizationFlow, but with the bar for contacting support.
 */
export const getOnboardingCreateOrgFlow = (): StackLayout =>
  makeStackOf(makeLayout("screens.organization.create", { statusBar, topBar: contactSupportTopBar() }));

export const getOnboardingOrgImage = () => makeLayout("screens.onboarding.orgimage", withSkip());

export const getCustomizeOrganizationFlow = (): StackLayout => makeStackOf(getOnboardingOrgImage());

export const getOnboardingOrgIndustry = () => makeLayout("screens.onboarding.orgindustry", withSkip());

/**
 * Begins with the industry, where getCustomizeOrganizationFlow begins with the image. Each has a
 * step of its own in the table.
 */
export const getCustomizeOrganizationFlowV2 = (): StackLayout => makeStackOf(getOnboardingOrgIndustry());

export const getOnboardingFeatures = () =>
  makeLayout("screens.onboarding.features", { statusBar, topBar: onboardingTopBar });

export const getOnboardingPickFeatures = () => makeLayout("screens.onboarding.pickfeatures", withSkip());

/**
 * Shows the same word as withSkip under another id, so the two presses can be handled apart. It
 * also builds on the plain bar instead of the opaque one.
 */
const withSkipOnboarding = () => withButton(onboardingTopBar, "SkipOnboarding", i18n.t("actions.skip"));

export const getOnboardingInviteFlow = (): StackLayout =>
  makeStackOf(makeLayout("screens.onboarding.inviteflow", withSkipOnboarding()));

/**
 * The order of the spreads counts: the search defaults win over the onboarding bar, and title and
 * button win over both. The title stands inside topBar because it has a colour; the title option
 * of makeLayout would replace it with a bare text.
 */
export const getOnboardingInviteFlowContacts = () =>
  makeLayout("screens.onboarding.inviteflow.contacts", {
    statusBar,
    topBar: {
      ...onboardingTopBar,
      ...searchBarDefaults,
      title: { text: "Add Team Members", color: Colors.textDefault },
      rightButtons: [makeTextButton("InviteNext", i18n.t("actions.next"))],
    },
  });

export const getOnboardingInviteFlowAdd = () =>
  makeLayout("screens.onboarding.inviteflow.add", withSkipOnboarding());

/**
 * A single component, unlike the other modals here, which are wrapped in a stack and can open
 * further screens.
 */
export const getOnboardingTourModal = (props: ScreenProps["modals.onboardingtour"]) =>
  makeLayout("modals.onboardingtour", { props, topBar: { visible: false } });

/** The person goes on using the tabs below. */
export const getOnboardingTourOverlay = (props: ScreenProps["overlays.onboardingtour"]) =>
  makeLayout("overlays.onboardingtour", { props, overlay: { interceptTouches: false } });

/**
 * Takes the touches itself, the opposite of the tour overlay, so what lies beneath can't be used
 * while it shows.
 */
const fullOverlay: NavigationOptions = {
  statusBar: NavigationTheme.darkStatusBar,
  overlay: { interceptTouches: true },
};

export const getOnboardingOrgSetupOverlay = (props: ScreenProps["overlays.onboarding.orgsetup"]) =>
  makeLayout("overlays.onboarding.orgsetup", { props, ...fullOverlay });

/** For sign-up, where nobody is signed in yet. */
export const getAnonOnboardingSuccessOverlay = (props: ScreenProps["anonoverlays.onboarding.success"]) =>
  makeLayout("anonoverlays.onboarding.success", { props, ...fullOverlay });

/**
 * Has the same options as the anonymous one; only the name and the type of the props differ.
 */
export const getOnboardingSuccessOverlay = (props: ScreenProps["overlays.onboarding.success"]) =>
  makeLayout("overlays.onboarding.success", { props, ...fullOverlay });

/**
 * Passes the plain bar, so the page gets neither drawBehind: false nor the white background of
 * withSkip's default.
 */
export const getOnboardingCreateWorkOrderFlow = (): StackLayout =>
  makeStackOf(makeLayout("screens.onboarding.createworkorderflow", withSkip(onboardingTopBar)));

/**
 * Matches neither shared bar: it is white on iOS like the opaque one, but leaves drawBehind as
 * baseTopBar has it.
 */
export const getOnboardingCreateMultipleWorkOrderFlow = (): StackLayout =>
  makeStackOf(
    makeLayout("screens.onboarding.createmultipleworkorderflow", {
      statusBar,
      topBar: { ...onboardingTopBar, ...(isIOS ? { backgroundColor: Colors.white } : {}) },
    }),
  );

/**
 * hidesTabs is no navigation option. makeLayout takes it out and applies withoutBottomTabs after
 * the other options, so its place in this object doesn't matter.
 */
export const getOnboardingWorkOrderTitle = () =>
  makeLayout("screens.onboarding.workorder.title", { hidesTabs: true, ...withSkip(onboardingTopBar) });

/**
 * Needs the id of a work order and so can be built only once there is one, unlike the title page,
 * which takes nothing.
 */
export const getOnboardingWorkOrderImages = (workOrderId: number) =>
  makeLayout("screens.onboarding.workorder.images", {
    props: { workOrderId },
    ...withSkip(onboardingTopBar),
  });

export const getOnboardingWorkOrderShareLink = (
  props: ScreenProps["screens.onboarding.workorder.sharelink"],
) =>
  makeLayout("screens.onboarding.workorder.sharelink", {
    props,
    statusBar,
    topBar: onboardingTopBar,
    hidesTabs: true,
  });

/**
 * The shared options can be passed as they are, since makeLayout copies them into new objects and
 * leaves the constant unchanged.
 */
export const getOnboardingReopenAppModal = (): StackLayout =>
  makeStackOf(makeLayout("modals.onboardingreopenapp", basicModalOptions));

export const getOnboardingDemoModeStartModal = (): StackLayout =>
  makeStackOf(makeLayout("modals.onboardingdemomodestart", basicModalOptions));

export const getOnboardingDemoModeStopModal = (
  props?: ScreenProps["modals.onboardingdemomodestop"],
): StackLayout => makeStackOf(makeLayout("modals.onboardingdemomodestop", { props, ...basicModalOptions }));

export const getOnboardingDemoModeTutorial = (props: ScreenProps["screens.onboarding.demomodetutorial"]) =>
  makeLayout("screens.onboarding.demomodetutorial", {
    props,
    ...withButton(opaqueTopBar, "EndDemo", i18n.t("onboarding::actions.endDemo")),
  });

/**
 * This modal and the two below for an asset and a location differ only in their name and props.
 */
export const getOnboardingWorkOrderCreatedModal = (
  props: ScreenProps["modals.onboardingworkordercreated"],
): StackLayout =>
  makeStackOf(makeLayout("modals.onboardingworkordercreated", { props, ...basicModalOptions }));

export const getOnboardingAssetCreatedModal = (
  props: ScreenProps["modals.onboardingassetcreated"],
): StackLayout => makeStackOf(makeLayout("modals.onboardingassetcreated", { props, ...basicModalOptions }));

export const getOnboardingLocationCreatedModal = (
  props: ScreenProps["modals.onboardinglocationcreated"],
): StackLayout =>
  makeStackOf(makeLayout("modals.onboardinglocationcreated", { props, ...basicModalOptions }));

/** Invites people in general; `getInviteAssignWorkOrder` finds somebody for one work order. */
export const getOnboardingInviteMembers = () =>
  makeLayout("screens.workorder.inviteassign", {
    title: i18n.t("titles.assignTo"),
    topBar: { noBorder: true, rightButtons: [makeDoneButton("Done")] },
    hidesTabs: true,
  });

/**
 * Stands for the props of all roots, since getOnboardingRoot hands the same object to whichever
 * builder it picks. A builder with props that don't fit fails the satisfies check below.
 */
type OnboardingProps = ScreenProps["screens.onboarding.profileimage"];

/** The steps that the service may name. Those without a root lead into the tabs. */
const onboardingRoots = {
  AUTH: null,
  CREATE_ORGANIZATION: getOrganizationChoice,
  CREATE_ORGANIZATION_FLOW: getCreateOrganizationFlow,
  CREATOR_INVITE_FLOW: getOnboardingInviteFlow,
  // Wrapped here because the builder from the sign-up screens gives a bare screen. It takes no
  // props, so those handed to getOnboardingRoot are dropped for this step.
  CREATOR_EMAIL_SHORT_FLOW: () => makeStackOf(getSignUpNameCredential()),
  CREATOR_EMPTY_STATE: null,
  CREATOR_CREATE_WORK_ORDER_FLOW: getOnboardingCreateWorkOrderFlow,
  CREATOR_CREATE_MULTIPLE_WORK_ORDER_FLOW: getOnboardingCreateMultipleWorkOrderFlow,
  CREATOR_DEMO_MODE_FLOW: null,
  CUSTOMIZE_ORGANIZATION_FLOW: getCustomizeOrganizationFlow,
  CUSTOMIZE_ORGANIZATION_FLOW_V2: getCustomizeOrganizationFlowV2,
  INVITED_USER_ACTIVATE_PROFILE_FLOW: getActivateProfileFlow,
  INVITED_USER_JOIN_ORGANIZATION_FULL_FLOW: getOnboardingJoinOrganizationFullFlow,
  INVITED_USER_JOIN_ORGANIZATION_FLOW: getOnboardingJoinOrganizationFlow,
  INVITED_USER_ASSIGN_WORK_ORDER_FULL_FLOW: getOnboardingAssignWorkOrderFullFlow,
  INVITED_USER_ASSIGN_WORK_ORDER_FLOW: getOnboardingAssignWorkOrderFlow,
} satisfies Record<string, ((props?: OnboardingProps) => StackLayout) | null>;

type Roots = typeof onboardingRoots;
type Step = keyof Roots;
/**
 * Turns each step into its own name, or into never where the table holds null, and joins the
 * results: "AUTH" drops out, "CREATE_ORGANIZATION" stays. It relies on satisfies, which keeps the
 * exact type of each entry; with a plain annotation no step would drop out.
 */
export type StepWithRoot = { [Name in Step]: Roots[Name] extends null ? never : Name }[Step];

/**
 * Own keys only, so "constructor" isn't taken for a step. Null and undefined go first, as hasOwn
 * is typed for keys alone.
 */
const isStep = (step: string | null | undefined): step is Step =>
  step !== null && step !== undefined && Object.hasOwn(onboardingRoots, step);

/** Tells the service which steps this version can open. */
export const getOnboardingMethodsWhiteList = (): string[] => Object.keys(onboardingRoots);

/** Null for steps that lead into the tabs, and for those that this version doesn't know. */
export function getOnboardingRoot(step: StepWithRoot, props?: OnboardingProps): StackLayout;
/**
 * For steps that come as plain text or may be missing; the caller has to check for null.
 */
export function getOnboardingRoot(
  step: string | null | undefined,
  props?: OnboardingProps,
): StackLayout | null;
/**
 * The first overload promises a stack, which holds because StepWithRoot leaves out the null
 * entries. The compiler doesn't check that against this body, so table and type have to stay tied.
 */
export function getOnboardingRoot(
  step: string | null | undefined,
  props?: OnboardingProps,
): StackLayout | null {
  // A step without a root, such as AUTH, skips the call, and the undefined from it becomes null.
  // Nothing is logged then, because the step is known.
  if (isStep(step)) return onboardingRoots[step]?.(props) ?? null;
  // A missing step ends up here as well and is logged like an unknown name.
  logger.error("Unsupported Onboarding Method", { from: "getOnboardingRoot", method: step });
  return null;
}
