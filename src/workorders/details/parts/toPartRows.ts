import type { PickedPart } from "#/data/pickedEntities";
import type { PartRowDraft } from "#/data/store/workOrderForm";

/** The picked parts in their order. Those that had a row keep it, with their quantity and their one-time choice. */
export const toPartRows = (
  picked: readonly PickedPart[],
  held: readonly PartRowDraft[],
  noCopyOnRecurring?: boolean,
): PartRowDraft[] =>
  picked.map(
    (part) => held.find((row) => row.part.id === part.id) ?? { part, quantityUsed: "1", noCopyOnRecurring },
  );
