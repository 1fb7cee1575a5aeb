/*
 * Stores the answer to one field of a work order's form, together with its notes and files.
 * fillField finds the field, works out the new value from the old one, and replaces that row in
 * the form. A changed answer to a meter field is also passed on as a reading, which can in turn
 * make new work orders.
 */
import type { IFillWorkOrderFormRowInput } from "#/data/schema.generated";
import type { Context } from "../Context";
import { attach } from "./attachments";
import type { FilledField, WorkOrderFormRow } from "../data/rows";
import { refuse } from "../graphql/mutation";
import { freeText } from "./input";
import { recordReading } from "./meters";

const ANSWER_LIMIT = 4096;

/** The labels that are checked, as their JSON text. */
function changeChecklist(
  value: string | null,
  operations: readonly { op?: string | null; value?: string | null }[],
): string {
  // An empty answer, or JSON that isn't an array, starts an empty list; text that isn't JSON
  // throws.
  const stored: unknown = value ? JSON.parse(value) : [];
  const checked = new Set(Array.isArray(stored) ? stored : []);
  // Applied in the order sent, and whatever isn't REMOVE adds: from A and B, removing A and adding
  // C leaves B and C.
  for (const { op, value: label } of operations) {
    if (op === "REMOVE") checked.delete(label);
    else checked.add(label);
  }
  return JSON.stringify([...checked]);
}

/**
 * Checklist operations win over a plain value. Undefined keeps the stored answer, while null
 * clears it.
 */
function newValue(field: FilledField, input: IFillWorkOrderFormRowInput): string | null {
  const { value, checklistOperation, checklistOperations } = input;
  if (checklistOperation) return changeChecklist(field.value, [{ op: checklistOperation, value }]);
  if (checklistOperations) return changeChecklist(field.value, checklistOperations);
  return value === undefined ? field.value : value && freeText(value, "value", ANSWER_LIMIT);
}

/** Answers one field of a work order's procedure. */
export function fillField(
  context: Context,
  form: WorkOrderFormRow,
  fieldId: number,
  input: IFillWorkOrderFormRowInput,
  filledAt = context.now(),
): { form: WorkOrderFormRow; row: FilledField } {
  const { db, userId } = context;
  const before = form.rows.find(({ id }) => id === fieldId);
  if (!before || before.type === "HEADER")
    refuse("This field isn't there any more.", "rowId", String(fieldId));
  // A set, so a file that is added twice is listed once.
  const attachments = new Set(before.valueAttachmentIds);
  for (const { operation, attachment, attachmentId } of input.attachmentOperations ?? []) {
    if (operation === "REMOVE" && attachmentId) attachments.delete(attachmentId);
    if (operation === "ADD" && attachment) attachments.add(attach(context, attachment));
  }
  const value = newValue(before, input);
  const row: FilledField = {
    ...before,
    value,
    notes: input.notes == null ? before.notes : freeText(input.notes, "notes"),
    valueAttachmentIds: [...attachments],
    filledAt,
    fillerId: userId,
  };
  // A decimal comma is accepted: "12,5" is read as 12.5. Sending the same answer again records no
  // second reading, which would run the meter's triggers once more.
  const number = Number(value?.replace(",", "."));
  if (row.type === "METER" && row.meterId && value && value !== before.value && !Number.isNaN(number)) {
    recordReading(context, row.meterId, number, {
      readingWorkOrderId: form.workOrderId,
      createdAt: filledAt,
    });
  }
  // Taken separately because the caller may pass another time as filledAt.
  const at = context.now();
  return {
    form: db.forms.update(form, {
      rows: form.rows.map((field) => (field.id === fieldId ? row : field)),
      lastFilledAt: at,
      updatedAt: at,
    }),
    row,
  };
}
