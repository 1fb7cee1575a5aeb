import type { IAttachmentFragment } from "#/data/fragments/AttachmentFragment.generated";
import type { HeldRow } from "#/data/store/offlineData";
import { persistor } from "#/data/store/store";
import { parseChecklist } from "#/procedures/shared/checklist";

interface Row {
  value?: string | null;
  notes?: { text?: string | null } | null;
  valueAttachments: readonly IAttachmentFragment[];
  filledAt?: string | null;
  filler?: { id: number } | null;
}

export const toHeldRow = ({ value, notes, valueAttachments, filledAt, filler }: Row): HeldRow => ({
  value: value ?? null,
  notes: notes?.text ?? null,
  files: valueAttachments,
  filledAt: filledAt ?? null,
  isOwn: filler?.id === persistor.getPersonId(),
});

export const isChecked = (held: HeldRow | undefined, item: string | null | undefined): boolean =>
  parseChecklist(held?.value).includes(item);

/** Two rows that hold the same give the same text. */
export function describeContent({ value, notes, files }: HeldRow): string {
  const items = parseChecklist(value);
  const text = value === "[]" ? "" : (value ?? "");
  return JSON.stringify([items.length > 0 ? items.toSorted() : text, notes ?? "", files.map(({ id }) => id)]);
}
