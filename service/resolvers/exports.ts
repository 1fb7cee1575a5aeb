/*
 * Turns work orders into CSV or PDF downloads and records the mailing of an order. In the
 * reporting part, one ReportingList object is passed from field to field: the query settles which
 * organizations may be read, the next two levels add the period and the list options, and the rows
 * are read when download is asked for. A finished file is kept in world.files, and the caller gets
 * back the address under which it was stored. The two mutations deal with a single order instead
 * and have ownWorkOrder look it up for a named permission first.
 */
import type {
  IDownloadInput,
  IReportingWorkOrderListExportOptions,
  IMutationDownloadWorkOrderArgs,
  IMutationSendWorkOrderAsEmailArgs,
  IWorkOrderReportingListParams,
  IWorkOrderReportingParams,
} from "#/data/schema.generated";
import { type Context, membershipOf } from "../Context";
import { describeProcedure, describeWorkOrder, SIGNATURE } from "../rules/describeWorkOrder";
import { isEmailAddress } from "../rules/emailAddress";
import { isThere } from "../rules/isThere";
import { newToken } from "../Sessions";
import { addMessage } from "../changes/addMessage";
import type { WorkOrderRow } from "../data/rows";
import { everybody, mutation, refuse } from "../graphql/mutation";
import { fields, type Resolvers } from "../graphql/resolvers";
import { makePdf } from "../files/makePdf";
import { rightsOf } from "../rules/rights";
import { ownWorkOrder } from "./workOrderChanges";

/** The address holds a name that can't be guessed: whoever has it may read the file. */
function publish({ world, origin }: Context, fileName: string, mimeType: string, content: Buffer) {
  // A fresh token for each call keeps two downloads of the same file name apart in the map. The
  // name goes into the address unescaped, so callers should pass plain names such as
  // work-order-12.pdf.
  const fileId = `${newToken()}-${fileName}`;
  world.files.set(fileId, { fileName, mimeType, content });
  return { filename: fileName, url: `${origin}/api/files/${fileId}` };
}

/**
 * Quoting each value lets commas and line breaks stay inside their column. Quotes within the value
 * are doubled, so 5" pipe becomes "5"" pipe", and null or undefined becomes an empty quoted cell.
 */
const cell = (value: string | number | null | undefined) => `"${String(value ?? "").replaceAll('"', '""')}"`;

/**
 * The parent value of the reporting fields. listParams stays unset until the list field has run,
 * and a null there means the default kind of date.
 */
interface ReportingList {
  organizationIds: readonly number[];
  params: IWorkOrderReportingParams;
  listParams?: IWorkOrderReportingListParams | null;
}

/**
 * Which date of a row counts for each kind of period. A kind without an entry here matches no row,
 * because the lookup in reported then gives undefined.
 */
const dates: Record<string, (row: WorkOrderRow) => string | null | undefined> = {
  CREATED: ({ createdAt }) => createdAt,
  COMPLETED: ({ completedAt }) => completedAt,
  DUE_DATE: ({ dueDate }) => dueDate?.date,
  ACTIVE: ({ updatedAt }) => updatedAt,
};

/**
 * Picks the rows with at least one of the wanted dates in the period. With CREATED and COMPLETED,
 * an order created before the period but completed within it is listed, and one that fits both is
 * still listed once. Rows stay grouped in the order of the organization ids.
 */
function reported({ db }: Context, { organizationIds, params, listParams }: ReportingList): WorkOrderRow[] {
  const { from, to } = params.period;
  // Only a missing or null choice falls back to CREATED. An empty list stays empty and matches
  // nothing, since some is false for no elements.
  const kinds: readonly string[] = listParams?.periodRangeType ?? ["CREATED"];
  return organizationIds
    .flatMap((id) => db.workOrders.of(id))
    .filter(
      (row) =>
        isThere(row) &&
        kinds.some((kind) => {
          const date = dates[kind]?.(row);
          // Dates are compared as text, which gives the right order only while all of them share
          // one sortable format. Both ends belong to the period, and a row without the date in
          // question can't match by it.
          return date != null && date >= from && date <= to;
        }),
    );
}

interface DownloadArgs {
  downloadOptions?: IDownloadInput | null;
  exportOptions?: IReportingWorkOrderListExportOptions | null;
}

function makeReport(
  context: Context,
  rows: readonly WorkOrderRow[],
  { procedureFormat, displayOneWoPerPage, includeSignatureBlock }: IReportingWorkOrderListExportOptions,
): Buffer {
  // One array of lines per order, kept apart until the layout is chosen below.
  const entries = rows.map((row) => [
    `#${row.seqId} ${row.title}`,
    ...describeProcedure(context, row, procedureFormat ?? "NONE"),
    ...(includeSignatureBlock ? [SIGNATURE] : []),
  ]);
  // Each array handed to makePdf is a group of its own. One order per page passes the heading and
  // every order as separate groups; otherwise all lines are flattened into a single group behind
  // the heading.
  return displayOneWoPerPage
    ? makePdf(["Work orders"], ...entries)
    : makePdf(["Work orders", ...entries.flat()]);
}

export const exportResolvers: Resolvers = {
  Query: fields<unknown>({
    reporting: (_, { organizationIds }: { organizationIds: number[] }, { db, userId }) => {
      // All or nothing: one organization without the export right makes the whole report null
      // instead of a shorter one.
      const isAllowed = (id: number) => rightsOf(membershipOf(db, userId, id)).organization.exportData;
      return organizationIds.every(isAllowed) ? { organizationIds } : null;
    },
  }),

  Reporting: fields<Pick<ReportingList, "organizationIds">>({
    workOrder: (reporting, { params }: Pick<ReportingList, "params">) => ({ ...reporting, params }),
  }),

  WorkOrderReporting: fields<ReportingList>({
    list: (reporting, { params }: { params?: IWorkOrderReportingListParams | null }) => ({
      ...reporting,
      listParams: params,
    }),
  }),

  WorkOrderReportingList: fields<ReportingList>({
    download: (list, { downloadOptions, exportOptions }: DownloadArgs, context) => {
      const rows = reported(context, list);
      // Anything but CSV, including no options at all, ends up as a PDF. The export options matter
      // for the PDF alone.
      const isTable = downloadOptions?.format === "CSV";
      // The order of these values has to match the heading line below, as nothing else ties a
      // value to its column.
      const table = rows.map(({ seqId, title, status, priority, createdAt }) =>
        [seqId, title, status, priority, createdAt].map(cell).join(","),
      );
      const text = ["Number,Title,Status,Priority,Created", ...table].join("\r\n");
      const download = isTable
        ? publish(context, "work-orders.csv", "text/csv; charset=utf-8", Buffer.from(text))
        : publish(
            context,
            "work-orders.pdf",
            "application/pdf",
            makeReport(context, rows, exportOptions ?? {}),
          );
      return { success: true, download };
    },
  }),

  Mutation: fields<unknown>({
    downloadWorkOrder: mutation(everybody, ({ input }: IMutationDownloadWorkOrderArgs, context) => {
      const row = ownWorkOrder(context, input.workOrderId, "canDownload");
      const content = makePdf(describeWorkOrder(context, row, input.exportOptions ?? {}));
      return { download: publish(context, `work-order-${row.seqId}.pdf`, "application/pdf", content) };
    }),
    sendWorkOrderAsEmail: mutation(everybody, ({ input }: IMutationSendWorkOrderAsEmailArgs, context) => {
      const { db, userId, world } = context;
      const row = ownWorkOrder(context, input.workOrderId, "canEmail");
      const emails = input.emails.map((email) => email.trim()).filter(Boolean);
      if (emails.length === 0) refuse("Please enter an email address.", "emails");
      // The whole list is checked before the first mail is noted, so one bad address means that
      // nobody gets a mail.
      const invalid = emails.find((email) => !isEmailAddress(email));
      if (invalid) refuse(`${invalid} is no valid email address.`, "emails", invalid);
      for (const to of emails) {
        world.received.note("emails", { to, subject: row.title, text: input.customMessage ?? "" });
      }
      // One message stands for the whole mailing and lists all addresses, however many mails were
      // noted above.
      addMessage(db, {
        organizationId: row.organizationId,
        type: "SystemWorkOrderEmailedMessage",
        parentType: "WORK_ORDER",
        parentId: row.id,
        authorId: userId,
        createdAt: context.now(),
        extra: { emails, format: input.downloadOptions?.format ?? "PDF" },
      });
    }),
  }),
};
