/*
 * Hosts the organization sheet in a modal screen of its own and ties the sheet's visibility to the
 * screen's life. The sheet opens once the screen has appeared, and the screen is dismissed once
 * the sheet has closed. Choosing an organization records an event and starts the switch.
 */
import { useState } from "react";
import { OrganizationSwitcherSheet } from "#/auth/organization/OrganizationSwitcherSheet";
import { switchOrganization } from "#/layouts/organization";
import { Analytics } from "#/outside/Analytics";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { useAppearance } from "#/platform/navigation/useAppearance";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { SHEET_ANIMATION_CLOSE_DURATION } from "#/ui/sheets/sheetMeasures";

export function OrganizationSwitcherModal({ componentId }: ComponentProps) {
  const { organization, organizations } = useAuthUserRole();
  // Starts hidden, so that the sheet goes from closed to open on a screen that is already there.
  const [isShown, setShown] = useState(false);
  useAppearance(componentId, { onAppear: () => setShown(true) });

  return (
    <OrganizationSwitcherSheet
      organization={organization}
      organizations={organizations ?? []}
      show={isShown}
      onClose={() => {
        setShown(false);
        // Waits for the closing animation and 50 ms more, or the screen would take the sheet away
        // in mid-movement.
        setTimeout(() => void navigation.dismissModal(componentId), SHEET_ANIMATION_CLOSE_DURATION + 50);
      }}
      onSwitchOrganization={(toOrganizationId) => {
        Analytics.trackEvent("organization.switch", { toOrganizationId });
        void switchOrganization({ toOrganizationId });
      }}
    />
  );
}
