import type { PickedPart } from "#/data/pickedEntities";
import type { IWorkOrderPartInput } from "#/data/schema.generated";
import type { PartRowDraft } from "#/data/store/workOrderForm";
import { readCount, showNumber } from "#/i18n/numbers";

interface StoredPartRow {
  id?: number;
  part: PickedPart;
  quantityUsed: number;
  noCopyOnRecurring?: boolean | null;
}

/**
 * The held rows of what is still picked, with their quantities and one-time choices, and then the newly picked parts. Other
 * clients may have booked a part twice: then it has two rows.
 */
export const toPartRows = (
  picked: readonly PickedPart[],
  noCopyOnRecurring?: boolean,
  held: readonly PartRowDraft[] = [],
): PartRowDraft[] => [
  ...held.filter(({ part }) => picked.some(({ id }) => id === part.id)),
  ...picked
    .filter(({ id }) => !held.some(({ part }) => part.id === id))
    .map((part) => ({ part, quantityUsed: "1", noCopyOnRecurring })),
];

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
