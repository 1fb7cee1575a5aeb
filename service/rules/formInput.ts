/*
 * Turns what is sent for a procedure's fields into stored fields, and puts them into, or takes
 * them out of, a list. toField makes a single field, toFields a whole new list, and upsertField
 * changes one field through a maker that the caller supplies. The lists are returned as new arrays
 * and the given ones stay untouched, so the caller has to store the result.
 */
import type { IFormRowInput } from "#/data/schema.generated";
import type { Context } from "../Context";
import { attach } from "./attachments";
import type { FormField } from "../data/rows";
import { choicesOf } from "./forms";
import { refuse } from "../graphql/mutation";
import { freeText, given, own, ownId } from "./input";

const MOST_FIELDS = 350;

/** A new field, or a known one with what the input changes. */
export function toField(context: Context, input: IFormRowInput, before?: FormField): FormField {
  const { db } = context;
  const type = input.type ?? before?.type ?? "CHECK";
  const choices = input.choices?.map(({ label, color }) => ({ label: label ?? "", color: color ?? null }));
  // Choices of the old type don't fit a new one, so they are dropped when the type changes;
  // choicesOf then fills in the fixed ones, if the type has any.
  const known = input.type && input.type !== before?.type ? [] : (before?.choices ?? []);
  // Later spreads win: defaults, then the known field, then what the input names. A sent
  // attachment therefore overrides a sent attachmentId, and a null attachment clears the file
  // unless an attachmentId came with it.
  return {
    id: before?.id ?? db.nextId(),
    label: "",
    isDateAndTime: false,
    attachmentId: null,
    meterId: null,
    ...before,
    type,
    choices: choicesOf(type, choices ?? known),
    ...given("label", input.label, (value) => freeText(value, "label")),
    ...given("isDateAndTime", input.isDateAndTime, (value) => value ?? false),
    ...given("meterId", input.meterId, ownId(context, db.meters, "meterId")),
    ...given("attachmentId", input.attachmentId, ownId(context, db.attachments, "attachmentId")),
    ...given("attachmentId", input.attachment ?? undefined, (value) => attach(context, value)),
    ...(input.attachment === null && !input.attachmentId && { attachmentId: null }),
  };
}

export function toFields(context: Context, rows: readonly IFormRowInput[] | null | undefined): FormField[] {
  const fields = (rows ?? []).map((row) => toField(context, row));
  checkCount(fields);
  return fields;
}

/**
 * Headings don't count towards the limit.
 */
function checkCount(fields: readonly FormField[]): void {
  if (fields.filter(({ type }) => type !== "HEADER").length > MOST_FIELDS) {
    refuse(`A procedure has at most ${MOST_FIELDS} fields.`, "rows");
  }
}

interface Upsert<Field> {
  fields: Field[];
  field: Field;
}

/**
 * Writes one field of a procedure. The position counts in the order before the change; without one, a known field
 * keeps its place and a new one comes last.
 */
export function upsertField<Field extends FormField>(
  fields: readonly Field[],
  input: IFormRowInput,
  index: number | null | undefined,
  make: (before: Field | undefined) => Field,
): Upsert<Field> {
  // Without an id in the input nothing is found, and make gets undefined, which means a new field.
  const place = fields.findIndex(({ id }) => id === input.id);
  if (input.id && place === -1) refuse("This field isn't there any more.", "row", String(input.id));
  const field = make(fields[place]);
  const rest = fields.filter((each) => each.id !== field.id);
  const target = index ?? (place === -1 ? fields.length : place);
  // Taking the field out shifts those after it up by one, so a move down must aim one lower. In A,
  // B, C, D, moving A to index 3 inserts at 2 and gives B, C, A, D; moving D to index 1 needs no
  // correction and gives A, D, B, C.
  const isMovedDown = place !== -1 && target > place;
  rest.splice(isMovedDown && index != null ? target - 1 : target, 0, field);
  // Counted after the insertion, so that a new field is included.
  checkCount(rest);
  return { fields: rest, field };
}

/** Without the field, which must be there. */
export function removeField<Field extends FormField>(fields: readonly Field[], id: number): Field[] {
  // An unchanged length means that no field had this id.
  const rest = fields.filter((field) => field.id !== id);
  if (rest.length === fields.length) refuse("This field isn't there any more.", "row", String(id));
  return rest;
}

/** The form of a work order that the person may change. */
export const ownForm = (context: Context, id: number | null | undefined) =>
  own(context, context.db.forms, id);
