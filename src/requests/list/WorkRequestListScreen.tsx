import { useEffect } from "react";
import { searchBarDefaults } from "#/layouts/options";
import { popToRootOnBottomTabTap } from "#/layouts/tabNavigation";
import { FreezeWithSettings } from "#/ui/navigation/FreezeWithSettings";
import { useOfflineWorkStart } from "#/offline/shared/useOfflineWorkStart";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { checkForGplProcedureUid } from "#/procedures/shared/checkForGplProcedureUid";
import { WorkRequestListContainer } from "#/requests/list/WorkRequestListContainer";
import { UserUnreadsProvider } from "#/session/UserUnreadsProvider";
import { useDidMount } from "#/ui/hooks/useDidMount";

/** The first tab of requesters; everybody else opens it on a stack. */
export function WorkRequestListScreen({ componentId }: ComponentProps) {
  useEffect(() => popToRootOnBottomTabTap("TAB_WORK_ORDERS"), []);
  // They may have done work before they became a requester.
  useOfflineWorkStart();
  useDidMount(() => {
    navigation.mergeOptions(componentId, { topBar: searchBarDefaults });
    void checkForGplProcedureUid();
  });

  return (
    <UserUnreadsProvider getPendingRequestCount={false} getUnreadRequestCount>
      <FreezeWithSettings componentId={componentId}>
        <WorkRequestListContainer componentId={componentId} />
      </FreezeWithSettings>
    </UserUnreadsProvider>
  );
}
