import { getOnboardingDemoModeStopModal } from "#/layouts/onboarding";
import type { DemoModeStopVariant } from "#/layouts/props/onboarding";
import { navigation } from "#/platform/navigation/navigation";
import { useAppearance } from "#/platform/navigation/useAppearance";
import { useAuthUserRole } from "#/session/AuthUserContext";

/** For forms: offers to end the demo mode, since the person is about to enter data of their own. Only administrators can. */
export function useDemoModeStop(componentId: string, variant: DemoModeStopVariant): void {
  const { isAdmin, organization } = useAuthUserRole();
  useAppearance(componentId, {
    onAppear() {
      if (isAdmin && organization?.demoMode?.enabled)
        void navigation.showModal(getOnboardingDemoModeStopModal({ variant }));
    },
  });
}
