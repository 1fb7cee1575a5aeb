import type { IAttachmentFragment } from "#/data/fragments/AttachmentFragment.generated";
import { parseChecklist } from "#/procedures/shared/checklist";

/** What the service holds of a procedure's row. */
export interface HeldRow {
  value: string | null;
  notes: string | null;
  files: readonly IAttachmentFragment[];
  /** Another one after each change. */
  filledAt: string | null;
}

interface Row {
  value?: string | null;
  notes?: { text?: string | null } | null;
  valueAttachments: readonly IAttachmentFragment[];
  filledAt?: string | null;
}

export const toHeldRow = ({ value, notes, valueAttachments, filledAt }: Row): HeldRow => ({
  value: value ?? null,
  notes: notes?.text ?? null,
  files: valueAttachments,
  filledAt: filledAt ?? null,
});

export const isChecked = (held: HeldRow | undefined, item: string | null | undefined): boolean =>
  parseChecklist(held?.value).includes(item);

/** Two rows that hold the same give the same text. */
export function describeContent({ value, notes, files }: HeldRow): string {
  const items = parseChecklist(value);
  const text = value === "[]" ? "" : (value ?? "");
  return JSON.stringify([items.length > 0 ? items.toSorted() : text, notes ?? "", files.map(({ id }) => id)]);
}
