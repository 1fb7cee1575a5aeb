import type { InviteLinkData } from "#/data/storage/appValues";
import { getOnboardingAssignWorkOrder } from "#/layouts/onboarding";
import { switchOrganization } from "#/layouts/organization";
import { HOME_TAB_ID } from "#/layouts/tabs";

/** Takes a member into the organization of a shared work order, and asks there whether they take it. */
export function openSharedWorkOrder(toOrganizationId: number, inviteLinkData: InviteLinkData): Promise<void> {
  const getScreen = () => getOnboardingAssignWorkOrder({ inviteLinkData });
  return switchOrganization({
    toOrganizationId,
    navigation: { tabName: HOME_TAB_ID.TAB_WORK_ORDERS, getScreen },
  });
}
