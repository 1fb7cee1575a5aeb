import type { Database } from "./Database";
import type { MembershipRow, OrganizationRow, UserRow } from "./rows";

export const blankOrganization = (id: number, name: string, at: string): OrganizationRow => ({
  id,
  organizationId: id,
  name,
  img: "",
  labels: {},
  placeholders: {},
  priorityLabels: { NONE: "", LOW: "", MEDIUM: "", HIGH: "" },
  requiredFields: [],
  experimentals: ["partNoCopyRecurring", "workOrderPeriodically", "cancelWorkOrder"],
  settings: {},
  hiddenRequestFields: [],
  currency: "USD",
  dateFormatLocale: "en-US",
  locale: "en",
  timeZone: "UTC",
  industryId: null,
  demoMode: false,
  lastSeqId: 0,
  createdAt: at,
  updatedAt: at,
});

export const blankUser = (id: number, organizationId: number, at: string): UserRow => ({
  id,
  organizationId,
  firstName: "",
  lastName: "",
  email: "",
  phoneNumber: "",
  img: "",
  authType: "NORMAL",
  verifiedEmail: "UNVERIFIED",
  pin: null,
  hourlyRate: null,
  lastVisitedAt: null,
  locale: null,
  dateFormatLocale: null,
  firstDayOfWeek: null,
  visitedModules: [],
  onboardingCompleted: false,
  tutorials: {},
  createdAt: at,
  updatedAt: at,
});

export function addMember(
  db: Database,
  organizationId: number,
  userId: number,
  role: MembershipRow["role"],
  at: string,
): MembershipRow {
  return db.memberships.write({
    id: db.nextId(),
    organizationId,
    userId,
    role,
    doneReadAt: null,
    caughtUpAt: at,
    isActive: true,
    createdAt: at,
    updatedAt: at,
  });
}

/** What an asset or a location has before anybody fills it in. */
export const blankEquipment = {
  description: "",
  thumbnailId: null,
  attachmentIds: [],
  parentId: null,
  teamIds: [],
  vendorIds: [],
  customFieldValues: [],
  quickCreated: false,
  isDemo: false,
};
