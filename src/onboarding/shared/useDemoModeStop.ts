import { use } from "react";
import { getOnboardingDemoModeStopModal } from "#/layouts/onboarding";
import type { DemoModeStopVariant } from "#/layouts/props/onboarding";
import { navigation } from "#/platform/navigation/navigation";
import { useAppearance } from "#/platform/navigation/useAppearance";
import { AuthUserContext } from "#/session/AuthUserContext";

/** For forms: who begins to enter something of their own may be done with the sample content. */
export function useDemoModeStop(componentId: string, variant: DemoModeStopVariant): void {
  const { organization } = use(AuthUserContext);
  useAppearance(componentId, {
    onAppear() {
      if (organization?.demoMode?.enabled)
        void navigation.showModal(getOnboardingDemoModeStopModal({ variant }));
    },
  });
}
