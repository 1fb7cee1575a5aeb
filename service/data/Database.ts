import { Table } from "./Table";
import type * as rows from "./rows";

/** Everything that the service knows, in memory. Ids are unique over all kinds of rows. */
export class Database {
  #lastId = 0;

  readonly organizations = new Table<rows.OrganizationRow>("Organization");
  readonly users = new Table<rows.UserRow>("User");
  readonly memberships = new Table<rows.MembershipRow>("Membership");
  readonly teams = new Table<rows.TeamRow>("Team");
  readonly teamMembers = new Table<rows.TeamMemberRow>("TeamUser");
  readonly attachments = new Table<rows.AttachmentRow>("Attachment");
  readonly locations = new Table<rows.LocationRow>("Location");
  readonly assets = new Table<rows.AssetRow>("Asset");
  readonly parts = new Table<rows.PartRow>("Part");
  readonly types = new Table<rows.TypeRow>("Type");
  readonly customFields = new Table<rows.CustomFieldRow>("CustomField");
  readonly tags = new Table<rows.TagRow>("Tag");
  readonly vendors = new Table<rows.VendorRow>("Vendor");
  readonly vendorContacts = new Table<rows.VendorContactRow>("VendorContact");
  readonly meters = new Table<rows.MeterRow>("Meter");
  readonly meterReadings = new Table<rows.MeterReadingRow>("MeterReading");
  readonly meterTriggers = new Table<rows.MeterTriggerRow>("MeterTrigger");
  readonly workOrderTemplates = new Table<rows.WorkOrderTemplateRow>("WorkOrderTemplate");
  readonly formTemplates = new Table<rows.FormTemplateRow>("FormTemplate");
  readonly forms = new Table<rows.WorkOrderFormRow>("WorkOrderForm");
  readonly workOrders = new Table<rows.WorkOrderRow>("WorkOrder");
  readonly times = new Table<rows.WorkOrderTimeRow>("WorkOrderTime");
  readonly expenditures = new Table<rows.ExpenditureRow>("WorkOrderExpenditure");
  readonly workRequests = new Table<rows.WorkRequestRow>("WorkRequest");
  readonly conversations = new Table<rows.ConversationRow>("Conversation");
  readonly messages = new Table<rows.MessageRow>("Message");
  readonly savedFilters = new Table<rows.SavedFilterRow>("SavedWorkOrderFilters");
  readonly inviteLinks = new Table<rows.InviteLinkRow>("InviteLink");
  readonly readMarkers = new Table<rows.ReadMarkerRow>("ReadMarker");

  readonly membershipsOfUser = this.memberships.index((row) => [row.userId]);
  readonly usersByCredential = this.users.index((row) =>
    [row.email.toLowerCase(), row.phoneNumber].filter(Boolean),
  );
  readonly membersOfTeam = this.teamMembers.index((row) => [row.teamId]);
  readonly teamsOfUser = this.teamMembers.index((row) => [row.userId]);
  readonly locationsOfParent = this.locations.index((row) => one(row.parentId));
  readonly assetsOfParent = this.assets.index((row) => one(row.parentId));
  readonly assetsOfLocation = this.assets.index((row) => one(row.locationId));
  readonly assetsOfVendor = this.assets.index((row) => row.vendorIds);
  readonly locationsOfVendor = this.locations.index((row) => row.vendorIds);
  readonly partsOfLocation = this.parts.index((row) => one(row.locationId));
  readonly partsOfAsset = this.parts.index((row) => row.assetIds);
  readonly partsOfVendor = this.parts.index((row) => row.vendorIds);
  readonly contactsOfVendor = this.vendorContacts.index((row) => [row.vendorId]);
  readonly metersOfAsset = this.meters.index((row) => one(row.assetId));
  readonly metersOfLocation = this.meters.index((row) => one(row.locationId));
  readonly readingsOfMeter = this.meterReadings.index((row) => [row.meterId]);
  readonly triggersOfMeter = this.meterTriggers.index((row) => [row.meterId]);
  readonly formsByField = this.forms.index((row) => row.rows.map((field) => field.id));
  readonly workOrdersOfAsset = this.workOrders.index((row) => one(row.assetId));
  readonly workOrdersOfLocation = this.workOrders.index((row) => one(row.locationId));
  readonly workOrdersOfTag = this.workOrders.index((row) => row.tagIds);
  readonly workOrdersOfVendor = this.workOrders.index((row) => row.vendorIds);
  readonly workOrdersOfUser = this.workOrders.index((row) => row.assigneeIds);
  readonly workOrdersOfChain = this.workOrders.index((row) => one(row.chainId));
  readonly timesOfWorkOrder = this.times.index((row) => [row.workOrderId]);
  readonly expendituresOfWorkOrder = this.expenditures.index((row) => [row.workOrderId]);
  readonly conversationsOfUser = this.conversations.index((row) => row.participantIds);
  readonly messagesOfParent = this.messages.index((row) => [row.parentId]);
  readonly inviteLinksByToken = this.inviteLinks.index((row) => [row.token]);
  readonly readMarkersByKey = this.readMarkers.index((row) => [
    readMarkerKey(row.userId, row.entity, row.entityId),
  ]);

  readonly tables = [
    this.organizations,
    this.users,
    this.memberships,
    this.teams,
    this.teamMembers,
    this.attachments,
    this.locations,
    this.assets,
    this.parts,
    this.types,
    this.customFields,
    this.tags,
    this.vendors,
    this.vendorContacts,
    this.meters,
    this.meterReadings,
    this.meterTriggers,
    this.workOrderTemplates,
    this.formTemplates,
    this.forms,
    this.workOrders,
    this.times,
    this.expenditures,
    this.workRequests,
    this.conversations,
    this.messages,
    this.savedFilters,
    this.inviteLinks,
    this.readMarkers,
  ];

  nextId(): number {
    return ++this.#lastId;
  }
}

const one = (id: number | null) => (id === null ? [] : [id]);

export const readMarkerKey = (userId: number, entity: string, entityId: number) =>
  `${userId}:${entity}:${entityId}`;
