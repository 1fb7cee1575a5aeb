import { useEffect } from "react";
import { useLocalSettingsState } from "#/data/store/localSettings";
import { setBottomTabBadgeNumber, setSettingsTabBadgeNumber } from "#/layouts/badges";
import { popToRootOnBottomTabTap } from "#/layouts/tabNavigation";
import { checkForGplProcedureUid } from "#/procedures/shared/checkForGplProcedureUid";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useDidMount } from "#/ui/hooks/useDidMount";

/** What begins together with the tabs, since every person but requesters has this one. */
export function useWorkOrdersTabStart(): void {
  const { user } = useAuthUserRole();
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
}
