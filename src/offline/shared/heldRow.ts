import type { IAttachmentFragment } from "#/data/fragments/AttachmentFragment.generated";

/** What the service holds of a procedure's row. */
export interface HeldRow {
  value: string | null;
  notes: string | null;
  files: readonly IAttachmentFragment[];
  filledAt: string;
  /** Another one after each change, even if the row comes back to what it was. */
  version: string;
}

interface Row {
  value?: string | null;
  notes?: { text?: string | null } | null;
  valueAttachments: readonly IAttachmentFragment[];
  filledAt?: string | null;
}

export const toHeldRow = ({ value, notes, valueAttachments: files, filledAt }: Row): HeldRow => ({
  value: value ?? null,
  notes: notes?.text ?? null,
  files,
  filledAt: filledAt ?? "",
  version: JSON.stringify([filledAt, value, notes?.text, files.map(({ id }) => id)]),
});
