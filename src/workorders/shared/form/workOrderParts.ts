import type { PickedPart } from "#/data/pickedEntities";
import type { IWorkOrderPartInput } from "#/data/schema.generated";
import type { PartRowDraft } from "#/data/store/workOrderForm";

interface StoredPartRow {
  part: PickedPart;
  quantityUsed: number;
  noCopyOnRecurring?: boolean | null;
}

export const getWorkOrderFormParts = (
  rows: readonly StoredPartRow[] | null | undefined,
): PartRowDraft[] | null =>
  rows?.map((row) => ({
    ...row,
    quantityUsed: String(row.quantityUsed),
    noCopyOnRecurring: row.noCopyOnRecurring ?? undefined,
  })) ?? null;

export const getWorkOrderPartsForGraphql = (
  rows: readonly PartRowDraft[] | null | undefined,
): IWorkOrderPartInput[] =>
  (rows ?? []).map(({ part, quantityUsed, noCopyOnRecurring }) => ({
    partId: part.id,
    quantityUsed: Number.parseInt(quantityUsed, 10) || 0,
    noCopyOnRecurring,
  }));
