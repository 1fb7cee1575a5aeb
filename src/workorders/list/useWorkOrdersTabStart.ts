import { useEffect } from "react";
import { useLocalSettingsState } from "#/data/store/localSettings";
import { useOnboardingState } from "#/data/store/onboarding";
import { setBottomTabBadgeNumber, setSettingsTabBadgeNumber } from "#/layouts/badges";
import { getOnboardingDemoModeStartModal } from "#/layouts/onboarding";
import { popToRootOnBottomTabTap } from "#/layouts/tabNavigation";
import { navigation } from "#/platform/navigation/navigation";
import { checkForGplProcedureUid } from "#/procedures/shared/checkForGplProcedureUid";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useDidMount } from "#/ui/hooks/useDidMount";

/** The person sees the tabs before anything lies over them. */
const DEMO_DELAY = 3000;

/** What begins together with the tabs, since every person but requesters has this one. */
export function useWorkOrdersTabStart(): void {
  const { user } = useAuthUserRole();
  const { shouldShowFeaturesSheet, shouldShowDemoModeStartModal } = useOnboardingState();
  const { settings } = useLocalSettingsState();
  const hasVisitedOverview = !!user?.properties?.hasVisitedModules?.overview;

  useEffect(() => popToRootOnBottomTabTap("TAB_WORK_ORDERS"), []);

  useDidMount(() => {
    void checkForGplProcedureUid();
    if (settings.showMoreTabInviteEmphasis) setSettingsTabBadgeNumber("InviteEmphasis", 1);
  });

  useEffect(() => {
    if (user && !hasVisitedOverview) setBottomTabBadgeNumber("screens.overview", 1);
  }, [user, hasVisitedOverview]);

  useEffect(() => {
    if (shouldShowFeaturesSheet || !shouldShowDemoModeStartModal) return undefined;
    const timer = setTimeout(() => void navigation.showModal(getOnboardingDemoModeStartModal()), DEMO_DELAY);
    return () => clearTimeout(timer);
  }, [shouldShowFeaturesSheet, shouldShowDemoModeStartModal]);
}
