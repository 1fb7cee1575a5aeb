import type { MembershipRow } from "../data/rows";

const everything = {
  assets: { create: true, edit: true, view: true },
  assetTypes: { create: true, edit: true, view: true },
  inviteLinks: { create: true },
  locations: { create: true, edit: true, view: true },
  messaging: { create: true, view: true },
  meters: { create: true, createReading: true, createTrigger: true, view: true },
  parts: { create: true, edit: true, view: true },
  partTypes: { create: true, edit: true, view: true },
  procedureTemplates: { create: true, edit: true, view: true },
  tags: { create: true, edit: true, view: true },
  teams: { create: true, list: "ALLOW" },
  users: { invite: true, list: "ALLOW" },
  vendors: { create: true, edit: true, view: true },
  workOrderExpenditures: { create: "ALLOW", viewCost: "ALLOW" },
  workOrders: { create: true, selectRequester: true, limitedVisibility: false },
  workOrderTimes: { create: "ALLOW", editRate: "ALLOW", viewCost: "ALLOW" },
  workRequests: { approve: true, archive: true, create: true },
  workstationMode: { toggle: true, view: true },
  organization: { exportData: true, reportingView: true },
};

export type Rights = typeof everything;

const member: Rights = {
  ...everything,
  inviteLinks: { create: false },
  meters: { create: true, createReading: true, createTrigger: false, view: true },
  parts: { create: false, edit: true, view: true },
  partTypes: { create: false, edit: false, view: true },
  tags: { create: false, edit: false, view: true },
  teams: { create: false, list: "ALLOW" },
  users: { invite: false, list: "ALLOW" },
  workOrderExpenditures: { create: "ALLOW_ME", viewCost: "ALLOW_ME" },
  workOrders: { create: true, selectRequester: false, limitedVisibility: false },
  workOrderTimes: { create: "ALLOW_ME", editRate: "DENY", viewCost: "ALLOW_ME" },
  workRequests: { approve: false, archive: false, create: true },
  workstationMode: { toggle: false, view: true },
  organization: { exportData: false, reportingView: false },
};

const viewOnly = { create: false, edit: false, view: true };
const nothing = { create: false, edit: false, view: false };

const requester: Rights = {
  assets: viewOnly,
  assetTypes: nothing,
  inviteLinks: { create: false },
  locations: viewOnly,
  messaging: { create: true, view: true },
  meters: { create: false, createReading: false, createTrigger: false, view: false },
  parts: nothing,
  partTypes: nothing,
  procedureTemplates: nothing,
  tags: nothing,
  teams: { create: false, list: "DENY" },
  users: { invite: false, list: "ALLOW" },
  vendors: nothing,
  workOrderExpenditures: { create: "DENY", viewCost: "DENY" },
  workOrders: { create: false, selectRequester: false, limitedVisibility: true },
  workOrderTimes: { create: "DENY", editRate: "DENY", viewCost: "DENY" },
  workRequests: { approve: false, archive: false, create: true },
  workstationMode: { toggle: false, view: false },
  organization: { exportData: false, reportingView: false },
};

const byRole = { ADMIN: everything, MEMBER: member, REQUESTER: requester };

/** What a person may do in an organization; somebody from outside may do nothing that needs more than a requester. */
export function rightsOf(membership: MembershipRow | undefined): Rights {
  const rights = membership ? byRole[membership.role] : requester;
  if (membership?.messaging !== "DENY") return rights;
  return { ...rights, messaging: { create: false, view: false } };
}

/** ALLOW_ME covers what belongs to the person. */
export const isAllowed = (permission: string, isMine = false): boolean =>
  permission === "ALLOW" || (permission === "ALLOW_ME" && isMine);
