import { anonymous, overlay, screen, type Screens } from "#/app/screens/kinds";

export const onboarding = {
  "screens.onboarding.activateprofile": screen(),
  "screens.onboarding.profileimage": screen(),
  "screens.onboarding.assignworkorder": screen(),
  "screens.onboarding.orgimage": screen(),
  "screens.onboarding.orgindustry": screen(),
  "screens.onboarding.features": screen(),
  "screens.onboarding.pickfeatures": screen(),
  "screens.onboarding.inviteflow": screen(),
  "screens.onboarding.inviteflow.add": screen(),
  "screens.onboarding.inviteflow.contacts": screen(),
  "screens.onboarding.createworkorderflow": screen(),
  "screens.onboarding.createmultipleworkorderflow": screen(),
  "screens.onboarding.workorder.title": screen(),
  "screens.onboarding.workorder.images": screen(),
  "screens.onboarding.workorder.sharelink": screen(),
  "screens.onboarding.joinorganization": screen(),
  "screens.onboarding.demomodetutorial": screen(
    async () =>
      (await import("#/onboarding/demo/OnboardingDemoModeTutorialScreen")).OnboardingDemoModeTutorialScreen,
  ),
  "screens.workorder.inviteassign": screen(),
  "screens.learnmore": screen(
    async () => (await import("#/onboarding/tutorials/LearnMoreContainer")).LearnMoreContainer,
  ),
  "modals.gotodesktop": screen(),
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
  "modals.onboardingreopenapp": screen(),
  "modals.onboardingworkordercreated": screen(),
  "modals.onboardingassetcreated": screen(),
  "modals.onboardinglocationcreated": screen(),
  "overlays.onboardingtour": overlay(
    async () => (await import("#/onboarding/tutorials/tour/OnboardingTourOverlay")).OnboardingTourOverlay,
  ),
  "overlays.onboarding.orgsetup": overlay(),
  "overlays.onboarding.success": overlay(
    async () => (await import("#/onboarding/shared/OnboardingSuccessOverlay")).OnboardingSuccessOverlay,
  ),
  "auth.organizationchoice": anonymous(),
  "screens.organization.create": anonymous(),
  "anonoverlays.onboarding.success": anonymous(
    async () => (await import("#/onboarding/shared/OnboardingSuccessOverlay")).OnboardingSuccessOverlay,
  ),
} satisfies Partial<Screens>;
