import type {
  IAuthTypes,
  ICustomFieldType,
  IEntityPermissionValue,
  IFirstDayOfWeek,
  IFormRowChoiceColor,
  IFormRowType,
  IIMessageType,
  IInviteLinkType,
  IMeasurementType,
  IOrganizationRole,
  IReadingFrequencyType,
  IRecurrenceType,
  ITeamRole,
  ITriggerCondition,
  ITriggerState,
  IVerificationState,
  IWorkOrderExpenditureType,
  IWorkOrderPriority,
  IWorkOrderStatus,
  IWorkOrderStatusVariant,
  IWorkOrderTimeType,
  IWorkRequestContactType,
  IWorkRequestStatus,
} from "#/data/schema.generated";
import type { BaseRow } from "./Table";

// Instants are ISO 8601 texts in UTC with milliseconds, so that they compare as texts. Money is in cents, durations
// are in seconds. Addresses of pictures may start with "/": the service's own, completed when they are sent.

type Role = `${IOrganizationRole}`;
type Permission = `${IEntityPermissionValue}`;

interface Dated {
  createdAt: string;
  updatedAt: string;
}

interface Archivable extends Dated {
  archivedAt: string | null;
}

export interface FieldValue {
  id: number;
  fieldId: number;
  value: string | null;
}

interface Described extends BaseRow, Archivable {
  description: string;
  creatorId: number | null;
  thumbnailId: number | null;
  attachmentIds: readonly number[];
}

export interface OrganizationRow extends BaseRow, Dated {
  /** Members who have left. */
  formerUserIds?: readonly number[];
  name: string;
  img: string;
  /** Names that differ from the defaults. */
  labels: Readonly<Record<string, string>>;
  placeholders: Readonly<Record<string, string>>;
  priorityLabels: Readonly<Record<`${IWorkOrderPriority}`, string>>;
  requiredFields: readonly string[];
  experimentals: readonly string[];
  /** By the setting's id; absent ones stand at their default. */
  settings: Readonly<Record<string, string>>;
  /** The flags that stand at "HIDE". */
  hiddenModules?: readonly string[];
  hiddenRequestFields: readonly string[];
  currency: string;
  dateFormatLocale: string | null;
  locale: string;
  timeZone: string;
  industryId: number | null;
  demoMode: boolean;
  /** The number of the latest work order. */
  lastSeqId: number;
}

export interface UserRow extends BaseRow, Dated {
  firstName: string;
  lastName: string;
  email: string;
  phoneNumber: string;
  img: string;
  authType: `${IAuthTypes}`;
  verifiedEmail: `${IVerificationState}`;
  pin: string | null;
  hourlyRate: number | null;
  lastVisitedAt: string | null;
  locale: string | null;
  dateFormatLocale: string | null;
  firstDayOfWeek: `${IFirstDayOfWeek}` | null;
  visitedModules: readonly string[];
  onboardingCompleted: boolean;
  /** Steps done, by tutorial. */
  tutorials: Readonly<Record<string, readonly string[]>>;
}

/** What a person is in one organization. */
export interface MembershipRow extends BaseRow, Dated {
  userId: number;
  role: Role;
  /** Absent until an administrator sets it: the role decides. */
  workOrderViewAll?: Permission;
  messaging?: Permission;
  /** Up to when the person has seen the list of done work orders. */
  doneReadAt: string | null;
  /** What last changed before this counts as read. */
  caughtUpAt: string;
  isActive: boolean;
}

export interface TeamRow extends BaseRow, Archivable {
  name: string;
  description: string;
  color: string;
  img: string | null;
  locationIds: readonly number[];
  assetIds: readonly number[];
}

export interface TeamMemberRow extends BaseRow {
  teamId: number;
  userId: number;
  role: `${ITeamRole}`;
}

export interface AttachmentRow extends BaseRow {
  /** Key of the stored file. */
  fileId: string;
  fileName: string;
  mimeType: string;
  originalUrl: string;
  width: number | null;
  height: number | null;
}

export interface LocationRow extends Described {
  name: string;
  address: string;
  parentId: number | null;
  quickCreated: boolean;
  teamIds: readonly number[];
  vendorIds: readonly number[];
  customFieldValues: readonly FieldValue[];
  isDemo: boolean;
}

export interface AssetRow extends Described {
  name: string;
  parentId: number | null;
  locationId: number | null;
  quickCreated: boolean;
  barcode: string | null;
  typeIds: readonly number[];
  teamIds: readonly number[];
  vendorIds: readonly number[];
  customFieldValues: readonly FieldValue[];
  isDemo: boolean;
}

export interface PartRow extends Described {
  name: string;
  area: string;
  unitCost: number | null;
  availableQuantity: number;
  minimumQuantity: number;
  barcode: string | null;
  locationId: number | null;
  assetIds: readonly number[];
  typeIds: readonly number[];
  teamIds: readonly number[];
  vendorIds: readonly number[];
  customFieldValues: readonly FieldValue[];
}

/** An asset type, a part type. */
export interface TypeRow extends BaseRow {
  kind: "ASSET" | "PART";
  label: string;
}

export interface CustomFieldRow extends BaseRow {
  kind: "ASSET" | "LOCATION" | "PART" | "VENDOR" | "WORK_ORDER";
  label: string;
  description: string | null;
  type: `${ICustomFieldType}`;
  options: readonly string[] | null;
}

export interface TagRow extends BaseRow, Archivable {
  label: string;
  description: string;
  creatorId: number | null;
}

export interface VendorRow extends Described {
  name: string;
  color: string;
  customFieldValues: readonly FieldValue[];
}

export interface VendorContactRow extends BaseRow, Archivable {
  vendorId: number;
  name: string;
  role: string;
  color: string;
  email: string;
  phoneNumber: string;
  extension: string;
}

interface ReadingFrequency {
  id: number;
  interval: number;
  type: `${IReadingFrequencyType}`;
}

export interface MeterRow extends Described {
  name: string;
  unit: string;
  measurementType: `${IMeasurementType}`;
  readingFrequency: ReadingFrequency | null;
  assetId: number | null;
  locationId: number | null;
}

export interface MeterReadingRow extends BaseRow, Archivable {
  meterId: number;
  value: number;
  creatorId: number | null;
  attachmentIds: readonly number[];
  readingWorkOrderId: number | null;
  triggeredWorkOrderIds: readonly number[];
}

export interface MeterTriggerRow extends BaseRow, Archivable {
  meterId: number;
  name: string;
  condition: `${ITriggerCondition}`;
  amount: number;
  nextTriggerValue: number | null;
  state: `${ITriggerState}`;
  numerator: number;
  denominator: number;
  period: number | null;
  workOrderTemplateId: number;
}

export interface UsedPart {
  id: number;
  partId: number;
  quantityUsed: number;
  unitCost: number | null;
  noCopyOnRecurring: boolean;
  /** How many left the stock when the work was done. */
  taken?: number;
}

export interface WorkOrderTemplateRow extends BaseRow, Dated {
  title: string;
  description: string;
  priority: `${IWorkOrderPriority}`;
  /** JSON text of a procedure that belongs to this template alone. */
  procedure: string | null;
  procedureTemplateId: number | null;
  assetId: number | null;
  locationId: number | null;
  assigneeIds: readonly number[];
  teamIds: readonly number[];
  tagIds: readonly number[];
  vendorIds: readonly number[];
  attachmentIds: readonly number[];
  partsUsed: readonly { partId: number; quantityUsed: number }[];
}

export interface FormChoice {
  label: string;
  color: `${IFormRowChoiceColor}` | null;
}

/** A heading or field of a procedure template. */
export interface FormField {
  id: number;
  type: `${IFormRowType}`;
  label: string;
  isDateAndTime: boolean;
  choices: readonly FormChoice[];
  attachmentId: number | null;
  meterId: number | null;
}

export interface FormTemplateRow extends BaseRow, Archivable {
  title: string;
  description: string;
  creatorId: number | null;
  rows: readonly FormField[];
  /** Key of the public library's procedure that it was imported from. */
  libraryUid: string | null;
}

/** A field on a work order, with what was filled in. */
export interface FilledField extends FormField {
  formTemplateRowId: number | null;
  value: string | null;
  notes: string;
  valueAttachmentIds: readonly number[];
  filledAt: string | null;
  fillerId: number | null;
}

export interface WorkOrderFormRow extends BaseRow, Dated {
  workOrderId: number;
  formTemplateId: number | null;
  title: string;
  description: string;
  lastFilledAt: string | null;
  rows: readonly FilledField[];
}

export interface Recurrence {
  id: number;
  type: `${IRecurrenceType}`;
  interval: number;
  precision: readonly number[];
}

export interface WorkOrderRow extends Described {
  seqId: number;
  title: string;
  status: `${IWorkOrderStatus}`;
  statusVariant: `${IWorkOrderStatusVariant}` | null;
  priority: `${IWorkOrderPriority}`;
  dueDate: { date: string; isFullDay: boolean } | null;
  startDate: string | null;
  recurrence: Recurrence | null;
  locationId: number | null;
  assetId: number | null;
  assigneeIds: readonly number[];
  teamIds: readonly number[];
  tagIds: readonly number[];
  vendorIds: readonly number[];
  parts: readonly UsedPart[];
  customFieldValues: readonly FieldValue[];
  requesterId: number | null;
  completerId: number | null;
  requestedAt: string | null;
  completedAt: string | null;
  formId: number | null;
  /** It can't be done while a field of the procedure is unfilled. */
  mustFillProcedure: boolean;
  lastMessageSentAt: string | null;
  /** The first work order of the repeat chain. */
  chainId: number | null;
  correctiveActionForId: number | null;
  triggerId: number | null;
  readingId: number | null;
  isDemo: boolean;
}

interface Tracked extends BaseRow, Archivable {
  workOrderId: number;
  userId: number | null;
  description: string;
}

export interface WorkOrderTimeRow extends Tracked {
  type: `${IWorkOrderTimeType}`;
  duration: number;
  hourlyRate: number | null;
  startTime: string | null;
}

export interface ExpenditureRow extends Tracked {
  type: `${IWorkOrderExpenditureType}`;
  cost: number;
  attachmentIds: readonly number[];
}

export interface WorkRequestRow extends Described {
  title: string;
  priority: `${IWorkOrderPriority}`;
  requestStatus: `${IWorkRequestStatus}`;
  locationId: number | null;
  assetId: number | null;
  contactInfo: readonly { type: `${IWorkRequestContactType}`; value: string }[];
  workOrderId: number | null;
  reviewerId: number | null;
  reviewNote: string;
}

export interface ConversationRow extends BaseRow, Dated {
  type: "DM" | "GROUP" | "TEAM";
  name: string;
  img: string;
  teamId: number | null;
  /** The conversation that holds everybody of the organization. */
  isAllTeam: boolean;
  lastMessageAt: string | null;
  participantIds: readonly number[];
}

/** What a message says beside its text; each kind of message reads its own fields. */
export interface MessageExtra {
  userIds?: readonly number[];
  teamIds?: readonly number[];
  tagIds?: readonly number[];
  vendorIds?: readonly number[];
  attachmentIds?: readonly number[];
  reason?: string;
  count?: number;
  unitCost?: number | null;
  workOrderId?: number;
  old?: string | number | null;
  new?: string | number | null;
  oldFullDay?: boolean;
  newFullDay?: boolean;
  variant?: `${IWorkOrderStatusVariant}` | null;
  oldRecurrence?: Recurrence | null;
  newRecurrence?: Recurrence | null;
  emails?: readonly string[];
  format?: string;
  parts?: readonly { partId: number; oldQuantity: number; newQuantity: number }[];
  oldTitle?: string | null;
  newTitle?: string | null;
  fieldCount?: number;
  failures?: readonly { label: string; value: string | null; reason: "STANDARD_TEST_FAILURE" | null }[];
}

export type MessageParentType = "CONVERSATION" | "PART" | "WORK_ORDER";

export interface MessageRow extends BaseRow {
  type: `${IIMessageType}`;
  parentType: MessageParentType;
  parentId: number;
  authorId: number | null;
  text: string;
  createdAt: string;
  deletedAt: string | null;
  clientId: string | null;
  attachmentId: number | null;
  extra: MessageExtra;
}

export interface SavedFilterRow extends BaseRow {
  /** Null for a filter of the whole organization. */
  userId: number | null;
  label: string;
  filters: string;
  archivedAt: string | null;
}

export interface InviteLinkRow extends BaseRow {
  type: `${IInviteLinkType}`;
  token: string;
  /** Names the shared work order to somebody without an account. */
  snapshotUuid: string;
  role: Role;
  expiresAt: string | null;
  archivedAt: string | null;
  creatorId: number;
  workOrderId: number | null;
}

/** Up to when somebody has read something. */
export interface ReadMarkerRow extends BaseRow {
  userId: number;
  entity: "CONVERSATION" | "WORK_ORDER" | "WORK_ORDER_COMMENTS" | "WORK_REQUEST";
  entityId: number;
  readAt: string;
}
