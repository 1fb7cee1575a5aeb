import { use, useEffect, useEffectEvent } from "react";
import { type InviteLinkData, removeInviteLinkData } from "#/data/storage/appValues";
import { getOnboardingRoot } from "#/layouts/onboarding";
import { setOnboardingRoot } from "#/layouts/roots";
import { openTabs } from "#/onboarding/flow/openNextRoot";
import { openSharedWorkOrder } from "#/onboarding/invited/openSharedWorkOrder";
import type { ComponentProps } from "#/platform/navigation/types";
import { AuthUserContext } from "#/session/AuthUserContext";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";
import { CenteredLoader } from "#/ui/query/CenteredLoader";

interface Props extends ComponentProps {
  /** Not the one in which the person works now. */
  organizationId: number;
  link: InviteLinkData;
}

/** Leads into the organization of a shared work order; whoever doesn't belong to it is asked first. */
export function WayToSharedWorkOrder({ componentId, organizationId, link }: Props) {
  const authUser = use(AuthUserContext);
  const { organizations } = authUser;

  const go = useEffectEvent(() =>
    organizations?.some(({ id }) => id === organizationId)
      ? openSharedWorkOrder(organizationId, link)
      : setOnboardingRoot(getOnboardingRoot("INVITED_USER_JOIN_ORGANIZATION_FLOW")),
  );
  // Right after a sign-in they are still being loaded.
  const areOrganizationsKnown = !!organizations;
  useEffect(() => {
    if (areOrganizationsKnown) void go();
  }, [areOrganizationsKnown]);

  const skip = () => removeInviteLinkData().then(() => openTabs(authUser));
  useNavigationButtonPress(() => void skip(), componentId, "Skip");

  return <CenteredLoader />;
}
