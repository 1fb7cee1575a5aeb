import { anonymous, overlay, screen, type Screens } from "#/app/screens/kinds";

export const onboarding = {
  "screens.onboarding.activateprofile": screen(
    async () => (await import("#/onboarding/invited/ActivateProfileContainer")).ActivateProfileContainer,
  ),
  "screens.onboarding.profileimage": screen(
    async () => (await import("#/onboarding/invited/ProfileImageContainer")).ProfileImageContainer,
  ),
  "screens.onboarding.assignworkorder": screen(
    async () => (await import("#/onboarding/invited/AssignWorkOrderContainer")).AssignWorkOrderContainer,
  ),
  "screens.onboarding.orgimage": screen(
    async () => (await import("#/onboarding/organization/customize/OrgImageContainer")).OrgImageContainer,
  ),
  "screens.onboarding.orgindustry": screen(
    async () =>
      (await import("#/onboarding/organization/customize/OrgIndustryContainer")).OrgIndustryContainer,
  ),
  "screens.onboarding.features": screen(
    async () =>
      (await import("#/onboarding/organization/customize/OnboardingFeaturesContainer"))
        .OnboardingFeaturesContainer,
  ),
  "screens.onboarding.pickfeatures": screen(
    async () =>
      (await import("#/onboarding/organization/customize/PickFeaturesContainer")).PickFeaturesContainer,
  ),
  "screens.onboarding.inviteflow": screen(
    async () => (await import("#/onboarding/creator/invite/InviteFlowContainer")).InviteFlowContainer,
  ),
  "screens.onboarding.inviteflow.add": screen(
    async () => (await import("#/onboarding/creator/invite/InviteFlowAddContainer")).InviteFlowAddContainer,
  ),
  "screens.onboarding.inviteflow.contacts": screen(
    async () =>
      (await import("#/onboarding/creator/invite/InviteFlowContactsContainer")).InviteFlowContactsContainer,
  ),
  "screens.onboarding.createworkorderflow": screen(
    async () =>
      (await import("#/onboarding/creator/first/CreateWorkOrderFlowContainer")).CreateWorkOrderFlowContainer,
  ),
  "screens.onboarding.createmultipleworkorderflow": screen(
    async () =>
      (await import("#/onboarding/creator/multiple/CreateMultipleWorkOrderFlowContainer"))
        .CreateMultipleWorkOrderFlowContainer,
  ),
  "screens.onboarding.workorder.title": screen(
    async () => (await import("#/onboarding/creator/first/WorkOrderTitleContainer")).WorkOrderTitleContainer,
  ),
  "screens.onboarding.workorder.images": screen(
    async () =>
      (await import("#/onboarding/creator/first/WorkOrderImagesContainer")).WorkOrderImagesContainer,
  ),
  "screens.onboarding.workorder.sharelink": screen(
    async () =>
      (await import("#/onboarding/creator/first/WorkOrderShareLinkContainer")).WorkOrderShareLinkContainer,
  ),
  "screens.onboarding.joinorganization": screen(
    async () => (await import("#/onboarding/invited/JoinOrganizationContainer")).JoinOrganizationContainer,
  ),
  "screens.onboarding.demomodetutorial": screen(
    async () =>
      (await import("#/onboarding/demo/OnboardingDemoModeTutorialScreen")).OnboardingDemoModeTutorialScreen,
  ),
  "screens.workorder.inviteassign": screen(
    async () =>
      (await import("#/onboarding/creator/invite/WorkOrderInviteAssignContainer"))
        .WorkOrderInviteAssignContainer,
  ),
  "screens.learnmore": screen(
    async () => (await import("#/onboarding/tutorials/LearnMoreContainer")).LearnMoreContainer,
  ),
  "modals.gotodesktop": screen(
    async () => (await import("#/onboarding/prompts/GoToDesktopContainer")).GoToDesktopContainer,
  ),
  "modals.tutorial": screen(async () => (await import("#/onboarding/tutorials/TutorialModal")).TutorialModal),
  "modals.onboardingtour": screen(
    async () => (await import("#/onboarding/tutorials/tour/OnboardingTourModal")).OnboardingTourModal,
  ),
  "modals.onboardingdemomodestart": screen(
    async () =>
      (await import("#/onboarding/demo/OnboardingDemoModeStartModalContainer"))
        .OnboardingDemoModeStartModalContainer,
  ),
  "modals.onboardingdemomodestop": screen(
    async () =>
      (await import("#/onboarding/demo/OnboardingDemoModeStopModalContainer"))
        .OnboardingDemoModeStopModalContainer,
  ),
  "modals.onboardingreopenapp": screen(
    async () =>
      (await import("#/onboarding/tutorials/reopen/OnboardingReopenAppModalContainer"))
        .OnboardingReopenAppModalContainer,
  ),
  "modals.onboardingworkordercreated": screen(
    async () => (await import("#/onboarding/tutorials/success/WorkOrderSuccessModal")).WorkOrderSuccessModal,
  ),
  "modals.onboardingassetcreated": screen(
    async () => (await import("#/onboarding/tutorials/success/AssetSuccessModal")).AssetSuccessModal,
  ),
  "modals.onboardinglocationcreated": screen(
    async () => (await import("#/onboarding/tutorials/success/LocationSuccessModal")).LocationSuccessModal,
  ),
  "overlays.onboardingtour": overlay(
    async () => (await import("#/onboarding/tutorials/tour/OnboardingTourOverlay")).OnboardingTourOverlay,
  ),
  "overlays.onboarding.orgsetup": overlay(
    async () =>
      (await import("#/onboarding/organization/customize/OnboardingOrgSetupOverlay"))
        .OnboardingOrgSetupOverlay,
  ),
  "overlays.onboarding.success": overlay(
    async () => (await import("#/onboarding/shared/OnboardingSuccessOverlay")).OnboardingSuccessOverlay,
  ),
  "auth.organizationchoice": anonymous(
    async () =>
      (await import("#/onboarding/organization/create/OrganizationChoiceContainer"))
        .OrganizationChoiceContainer,
  ),
  "screens.organization.create": anonymous(
    async () => (await import("#/onboarding/organization/create/OrgCreateContainer")).OrgCreateContainer,
  ),
  "anonoverlays.onboarding.success": anonymous(
    async () => (await import("#/onboarding/shared/OnboardingSuccessOverlay")).OnboardingSuccessOverlay,
  ),
} satisfies Partial<Screens>;
