import { useEffect } from "react";
import { appActions } from "#/data/appActions";
import { onConnectionBack } from "#/data/graphql/late/onConnectionBack";
import { callSoon } from "#/platform/device/callSoon";
import { loadCode } from "#/platform/runtime/loadCode";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useIsOfflineAllowed } from "#/session/useOfflineSettingsState";

/** In milliseconds. The first screen comes first. */
const DELAY = 1500;

/** What offline work needs when a person's tabs have opened. */
export function useOfflineWorkStart(): void {
  const isOfflineAllowed = useIsOfflineAllowed();
  const { user, organization } = useAuthUserRole();
  const organizationId = organization?.id;
  const userId = user?.id;

  useEffect(() => {
    if (!organizationId || !userId) return undefined;
    let isShown = true;
    async function resume(): Promise<void> {
      const { resumeOfflineWork } = await loadCode(() => import("#/offline/resumeOfflineWork"));
      if (isShown) await resumeOfflineWork();
    }
    let cancel = callSoon(resume, DELAY);
    const stopListening = onConnectionBack(() => {
      cancel();
      cancel = callSoon(resume, DELAY);
    });
    return () => {
      isShown = false;
      cancel();
      stopListening();
    };
  }, [organizationId, userId]);

  useEffect(() => {
    if (!isOfflineAllowed) return undefined;
    const timer = setTimeout(() => void loadCode(appActions.loadOfflineScreens), DELAY);
    return () => clearTimeout(timer);
  }, [isOfflineAllowed]);
}
