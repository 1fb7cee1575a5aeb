/*
 * Builds the text lines of a work order's document from its row, the related tables and the export
 * options. describeWorkOrder sets the order of the sections and hands basics, procedure and costs
 * to their own functions, each of which returns lines to be spread in. A section that isn't wanted
 * gives an empty list, so no gap is left where it would have been.
 */
import type { IWorkOrderExportOptions } from "#/data/schema.generated";
import type { Context } from "../Context";
import type { WorkOrderRow } from "../data/rows";
import { isAllowed } from "./rights";

export const SIGNATURE = "Signature: ____________________";

const isFlagged = ({ value }: { value: unknown }) => /FLAG|FAIL/.test(String(value));

/**
 * Without a format, or with one not named here, every field is listed, with an empty answer where
 * there is none. SUMMARY gives one line: with 7 of 10 rows filled, the title is followed by "7 of
 * 10".
 */
export function describeProcedure(
  { db }: Context,
  { formId }: WorkOrderRow,
  format?: string | null,
): string[] {
  const form = db.forms.get(formId);
  if (!form || format === "NONE") return [];
  const filled = form.rows.filter(({ value }) => value != null);
  if (format === "SUMMARY") return [`${form.title}: ${filled.length} of ${form.rows.length}`];
  const shown = format === "FLAGS_FAILS" ? filled.filter(isFlagged) : form.rows;
  return [form.title, ...shown.map(({ label, value }) => `${label}: ${value ?? ""}`)];
}

/**
 * A dash stands for a missing due date or for nobody assigned, while a missing location or address
 * has no line at all.
 */
function describeBasics({ db }: Context, row: WorkOrderRow, includesAddress?: boolean | null): string[] {
  const names = db.users.many(row.assigneeIds).map(({ firstName, lastName }) => `${firstName} ${lastName}`);
  const location = db.locations.get(row.locationId);
  return [
    `Status: ${row.statusVariant ?? row.status}`,
    `Priority: ${row.priority}`,
    `Due: ${row.dueDate?.date.slice(0, 10) ?? "-"}`,
    `Assigned to: ${names.join(", ") || "-"}`,
    ...(location ? [`Location: ${location.name}`] : []),
    ...(location?.address && includesAddress ? [`Address: ${location.address}`] : []),
  ];
}

/**
 * Amounts stay in cents until they are printed here: 1250 becomes "12.50".
 */
const toMoney = (cents: number) => (cents / 100).toFixed(2);

/** Only what the person may see. */
function describeCosts({ db, rights, userId }: Context, { id, parts }: WorkOrderRow, format?: string | null) {
  // Takes the permission first and gives back the filter. An entry's owner is compared with the
  // current person, since a right may differ for one's own entries.
  const isListed =
    (permission: string) =>
    (entry: { userId: number | null; archivedAt: string | null }): boolean =>
      entry.archivedAt === null && isAllowed(permission, entry.userId === userId);
  const times = db.timesOfWorkOrder.get(id).filter(isListed(rights.workOrderTimes.viewCost));
  const others = db.expendituresOfWorkOrder.get(id).filter(isListed(rights.workOrderExpenditures.viewCost));
  // Each cost becomes a name with its cents. Durations are in seconds and rates are per hour: 5400
  // seconds at 4000 cents give 5400 * 4000 / 3600 = 6000 cents. A missing price or rate counts as
  // 0.
  const costs: [name: string, cents: number][] = [
    ...parts.map(({ partId, quantityUsed, unitCost }): [string, number] => [
      `${quantityUsed} x ${db.parts.get(partId)?.name ?? ""}`,
      quantityUsed * (unitCost ?? 0),
    ]),
    ...times.map(({ type, duration, hourlyRate }): [string, number] => [
      type,
      (duration * (hourlyRate ?? 0)) / 3600,
    ]),
    ...others.map(({ type, cost }): [string, number] => [type, cost]),
  ];
  // Sums the cents before rounding, and also over the entries that SUMMARY doesn't list.
  const total = costs.reduce((sum, [, cents]) => sum + cents, 0);
  const lines = format === "SUMMARY" ? [] : costs.map(([name, cents]) => `${name}: ${toMoney(cents)}`);
  return [...lines, `Total: ${toMoney(total)}`];
}

/** "SystemWorkOrderStatusChangedMessage" tells that the status changed. */
const nameEvent = (type: string) =>
  type
    .replace(/^System(WorkOrder)?|Message$/g, "")
    .replace(/\B[A-Z]/g, (letter) => ` ${letter.toLowerCase()}`);

const isPicture = ({ mimeType }: { mimeType: string }) => mimeType.startsWith("image/");

/** The lines of a work order's document. Only what is chosen is in it, and of pictures only their names. */
export function describeWorkOrder(
  context: Context,
  row: WorkOrderRow,
  options: IWorkOrderExportOptions = {},
): string[] {
  const { db } = context;
  // The lookup goes by id alone, so the kind of parent is checked here.
  const messages = db.messagesOfParent
    .get(row.id)
    .filter(({ parentType, deletedAt }) => parentType === "WORK_ORDER" && !deletedAt);
  const events = messages.filter(({ type }) => type.startsWith("System"));
  // A system message that has text stays among the events and isn't repeated as a comment.
  const comments = messages.filter((message) => message.text && !events.includes(message));
  const files = db.attachments.many(row.attachmentIds);
  // Fields are chosen by label, not by id; when no labels are sent, none is shown.
  const customFields = row.customFieldValues.flatMap(({ fieldId, value }) => {
    const label = db.customFields.get(fieldId)?.label ?? "";
    return options.includedCustomFields?.includes(label) ? [`${label}: ${value ?? ""}`] : [];
  });
  // Contacts need two options: vendorInformation to be collected here, and vendors for these lines
  // to be used at all.
  const vendors = db.vendors.many(row.vendorIds).flatMap(({ id, name }) => {
    const contacts = options.vendorInformation ? db.contactsOfVendor.get(id) : [];
    return [`Vendor: ${name}`, ...contacts.map(({ email }) => `Contact: ${email}`)];
  });
  // The basics are left out only by an explicit false, whereas the costs, comments, events and
  // signature must be asked for.
  return [
    `#${row.seqId} ${row.title}`,
    ...(options.includeBasicInformation === false
      ? []
      : describeBasics(context, row, options.includeLocationAddress)),
    ...customFields,
    "",
    ...row.description.split("\n"),
    "",
    ...describeProcedure(context, row, options.formFields),
    ...files.filter(isPicture).map(({ fileName }) => `Picture: ${fileName}`),
    ...(options.attachments
      ? files.filter((file) => !isPicture(file)).map(({ fileName }) => `File: ${fileName}`)
      : []),
    ...(options.costs && options.costs !== "NONE" ? describeCosts(context, row, options.costs) : []),
    ...(options.vendors ? vendors : []),
    ...(options.comments ? comments.map(({ text }) => `Comment: ${text}`) : []),
    ...(options.events
      ? events.map(({ type, createdAt }) => `${createdAt.slice(0, 10)} ${nameEvent(type)}`)
      : []),
    ...(options.signatureBox ? [SIGNATURE] : []),
  ];
}
