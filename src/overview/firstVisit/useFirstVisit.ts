import { useState } from "react";
import { setBottomTabBadgeNumber } from "#/layouts/badges";
import { useOnAppear } from "#/overview/page/useOnAppear";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useEditUserPropertiesMutation } from "#/settings/shared/useEditUserPropertiesMutation";

/** Introduces the overview at the first visit, and records the visit. If that fails, the next counts as the first. */
export function useFirstVisit(componentId: string) {
  const { user } = useAuthUserRole();
  const editUserProperties = useEditUserPropertiesMutation();
  const [showCarousel, setShowCarousel] = useState(false);

  function visit() {
    if (!user || user.properties?.hasVisitedModules?.overview) return;
    setShowCarousel(true);
    const input = { userId: user.id, properties: { hasVisitedModules: ["overview"] } };
    editUserProperties({ variables: { input } })
      .catch(() => {})
      .finally(() => setBottomTabBadgeNumber("screens.overview", ""));
  }
  useOnAppear(componentId, visit, user !== null);

  return { showCarousel, onCloseCarousel: () => setShowCarousel(false) };
}
