import { use } from "react";
import { getOnboardingDemoModeStopModal } from "#/layouts/onboarding";
import type { DemoModeStopVariant } from "#/layouts/props/onboarding";
import { navigation } from "#/platform/navigation/navigation";
import { useAppearance } from "#/platform/navigation/useAppearance";
import { AuthUserContext } from "#/session/AuthUserContext";

/** For forms: nothing is saved in demo mode, so each appearance asks to end it. */
export function useDemoModeStop(componentId: string, variant: DemoModeStopVariant): void {
  const { organization } = use(AuthUserContext);
  useAppearance(componentId, {
    onAppear() {
      if (organization?.demoMode?.enabled)
        void navigation.showModal(getOnboardingDemoModeStopModal({ variant }));
    },
  });
}
