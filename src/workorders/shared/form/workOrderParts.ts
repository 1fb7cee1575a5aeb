import type { PickedPart } from "#/data/pickedEntities";
import type { IWorkOrderPartInput } from "#/data/schema.generated";
import type { PartRowDraft } from "#/data/store/workOrderForm";
import { readCount, showNumber } from "#/i18n/numbers";

interface StoredPartRow {
  part: PickedPart;
  quantityUsed: number;
  noCopyOnRecurring?: boolean | null;
}

/** The picked parts in their order. Those that have a row already keep it, with their quantity and one-time choice. */
export const toPartRows = (
  picked: readonly PickedPart[],
  noCopyOnRecurring?: boolean,
  held: readonly PartRowDraft[] = [],
): PartRowDraft[] =>
  picked.map(
    (part) => held.find((row) => row.part.id === part.id) ?? { part, quantityUsed: "1", noCopyOnRecurring },
  );

export const getWorkOrderFormParts = (
  rows: readonly StoredPartRow[] | null | undefined,
): PartRowDraft[] | null =>
  rows?.map((row) => ({
    ...row,
    quantityUsed: showNumber(row.quantityUsed),
    noCopyOnRecurring: row.noCopyOnRecurring ?? undefined,
  })) ?? null;

export const getWorkOrderPartsForGraphql = (
  rows: readonly PartRowDraft[] | null | undefined,
): IWorkOrderPartInput[] =>
  (rows ?? []).map(({ part, quantityUsed, noCopyOnRecurring }) => ({
    partId: part.id,
    quantityUsed: readCount(quantityUsed) ?? 0,
    noCopyOnRecurring,
  }));
