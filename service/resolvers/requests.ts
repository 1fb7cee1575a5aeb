/*
 * Lists, creates, edits, archives and rejects work requests. Reading goes through visibleRequest,
 * which drops what the person may not see. The mutations on an existing request open to everybody
 * at first, because the answer depends on the row: each fetches it with ownRequest, then asks
 * mayEdit or mayArchive, and only then writes. The canEdit and canArchive fields use the same two
 * rules, so what a client is told agrees with what the mutations check.
 */
import type {
  IMutationArchiveWorkRequestArgs,
  IMutationCreateWorkRequestArgs,
  IMutationEditWorkRequestArgs,
  IMutationRejectWorkRequestArgs,
  IPaginationInput,
  IWorkRequestInput,
  IWorkRequestQueryFilters,
} from "#/data/schema.generated";
import type { Context } from "../Context";
import { filesOf, listAttachments } from "../rules/attachments";
import type { OrganizationRow, WorkRequestRow } from "../data/rows";
import { NOT_ALLOWED, everybody, mutation, refuse } from "../graphql/mutation";
import { fields, type Resolvers } from "../graphql/resolvers";
import { archived, created, freeText, given, own, ownId, title } from "../rules/input";
import { isOneOf } from "../lists/isOneOf";
import { page } from "../lists/page";
import { newestFirst } from "../lists/sort";
import { isThere } from "../rules/isThere";
import { isRequestUnread, lastReadAt } from "../rules/reading";
import { tokenized } from "../rules/text";
import { visibleRequest } from "../rules/workRequests";

interface RequestListArgs {
  statuses?: readonly string[] | null;
  filters?: IWorkRequestQueryFilters | null;
  pagination?: IPaginationInput | null;
  limit?: number | null;
}

/**
 * Used only when the caller sends no pagination at all; a pagination object replaces it as a
 * whole, even if it lacks a limit.
 */
const DEFAULT_PAGE = { limit: 40 };
/**
 * The result has one entry for each of these names. With only "asset" in hiddenRequestFields,
 * asset is HIDDEN and the other six are SHOWN.
 */
const FORM_FIELDS = ["images", "description", "priority", "location", "asset", "files", "contactInfo"];

function listRequests(context: Context, organizationId: number, { statuses, filters }: RequestListArgs) {
  // Statuses can arrive in two places, and a row must satisfy both lists. PENDING and APPROVED in
  // one with APPROVED in the other leaves the approved requests. A null or absent list is dropped,
  // and with neither given, every on the empty array is true, so all statuses pass.
  const wanted = [statuses, filters?.statuses].filter((list) => list != null);
  const found = context.db.workRequests
    .of(organizationId)
    .filter(
      (row) =>
        isThere(row) &&
        visibleRequest(context, row) &&
        wanted.every((list) => isOneOf(list, row.requestStatus)),
    );
  // Ordered by updatedAt, which editing and rejecting set anew, so a request just edited moves
  // ahead of a newer one left alone.
  return newestFirst(found, ({ updatedAt }) => updatedAt);
}

/**
 * An archived request doesn't count as pending whatever its status, so it can be neither edited
 * nor rejected while archived.
 */
const isPending = ({ requestStatus, archivedAt }: WorkRequestRow) =>
  requestStatus === "PENDING" && archivedAt === null;

/** Until it is decided, the person who asked and those who decide may change it. */
const mayEdit = ({ userId, rights }: Context, row: WorkRequestRow) =>
  isPending(row) && (row.creatorId === userId || rights.workRequests.approve);

/**
 * Without the archive right, creators may archive their own pending or rejected requests, but not
 * approved ones. archivedAt isn't looked at, so the same rule governs restoring.
 */
const mayArchive = ({ userId, rights }: Context, row: WorkRequestRow) =>
  rights.workRequests.archive || (row.creatorId === userId && row.requestStatus !== "APPROVED");

/**
 * Seeing a request is a condition for changing it, so the mutations start here before asking their
 * narrower question.
 */
function ownRequest(context: Context, id: number | null | undefined): WorkRequestRow {
  const row = own(context, context.db.workRequests, id);
  if (!visibleRequest(context, row)) refuse(NOT_ALLOWED);
  return row;
}

/**
 * Shared by creating and editing, so both treat a field alike. A null priority is stored as
 * "NONE", the value a new request starts with.
 */
const requestPatch = (context: Context, input: IWorkRequestInput): Partial<WorkRequestRow> => ({
  ...given("title", input.title, (value) => title(value, "title")),
  ...given("description", input.description, (value) => freeText(value)),
  ...given("priority", input.priority, (value) => value ?? "NONE"),
  ...given("locationId", input.locationId, ownId(context, context.db.locations, "locationId")),
  ...given("assetId", input.assetId, ownId(context, context.db.assets, "assetId")),
  ...filesOf(context, input),
});

export const requestResolvers: Resolvers = {
  Query: fields<unknown>({
    // A request the person may not see gives null, just like one that isn't found, whereas
    // ownRequest refuses with an error.
    workRequest: (_, { id }: { id: number }, context) => {
      const row = context.find(context.db.workRequests, id);
      return row && visibleRequest(context, row) ? row : null;
    },
  }),

  Organization: fields<OrganizationRow>({
    workRequests: ({ id }, args: RequestListArgs, context) =>
      page(listRequests(context, id, args), args.pagination ?? DEFAULT_PAGE),
    // Counts the same rows that workRequests lists, ignoring pagination. With 57 matches, a limit
    // of 50 gives 50 and no limit gives 57; a limit of 0 stays 0, because only null or undefined
    // fall back.
    workRequestCount: ({ id }, args: RequestListArgs, context) =>
      Math.min(listRequests(context, id, args).length, args.limit ?? Number.MAX_SAFE_INTEGER),
    workRequestFormFields: ({ hiddenRequestFields }) =>
      Object.fromEntries(
        FORM_FIELDS.map((name) => [name, hiddenRequestFields.includes(name) ? "HIDDEN" : "SHOWN"]),
      ),
  }),

  WorkRequest: fields<WorkRequestRow>({
    description: ({ description }, _, context) => tokenized(description, context),
    reviewNote: ({ reviewNote }, _, context) => tokenized(reviewNote, context),
    location: ({ locationId }, _, { db }) => db.locations.get(locationId),
    asset: ({ assetId }, _, { db }) => db.assets.get(assetId),
    creator: ({ creatorId }, _, { db }) => db.users.get(creatorId),
    reviewer: ({ reviewerId }, _, { db }) => db.users.get(reviewerId),
    workOrder: ({ workOrderId }, _, { db }) => db.workOrders.get(workOrderId),
    thumbnail: ({ thumbnailId }, _, { db }) => db.attachments.get(thumbnailId),
    attachments: listAttachments,
    deletedAt: ({ archivedAt }) => archivedAt,
    // For anyone who is neither the creator nor able to approve, this is false without looking at
    // read markers.
    unreadForMe: (row, _, { db, userId, rights }) =>
      (rights.workRequests.approve || row.creatorId === userId) && isRequestUnread(db, userId, row),
    lastReadAt: (row, _, { db, userId }) => lastReadAt(db, userId, "WORK_REQUEST", row) || null,
    canEdit: (row, _, context) => mayEdit(context, row),
    canArchive: (row, _, context) => mayArchive(context, row),
  }),

  Mutation: fields<unknown>({
    createWorkRequest: mutation(
      ({ workRequests }) => workRequests.create,
      ({ input }: IMutationCreateWorkRequestArgs, context) => {
        const { db } = context;
        const name = title(input.workRequest?.title, "title");
        // The defaults make the row complete and the patch, spread last, overrides those for which
        // the input has a value. Moved above them, the defaults would wipe the input.
        const workRequest = db.workRequests.write({
          ...created(context),
          title: name,
          description: "",
          thumbnailId: null,
          attachmentIds: [],
          priority: "NONE",
          requestStatus: "PENDING",
          locationId: null,
          assetId: null,
          contactInfo: [],
          workOrderId: null,
          reviewerId: null,
          reviewNote: "",
          ...requestPatch(context, input.workRequest ?? {}),
        });
        return { workRequest };
      },
    ),
    editWorkRequest: mutation(everybody, ({ input }: IMutationEditWorkRequestArgs, context) => {
      const before = ownRequest(context, input.workRequestId);
      if (!mayEdit(context, before)) refuse(NOT_ALLOWED);
      const patch = requestPatch(context, input.workRequest ?? {});
      return { workRequest: context.db.workRequests.update(before, { ...patch, updatedAt: context.now() }) };
    }),
    archiveWorkRequest: mutation(
      everybody,
      ({ workRequestId, archive }: IMutationArchiveWorkRequestArgs, context) => {
        const before = ownRequest(context, workRequestId);
        if (!mayArchive(context, before)) refuse(NOT_ALLOWED);
        return { workRequest: context.db.workRequests.update(before, archived(context, archive)) };
      },
    ),
    rejectWorkRequest: mutation(everybody, ({ input }: IMutationRejectWorkRequestArgs, context) => {
      const before = ownRequest(context, input.workRequestId);
      // Must precede mayEdit, which is also false for a decided request and would answer with the
      // general refusal instead of this reason.
      if (!isPending(before)) refuse("Somebody has decided about this request already.");
      if (!mayEdit(context, before)) refuse(NOT_ALLOWED);
      const workRequest = context.db.workRequests.update(before, {
        requestStatus: "REJECTED",
        reviewerId: context.userId,
        reviewNote: freeText(input.note, "note"),
        updatedAt: context.now(),
      });
      return { workRequest };
    }),
  }),
};
