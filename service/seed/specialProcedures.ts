/*
 * Provides procedures that the plain samples don't cover. One function writes a template with
 * unusual fields and then adds a note and a picture to an answer that is already in a form, so it
 * has to run after the work orders with forms. The other creates a work order whose form has as
 * many fields as the caller wants. Both build their fields with the same helper.
 */
import type { Database } from "../data/Database";
import { newWorkOrder } from "../data/newWorkOrder";
import type { FilledField, FormField } from "../data/rows";
import { choicesOf, copyProcedure } from "../rules/forms";
import type { Seeder } from "./Seeder";

/**
 * Makes a field with neither picture nor meter. Callers that need one spread the result and
 * override the property, as the METER and CHECK rows below do.
 */
const makeField = (
  db: Database,
  type: FormField["type"],
  label: string,
  labels: string[] = [],
): FormField => ({
  id: db.nextId(),
  type,
  label,
  isDateAndTime: false,
  choices: choicesOf(
    type,
    labels.map((choice) => ({ label: choice, color: null })),
  ),
  attachmentId: null,
  meterId: null,
});

/**
 * Null and the empty string both count as unanswered.
 */
const isAnswered = ({ type, value }: FilledField) => type === "RADIO_STANDARD_TEST" && !!value;

/** A template with the rarer kinds of field, and an answer with a note and a picture. */
export function seedSpecialProcedures(seeder: Seeder): void {
  const { db, organizationId } = seeder;
  const { thumbnailId: _, attachmentIds: __, ...base } = seeder.base(0, 90);
  // May be undefined if the organization has no meter; the first field then stores null, like the
  // second one.
  const meter = db.meters.of(organizationId)[0];
  db.formTemplates.write({
    ...base,
    title: "Yearly Boiler Service",
    libraryUid: null,
    rows: [
      { ...makeField(db, "METER", "Reading before the service"), meterId: meter?.id ?? null },
      makeField(db, "METER", "Reading of the burner"),
      { ...makeField(db, "DATE", "Restarted at"), isDateAndTime: true },
      makeField(
        db,
        "RADIO",
        "Burner stage",
        Array.from({ length: 10 }, (_none, index) => `Stage ${index + 1}`),
      ),
      {
        ...makeField(db, "CHECK", "Valves stand as in the picture"),
        attachmentId: seeder.picture("pump").id,
      },
      makeField(db, "UNSUPPORTED", "Flue gas curve"),
    ],
  });

  // The same test picks the form and then the row, so a form that is found has a matching answer.
  const form = db.forms.of(organizationId).findLast(({ rows }) => rows.some(isAnswered));
  const answer = form?.rows.findLast(isAnswered);
  // Without such a form the function ends quietly; the template above is written by then.
  if (!form || !answer) return;
  const noted = {
    ...answer,
    notes: "Checked at full load.",
    valueAttachmentIds: [seeder.picture("pump").id],
  };
  // The comparison by identity works because answer was taken from this very array. The other rows
  // are passed on as they are.
  db.forms.update(form, { rows: form.rows.map((row) => (row === answer ? noted : row)) });
}

/**
 * The kinds repeat after five fields: "Step 5" is a checklist and "Step 6" a check again.
 */
const KINDS = ["CHECK", "TEXT", "NUMBER", "RADIO_STANDARD_TEST", "CHECKLIST"] as const;

/** An open work order of the person whose procedure has so many fields: "Step 1" a check, "Step 2" a text, and so on. */
export function addLongProcedure(
  db: Database,
  organizationId: number | null,
  userId: number,
  fields: number,
  at: string,
) {
  const organization = db.organizations.get(organizationId);
  if (!organization || organizationId === null) throw new Error("There is no such organization.");
  // Drawn before the form is copied, because form and work order refer to each other: the copy
  // receives this id, and the work order then stores the id of the form.
  const id = db.nextId();
  const title = `Audit of ${fields} steps`;
  const rows = Array.from({ length: fields }, (_none, index) => {
    const type = KINDS[index % KINDS.length] ?? "CHECK";
    return makeField(db, type, `Step ${index + 1}`, type === "CHECKLIST" ? ["Left", "Right"] : []);
  });
  // The procedure is put together on the spot and not written as a template here, hence the null
  // id.
  const form = copyProcedure(db, { id: null, organizationId, title, description: "", rows }, id, at);
  const seqId = organization.lastSeqId + 1;
  db.organizations.update(organization, { lastSeqId: seqId });
  db.workOrders.write(
    newWorkOrder({
      id,
      organizationId,
      seqId,
      title,
      createdAt: at,
      creatorId: userId,
      assigneeIds: [userId],
      formId: form.id,
    }),
  );
  return { workOrderId: id, title };
}
