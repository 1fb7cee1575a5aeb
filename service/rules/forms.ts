import type { Database } from "../data/Database";
import type { FilledField, FormChoice, FormField, FormTemplateRow, WorkOrderFormRow } from "../data/rows";

/** Kinds whose choices are always the same. */
const fixedChoices: Partial<Record<FormField["type"], readonly FormChoice[]>> = {
  RADIO_STANDARD_TEST: [
    { label: "PASS", color: "SUCCESS" },
    { label: "FLAG", color: "WARNING" },
    { label: "FAIL", color: "ERROR" },
  ],
  RADIO_YESNONA: ["Yes", "No", "N/A"].map((label) => ({ label, color: null })),
};

export const choicesOf = (type: FormField["type"], given: readonly FormChoice[]): readonly FormChoice[] =>
  given.length > 0 ? given : (fixedChoices[type] ?? []);

/** A field that nobody has filled in yet. */
export const blankField = (
  id: number,
  field: Omit<FormField, "id">,
  formTemplateRowId: number | null,
): FilledField => ({
  ...field,
  id,
  formTemplateRowId,
  value: null,
  notes: "",
  valueAttachmentIds: [],
  filledAt: null,
  fillerId: null,
});

/** A work order's own copy of a procedure, or of what the one before it in its series had. */
export function copyProcedure(
  db: Database,
  procedure: Pick<FormTemplateRow, "organizationId" | "title" | "description"> & {
    id: number | null;
    rows: readonly (FormField & Partial<Pick<FilledField, "formTemplateRowId">>)[];
  },
  workOrderId: number,
  at: string,
): WorkOrderFormRow {
  const { organizationId, title, description, rows } = procedure;
  return db.forms.write({
    id: db.nextId(),
    organizationId,
    workOrderId,
    formTemplateId: procedure.id,
    title,
    description,
    lastFilledAt: null,
    createdAt: at,
    updatedAt: at,
    rows: rows.map((field) => {
      const { formTemplateRowId = procedure.id && field.id } = field;
      return blankField(db.nextId(), field, formTemplateRowId);
    }),
  });
}

/** Whether a field still waits for an answer. Headings never do, nor do lists and questions without choices. */
export function isUnfilled({ type, value, choices, valueAttachmentIds }: FilledField): boolean {
  if (type === "HEADER") return false;
  if (type === "CHECKLIST") return choices.length > 0 && (!value || value === "[]");
  if (type === "RADIO" && choices.length === 0) return false;
  return !value && valueAttachmentIds.length === 0;
}
