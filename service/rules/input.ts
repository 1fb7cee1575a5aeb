import type { Context } from "../Context";
import type { BaseRow, Table } from "../data/Table";
import type { CustomFieldRow, FieldValue } from "../data/rows";
import { refuse } from "../graphql/mutation";

// What is sent is checked here. Each function gives the value to store, or refuses.

const TITLE_LIMIT = 255;
const TEXT_LIMIT = 4096;

export function title(value: string | null | undefined, path = "name", limit = TITLE_LIMIT): string {
  const text = value?.trim() ?? "";
  if (!text) refuse("This must not be empty.", path, value ?? undefined);
  if (text.length > limit) refuse(`This must have at most ${limit} characters.`, path);
  return text;
}

export function freeText(value: string | null | undefined, path = "description", limit = TEXT_LIMIT): string {
  const text = value ?? "";
  if (text.length > limit) refuse(`This must have at most ${limit} characters.`, path);
  return text;
}

/** The field, when the input names it: spread into a row, it leaves what isn't named as it is. */
export function given<Name extends string, Value, Result>(
  name: Name,
  value: Value | undefined,
  make: (value: Value) => Result,
): Partial<Record<Name, Result>> {
  const patch: Partial<Record<Name, Result>> = {};
  if (value !== undefined) patch[name] = make(value);
  return patch;
}

export const GONE = "This isn't there any more.";

/** The row, which must be there and in the organization that the person works in. */
export function own<Row extends BaseRow>(
  context: Context,
  table: Table<Row>,
  id: number | null | undefined,
  path?: string,
): Row {
  const row = table.get(id);
  if (!row || row.organizationId !== context.organizationId) refuse(GONE, path, String(id));
  return row;
}

export const ownId =
  <Row extends BaseRow>(context: Context, table: Table<Row>, path: string) =>
  (id: number | null | undefined): number | null =>
    id ? own(context, table, id, path).id : null;

export const ownIds =
  <Row extends BaseRow>(context: Context, table: Table<Row>, path: string) =>
  (ids: readonly number[] | null | undefined): number[] =>
    [...new Set(ids)].map((id) => own(context, table, id, path).id);

/** People of the organization. */
export const memberIds =
  (context: Context, path: string) =>
  (ids: readonly number[] | null | undefined): number[] =>
    [...new Set(ids)].map((id) => {
      const isMember = context.db.membershipsOfUser
        .get(id)
        .some(({ organizationId }) => organizationId === context.organizationId);
      if (!isMember) refuse("This person is not in the organization.", path, String(id));
      return id;
    });

/** New values of custom fields over the ones there were. */
export function fieldValues(
  context: Context,
  kind: CustomFieldRow["kind"],
  before: readonly FieldValue[],
  given: readonly { fieldId: number | null | undefined; value?: string | null }[] | null | undefined,
): FieldValue[] {
  const values = [...before];
  for (const { fieldId, value = null } of given ?? []) {
    const field = own(context, context.db.customFields, fieldId, "customFieldValues");
    if (field.kind !== kind) refuse("This field belongs to something else.", "customFieldValues");
    const place = values.findIndex((known) => known.fieldId === field.id);
    const id = values[place]?.id ?? context.db.nextId();
    values.splice(place === -1 ? values.length : place, 1, { id, fieldId: field.id, value });
  }
  return values;
}

export const archived = (context: Context, archive: boolean) => ({
  archivedAt: archive ? context.now() : null,
  updatedAt: context.now(),
});

/** The parts that every new row of the current organization has. */
export function newRow(context: Context) {
  const { organizationId, db } = context;
  if (organizationId === null) refuse("Please join an organization first.");
  const at = context.now();
  return {
    id: db.nextId(),
    organizationId,
    createdAt: at,
    updatedAt: at,
    archivedAt: null,
  };
}

/** The same for a row that knows who has made it. */
export const created = (context: Context) => ({ ...newRow(context), creatorId: context.userId });
