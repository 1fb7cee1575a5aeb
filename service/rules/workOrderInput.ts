import type { IWorkOrderFormInput, IWorkOrderInput } from "#/data/schema.generated";
import type { Context } from "../Context";
import { filesOf } from "./attachments";
import type { WorkOrderFormRow, WorkOrderRow } from "../data/rows";
import { toField } from "./formInput";
import { blankField, copyProcedure } from "./forms";
import { refuse } from "../graphql/mutation";
import { fieldValues, freeText, given, memberIds, own, ownId, ownIds, title } from "./input";

/** What the input changes about a work order, its status apart. */
export function workOrderPatch(
  context: Context,
  input: IWorkOrderInput,
  before?: WorkOrderRow,
): Partial<WorkOrderRow> {
  const { db } = context;
  const files = filesOf(context, input);
  const stored = ownIds(context, db.attachments, "attachmentIds")(input.attachmentIds);
  const former = [...(before?.parts ?? [])];
  return {
    ...given("title", input.title, (value) => title(value, "title")),
    ...given("description", input.description, (value) => freeText(value)),
    ...given("priority", input.priority, (value) => value ?? "NONE"),
    ...given("dueDate", input.dueDate, (value) =>
      value?.date ? { date: value.date, isFullDay: value.isFullDay ?? false } : null,
    ),
    ...given("startDate", input.startDate, (value) => value),
    ...given("recurrence", input.recurrence, (value) =>
      value?.type
        ? {
            id: db.nextId(),
            type: value.type,
            interval: value.interval ?? 1,
            precision: value.precision ?? [],
          }
        : null,
    ),
    ...given("locationId", input.locationId, ownId(context, db.locations, "locationId")),
    ...given("assetId", input.assetId, ownId(context, db.assets, "assetId")),
    ...given("assigneeIds", input.assigneeIds, memberIds(context, "assigneeIds")),
    ...given("teamIds", input.teamIds, ownIds(context, db.teams, "teamIds")),
    ...given("tagIds", input.selectedTagIds, ownIds(context, db.tags, "selectedTagIds")),
    ...given("vendorIds", input.vendorIds, ownIds(context, db.vendors, "vendorIds")),
    ...given("parts", input.partsUsed, (value) =>
      (value ?? []).map(({ partId, quantityUsed, noCopyOnRecurring }) => {
        const part = own(context, db.parts, partId, "partsUsed");
        // A part that was booked twice has two rows.
        const place = former.findIndex((each) => each.partId === part.id);
        const [known] = place === -1 ? [] : former.splice(place, 1);
        return {
          id: known?.id ?? db.nextId(),
          partId: part.id,
          quantityUsed: quantityUsed ?? 0,
          unitCost: known ? known.unitCost : part.unitCost,
          noCopyOnRecurring: noCopyOnRecurring ?? known?.noCopyOnRecurring ?? false,
        };
      }),
    ),
    ...files,
    ...((files.attachmentIds || stored.length > 0) && {
      attachmentIds: [...new Set([...(files.attachmentIds ?? before?.attachmentIds ?? []), ...stored])],
    }),
    customFieldValues: fieldValues(
      context,
      "WORK_ORDER",
      before?.customFieldValues ?? [],
      input.customFieldValues?.map(({ workOrderFieldId, value }) => ({ fieldId: workOrderFieldId, value })),
    ),
  };
}

/** A procedure built or picked on the device becomes the work order's own. */
export function attachProcedure(
  context: Context,
  { id, organizationId }: WorkOrderRow,
  input: IWorkOrderFormInput,
): WorkOrderFormRow {
  const { db } = context;
  const template = input.formTemplateId ? own(context, db.formTemplates, input.formTemplateId) : null;
  const rows = input.rows ?? [];
  if (rows.length === 0 && template) return copyProcedure(db, template, id, context.now());
  if (rows.length === 0) refuse("At least one field is required.", "rows");
  const at = context.now();
  return db.forms.write({
    id: db.nextId(),
    organizationId,
    workOrderId: id,
    formTemplateId: template?.id ?? null,
    title: title(input.title ?? template?.title, "title", 512),
    description: freeText(input.description),
    lastFilledAt: null,
    createdAt: at,
    updatedAt: at,
    rows: rows.map((row) =>
      blankField(db.nextId(), toField(context, { ...row, id: null }), row.formTemplateRowId ?? null),
    ),
  });
}

const wanted: Record<string, (row: WorkOrderRow) => boolean> = {
  asset: ({ assetId }) => assetId !== null,
  assignees: ({ assigneeIds, teamIds }) => assigneeIds.length + teamIds.length > 0,
  attachments: ({ attachmentIds, thumbnailId }) => attachmentIds.length > 0 || thumbnailId !== null,
  description: ({ description }) => description !== "",
  dueDate: ({ dueDate }) => dueDate !== null,
  location: ({ locationId }) => locationId !== null,
  parts: ({ parts }) => parts.length > 0,
  priority: ({ priority }) => priority !== "NONE",
  procedure: ({ formId }) => formId !== null,
  recurrence: ({ recurrence }) => recurrence !== null,
  requester: ({ requesterId }) => requesterId !== null,
  tags: ({ tagIds }) => tagIds.length > 0,
  vendors: ({ vendorIds }) => vendorIds.length > 0,
};

/** Some organizations take no new work order without certain fields. */
export function checkRequired({ organization }: Context, row: WorkOrderRow): void {
  for (const name of organization?.requiredFields ?? []) {
    if (wanted[name]?.(row) === false) refuse(`This organization requires the field "${name}".`, name);
  }
}
