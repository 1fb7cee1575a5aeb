import type { Resolvers } from "../graphql/resolvers";
import { enforceViewRights } from "../graphql/viewRights";
import { activityResolvers } from "./activity";
import { calendarResolvers } from "./calendar";
import { conversationResolvers } from "./conversations";
import { deviceResolvers } from "./devices";
import { equipmentResolvers } from "./equipment";
import { exportResolvers } from "./exports";
import { inviteLinkResolvers } from "./inviteLinks";
import { messageThreadResolvers } from "./messageThreads";
import { meterResolvers } from "./meters";
import { onboardingResolvers } from "./onboarding";
import { organizationResolvers } from "./organization";
import { organizationChangeResolvers } from "./organizationChanges";
import { partResolvers } from "./parts";
import { peopleResolvers } from "./people";
import { procedureResolvers } from "./procedures";
import { requestResolvers } from "./requests";
import { savedFilterResolvers } from "./savedFilters";
import { signedInResolvers } from "./signedIn";
import { subscriptionResolvers } from "./subscriptions";
import { syncResolvers } from "./sync";
import { systemMessageResolvers } from "./systemMessages";
import { tagResolvers } from "./tags";
import { teamResolvers } from "./teams";
import { timeAndCostChangeResolvers } from "./timeAndCostChanges";
import { timeAndCostResolvers } from "./timeAndCosts";
import { typeAndFieldResolvers } from "./typesAndFields";
import { unreadResolvers } from "./unread";
import { userMessageResolvers } from "./userMessages";
import { vendorResolvers } from "./vendors";
import { workOrderChangeResolvers } from "./workOrderChanges";
import { workOrderFormResolvers } from "./workOrderForms";
import { workOrderResolvers } from "./workOrders";

const areas: Resolvers[] = [
  activityResolvers,
  calendarResolvers,
  conversationResolvers,
  deviceResolvers,
  equipmentResolvers,
  exportResolvers,
  inviteLinkResolvers,
  messageThreadResolvers,
  meterResolvers,
  onboardingResolvers,
  organizationResolvers,
  organizationChangeResolvers,
  partResolvers,
  peopleResolvers,
  procedureResolvers,
  requestResolvers,
  savedFilterResolvers,
  signedInResolvers,
  subscriptionResolvers,
  syncResolvers,
  systemMessageResolvers,
  tagResolvers,
  teamResolvers,
  timeAndCostChangeResolvers,
  timeAndCostResolvers,
  typeAndFieldResolvers,
  unreadResolvers,
  userMessageResolvers,
  vendorResolvers,
  workOrderChangeResolvers,
  workOrderFormResolvers,
  workOrderResolvers,
];

function merge(): Resolvers {
  const all: Resolvers = {};
  for (const area of areas) {
    for (const [type, fields] of Object.entries(area)) {
      const known = (all[type] ??= {});
      for (const [name, resolve] of Object.entries(fields)) {
        if (known[name]) throw new Error(`Two areas resolve ${type}.${name}.`);
        known[name] = resolve;
      }
    }
  }
  return all;
}

export const resolvers = enforceViewRights(merge());
