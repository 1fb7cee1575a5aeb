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
    // The person before may have left it on.
    setSettingsTabBadgeNumber("InviteEmphasis", settings.showMoreTabInviteEmphasis ? 1 : 0);
  });

  useEffect(() => {
    if (user && !hasVisitedOverview) setBottomTabBadgeNumber("screens.overview", 1);
  }, [user, hasVisitedOverview]);
}
