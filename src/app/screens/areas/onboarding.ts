/*
 * Ties the onboarding steps, modals and overlays to functions that import their code, under three
 * kinds. Modals go through `screen` just like full screens, overlays go through `overlay`, and
 * what can appear before anybody is signed in goes through `anonymous`. Entries are gathered by
 * the folder of their code and not by their prefix, so `screens.workorder.inviteassign` and
 * `screens.organization.create` stand here too.
 */
import { anonymous, overlay, screen, type Screens } from "#/app/screens/kinds";

/**
 * `OnboardingSuccessOverlay` has two names because the wrappers differ:
 * `overlays.onboarding.success` gets the globals of an overlay, `anonoverlays.onboarding.success`
 * those for when nobody is signed in. Both load the same module, so the component can count only
 * on what both wrappers provide. `overlay` also sets `vanishes`, which `anonymous` doesn't, so the
 * two don't ask for the same treatment of an error while drawing. The tour is the opposite case:
 * `modals.onboardingtour` and `overlays.onboardingtour` look like one thing under two kinds but
 * load separate modules. `modals.gotodesktop` is preloaded for offline mode by its name.
 */
export const onboarding = {
  "screens.onboarding.activateprofile": screen(() => import("#/onboarding/invited/ActivateProfileContainer")),
  "screens.onboarding.profileimage": screen(() => import("#/onboarding/invited/ProfileImageContainer")),
  "screens.onboarding.assignworkorder": screen(() => import("#/onboarding/invited/AssignWorkOrderContainer")),
  "screens.onboarding.orgimage": screen(
    () => import("#/onboarding/organization/customize/OrgImageContainer"),
  ),
  "screens.onboarding.orgindustry": screen(
    () => import("#/onboarding/organization/customize/OrgIndustryContainer"),
  ),
  "screens.onboarding.features": screen(
    () => import("#/onboarding/organization/customize/OnboardingFeaturesContainer"),
  ),
  "screens.onboarding.pickfeatures": screen(
    () => import("#/onboarding/organization/customize/PickFeaturesContainer"),
  ),
  "screens.onboarding.inviteflow": screen(() => import("#/onboarding/creator/invite/InviteFlowContainer")),
  "screens.onboarding.inviteflow.add": screen(
    () => import("#/onboarding/creator/invite/InviteFlowAddContainer"),
  ),
  "screens.onboarding.inviteflow.contacts": screen(
    () => import("#/onboarding/creator/invite/InviteFlowContactsContainer"),
  ),
  "screens.onboarding.createworkorderflow": screen(
    () => import("#/onboarding/creator/first/CreateWorkOrderFlowContainer"),
  ),
  "screens.onboarding.createmultipleworkorderflow": screen(
    () => import("#/onboarding/creator/multiple/CreateMultipleWorkOrderFlowContainer"),
  ),
  "screens.onboarding.workorder.title": screen(
    () => import("#/onboarding/creator/first/WorkOrderTitleContainer"),
  ),
  "screens.onboarding.workorder.images": screen(
    () => import("#/onboarding/creator/first/WorkOrderImagesContainer"),
  ),
  "screens.onboarding.workorder.sharelink": screen(
    () => import("#/onboarding/creator/first/WorkOrderShareLinkContainer"),
  ),
  "screens.onboarding.joinorganization": screen(
    () => import("#/onboarding/invited/JoinOrganizationContainer"),
  ),
  "screens.onboarding.demomodetutorial": screen(
    () => import("#/onboarding/demo/OnboardingDemoModeTutorialScreen"),
  ),
  "screens.workorder.inviteassign": screen(
    () => import("#/onboarding/creator/invite/WorkOrderInviteAssignContainer"),
  ),
  "screens.learnmore": screen(() => import("#/onboarding/tutorials/LearnMoreContainer")),
  "modals.gotodesktop": screen(() => import("#/onboarding/prompts/GoToDesktopContainer")),
  "modals.tutorial": screen(() => import("#/onboarding/tutorials/TutorialModal")),
  "modals.onboardingtour": screen(() => import("#/onboarding/tutorials/tour/OnboardingTourModal")),
  "modals.onboardingdemomodestart": screen(
    () => import("#/onboarding/demo/OnboardingDemoModeStartModalContainer"),
  ),
  "modals.onboardingdemomodestop": screen(
    () => import("#/onboarding/demo/OnboardingDemoModeStopModalContainer"),
  ),
  "modals.onboardingreopenapp": screen(
    () => import("#/onboarding/tutorials/reopen/OnboardingReopenAppModalContainer"),
  ),
  "modals.onboardingworkordercreated": screen(
    () => import("#/onboarding/tutorials/success/WorkOrderSuccessModal"),
  ),
  "modals.onboardingassetcreated": screen(() => import("#/onboarding/tutorials/success/AssetSuccessModal")),
  "modals.onboardinglocationcreated": screen(
    () => import("#/onboarding/tutorials/success/LocationSuccessModal"),
  ),
  "overlays.onboardingtour": overlay(() => import("#/onboarding/tutorials/tour/OnboardingTourOverlay")),
  "overlays.onboarding.orgsetup": overlay(
    () => import("#/onboarding/organization/customize/OnboardingOrgSetupOverlay"),
  ),
  "overlays.onboarding.success": overlay(() => import("#/onboarding/shared/OnboardingSuccessOverlay")),
  "auth.organizationchoice": anonymous(
    () => import("#/onboarding/organization/create/OrganizationChoiceContainer"),
  ),
  "screens.organization.create": anonymous(
    () => import("#/onboarding/organization/create/OrgCreateContainer"),
  ),
  "anonoverlays.onboarding.success": anonymous(() => import("#/onboarding/shared/OnboardingSuccessOverlay")),
} satisfies Partial<Screens>;
