import { useEffect } from "react";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { useLocalSettingsState } from "#/data/store/localSettings";
import { setBottomTabBadgeNumber, setSettingsTabBadgeNumber } from "#/layouts/badges";
import { popToRootOnBottomTabTap } from "#/layouts/tabNavigation";
import { checkForGplProcedureUid } from "#/procedures/shared/checkForGplProcedureUid";
import { useShouldShowField } from "#/requests/shared/useShouldShowField";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useDidMount } from "#/ui/hooks/useDidMount";
import { EntityFormsQueryDocument } from "#/workorders/list/EntityFormsQuery.generated";
import { useOrganizationWorkOrderCustomFieldsQuery } from "#/workorders/shared/form/useOrganizationWorkOrderCustomFieldsQuery";

/** What has to start together with the tabs. It does so here, as everybody except requesters has this tab. */
export function useWorkOrdersTabStart(): void {
  const { user } = useAuthUserRole();
  const { settings } = useLocalSettingsState();
  const hasVisitedOverview = !!user?.properties?.hasVisitedModules?.overview;

  // The forms need the answers when they open: later, their fields would move under the finger.
  useOrganizationWorkOrderCustomFieldsQuery();
  useZLQuery(EntityFormsQueryDocument, { fetchPolicy: "cache-first" }, { canWait: true });
  useShouldShowField();

  useEffect(() => popToRootOnBottomTabTap("TAB_WORK_ORDERS"), []);

  useDidMount(() => {
    void checkForGplProcedureUid();
    // It may still be on from the person who was signed in before.
    setSettingsTabBadgeNumber("InviteEmphasis", settings.showMoreTabInviteEmphasis ? 1 : 0);
  });

  useEffect(() => {
    if (user && !hasVisitedOverview) setBottomTabBadgeNumber("screens.overview", 1);
  }, [user, hasVisitedOverview]);
}
