import type { IAttachmentFragment } from "#/data/fragments/AttachmentFragment.generated";
import type { PendingRowData } from "#/data/store/offlineData";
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

/**
 * Notes in a row's changes what the service holds in their place when they are sent. Those that `sent` lacks are newer,
 * and wait for the next time.
 */
export function noteHeld(
  row: PendingRowData,
  held: HeldRow | undefined,
  sent: PendingRowData | undefined,
): PendingRowData {
  return {
    ...row,
    sentOver: {
      value: row.value === sent?.value ? (held?.value ?? null) : undefined,
      notes: row.notes === sent?.notes ? (held?.notes ?? null) : undefined,
      ...(held && { content: describeContent(held), filledAt: held.filledAt }),
    },
    checklistOperations: row.checklistOperations?.map((operation) => ({
      ...operation,
      sentOver: sent?.checklistOperations?.some(
        ({ op, value }) => op === operation.op && value === operation.value,
      )
        ? isChecked(held, operation.value)
        : undefined,
    })),
  };
}
