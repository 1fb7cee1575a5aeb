import type { IPaginationInput } from "#/data/schema.generated";
import type { Context } from "../Context";
import type {
  AttachmentRow,
  WorkOrderFormRow,
  FilledField,
  OrganizationRow,
  UsedPart,
  WorkOrderRow,
} from "../data/rows";
import { fields, type Resolvers } from "../graphql/resolvers";
import { type WorkOrderListArgs, filterWorkOrders, listWorkOrders } from "../lists/listWorkOrders";
import { page } from "../lists/page";
import { listAttachments } from "../rules/attachments";
import { isThere } from "../rules/isThere";
import { isWorkOrderUnread, lastReadAt } from "../rules/reading";
import { tokenized } from "../rules/text";
import { workOrderRights } from "../rules/workOrderRights";
import { threadOf } from "./messageThreads";
import { findWorkOrder, isInvolved, isListed, teamIdsOf, visibleWorkOrders } from "../rules/workOrders";
import { customValues } from "./typesAndFields";
import { workOrderLinks } from "./workOrderLinks";

const DEFAULT_PAGE = { limit: 50 };

type Rights = ReturnType<typeof workOrderRights>;

const right =
  (name: Exclude<keyof Rights, "canCreateTime">) =>
  (row: WorkOrderRow, _: unknown, context: Context): boolean =>
    workOrderRights(context, row)[name];

/** The repeat chain of a work order, oldest first. */
const chainOf = ({ db }: Context, { chainId }: WorkOrderRow): WorkOrderRow[] =>
  chainId === null
    ? []
    : db.workOrdersOfChain
        .get(chainId)
        .filter(isThere)
        .toSorted((a, b) => a.seqId - b.seqId);

const neighbour = (offset: number) => (row: WorkOrderRow, _: unknown, context: Context) => {
  const chain = chainOf(context, row);
  const place = chain.findIndex(({ id }) => id === row.id);
  return place === -1 ? null : chain[place + offset];
};

export const workOrderResolvers: Resolvers = {
  Query: fields<unknown>({
    workOrder: (_, { id }: { id?: number | null }, context) => findWorkOrder(context, id),
    workOrders: (_, { ids }: { ids: number[] }, { db, userId }) =>
      db.workOrders.many(ids).filter((row) => visibleWorkOrders(db, userId, row.organizationId)(row)),
  }),

  Organization: fields<OrganizationRow>({
    workOrders: ({ id }, args: WorkOrderListArgs & { pagination?: IPaginationInput }, context) => {
      const now = context.now();
      const rows = listWorkOrders(context, id, args).filter((row) => isListed(row, now));
      return page(rows, args.pagination ?? DEFAULT_PAGE);
    },
    workOrderCount({ id }, args: WorkOrderListArgs, context) {
      const now = context.now();
      return filterWorkOrders(context, id, args).filter((row) => isListed(row, now)).length;
    },
  }),

  WorkOrder: fields<WorkOrderRow>({
    ...workOrderLinks,
    creator: ({ creatorId }, _, { db }) => db.users.get(creatorId),
    requester: ({ requesterId }, _, { db }) => db.users.get(requesterId),
    completer: ({ completerId }, _, { db }) => db.users.get(completerId),
    statusUser: ({ status, completerId, requesterId, creatorId }, _, { db }) =>
      db.users.get(status === "DONE" ? completerId : (requesterId ?? creatorId)),
    thumbnail: ({ thumbnailId }, _, { db }) => db.attachments.get(thumbnailId),
    attachments: listAttachments,
    description: ({ description }, _, context) => tokenized(description, context),
    comments: (row, _, context) => threadOf(context, "WORK_ORDER", row),
    form: ({ formId }, _, { db }) => db.forms.get(formId),
    parts: ({ parts }) => parts,
    customFieldValues: customValues("workOrderFieldId"),
    isUnreadForMe: (row, _, { db, userId }) =>
      isInvolved(row, userId, teamIdsOf(db, userId, row.organizationId)) &&
      isWorkOrderUnread(db, userId, row),
    lastReadAt: (row, _, { db, userId }) => lastReadAt(db, userId, "WORK_ORDER", row) || null,
    hasInviteLink: ({ id, organizationId }, _, { db }) =>
      db.inviteLinks.of(organizationId).some((link) => link.workOrderId === id && !link.archivedAt),
    mustFillAllFieldsInProcedure: ({ mustFillProcedure }) => mustFillProcedure,
    next: neighbour(1),
    previous: neighbour(-1),
    last: (row, _, context) => {
      const last = chainOf(context, row).at(-1);
      return last?.id === row.id ? null : last;
    },
    triggeredBy: ({ readingId, triggerId }, _, { db }) =>
      triggerId === null
        ? null
        : {
            id: triggerId,
            meterReading: db.meterReadings.get(readingId),
            meterTrigger: db.meterTriggers.get(triggerId),
          },
    canArchive: right("canArchive"),
    canCancel: right("canCancel"),
    canChangeParts: right("canChangeParts"),
    canChangeStatus: right("canChangeStatus"),
    canDownload: right("canDownload"),
    canEdit: right("canEdit"),
    canEditProcedure: right("canEditProcedure"),
    canEmail: right("canEmail"),
    canFillProcedure: right("canFillProcedure"),
    canSeeComments: right("canSeeComments"),
    canWriteComments: right("canWriteComments"),
    canCreateTime: (row, { forUserId }: { forUserId?: number | null }, context) =>
      workOrderRights(context, row).canCreateTime(forUserId),
  }),

  WorkOrderPart: fields<UsedPart>({ part: ({ partId }, _, { db }) => db.parts.get(partId) }),

  WorkOrderForm: fields<WorkOrderFormRow>({
    description: ({ description }, _, context) => tokenized(description, context),
  }),

  WorkOrderFormRow: fields<FilledField>({
    attachment: ({ attachmentId }, _, { db }) => db.attachments.get(attachmentId),
    meter: ({ meterId }, _, { db }) => db.meters.get(meterId),
    filler: ({ fillerId }, _, { db }) => db.users.get(fillerId),
    notes: ({ notes }, _, context) => tokenized(notes, context),
    valueAttachments: ({ valueAttachmentIds }, _, { db }) => db.attachments.many(valueAttachmentIds),
    canPickFiles: () => true,
  }),

  ImageAttachment: fields<AttachmentRow>({
    originalUrl: ({ originalUrl }, _, context) => context.url(originalUrl),
    resizableUrl: ({ fileId }, _, context) => context.url(`/images/${fileId}`),
  }),

  FileAttachment: fields<AttachmentRow>({
    originalUrl: ({ originalUrl }, _, context) => context.url(originalUrl),
  }),
};
