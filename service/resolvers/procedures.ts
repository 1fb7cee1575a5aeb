/*
 * Answers GraphQL queries and mutations for procedure templates. Edits to a stored template go
 * through changeTemplate, while new templates made from input or as a copy go through
 * saveTemplate; an import writes its rows directly, since it can target several organizations.
 * Forms on work orders hold rows of their own, linked to the template's by formTemplateRowId, so
 * editing a template leaves them as they were. Only updateOpenWorkOrderTemplate carries the new
 * rows over, and just to forms of open work orders that nobody has filled in.
 */
import type {
  IFormTemplatesFilters,
  IMutationArchiveFormTemplateArgs,
  IMutationArchiveFormTemplateRowArgs,
  IMutationCopyFormToTemplateArgs,
  IMutationCreateFormTemplateArgs,
  IMutationEditFormTemplateTitleArgs,
  IMutationImportProcedureFromGplArgs,
  IMutationUpdateOpenWorkOrderTemplateArgs,
  IMutationUpsertFormTemplateRowArgs,
  IPaginationInput,
} from "#/data/schema.generated";
import { type Context, membershipOf } from "../Context";
import type { FormField, FormTemplateRow, OrganizationRow } from "../data/rows";
import { ownForm, removeField, toField, toFields, upsertField } from "../rules/formInput";
import { blankField, choicesOf } from "../rules/forms";
import { mutation, refuse } from "../graphql/mutation";
import { fields, type Resolvers } from "../graphql/resolvers";
import { archived, created, freeText, given, own, title } from "../rules/input";
import { page } from "../lists/page";
import { contains, nameKey } from "../lists/sort";
import { isThere } from "../rules/isThere";
import { rightsOf } from "../rules/rights";
import { tokenized } from "../rules/text";

const TITLE_LIMIT = 512;

/** The public library's procedures that links may name; any other name gives the first. */
const library = [
  {
    title: "Forklift Daily Check",
    description: "Before the first ride of the day.",
    rows: ["Tyres", "Brakes", "Horn and lights", "No leaks below the truck"],
  },
];

/**
 * Picks the wanted properties one by one, so callers can pass a whole form or template without its
 * id or dates slipping into the new record. Every row gets a fresh id, apart from its source's.
 * libraryUid is null even if the source was imported, so a later import doesn't take the copy for
 * the library's procedure.
 */
export function saveTemplate(
  context: Context,
  { title: name, description, rows }: Pick<FormTemplateRow, "title" | "description" | "rows">,
): FormTemplateRow {
  const { db } = context;
  return db.formTemplates.write({
    ...created(context),
    title: name,
    description,
    libraryUid: null,
    rows: rows.map(({ type, label, isDateAndTime, choices, attachmentId, meterId }) => ({
      id: db.nextId(),
      type,
      label,
      isDateAndTime,
      choices,
      attachmentId,
      meterId,
    })),
  });
}

/**
 * The callback receives the stored row, so a patch can build on it, as removing a field does with
 * rows. updatedAt comes last in the spread and wins over one in the patch.
 */
function changeTemplate(
  context: Context,
  id: number,
  change: (before: FormTemplateRow) => Partial<FormTemplateRow>,
) {
  const { formTemplates } = context.db;
  const before = own(context, formTemplates, id);
  return formTemplates.update(before, { ...change(before), updatedAt: context.now() });
}

/**
 * Makes two lists of rows comparable by content. Ids are left out because a form's rows have their
 * own and would never match the template's. attachmentId is left out too, so a new attachment
 * alone is no difference. Order counts: two swapped questions give another string.
 */
const questions = (rows: readonly FormField[]) =>
  JSON.stringify(
    rows.map(({ type, label, choices, isDateAndTime, meterId }) => [
      type,
      label,
      choices,
      isDateAndTime,
      meterId,
    ]),
  );

export const procedureResolvers: Resolvers = {
  Query: fields<unknown>({
    formTemplate: (_, { id }: { id: number }, context) => context.find(context.db.formTemplates, id),
  }),

  Organization: fields<OrganizationRow>({
    procedureTemplates: (
      { id },
      {
        filters,
        pagination,
      }: { filters?: IFormTemplatesFilters | null; pagination?: IPaginationInput | null },
      { db },
    ) =>
      page(
        db.formTemplates
          .of(id)
          .filter(
            (row) =>
              isThere(row) &&
              contains(row.title, filters?.title) &&
              (!filters?.creatorId || row.creatorId === filters.creatorId),
          )
          .toSorted((a, b) => (nameKey(a.title) < nameKey(b.title) ? -1 : 1)),
        pagination,
      ),
  }),

  FormTemplate: fields<FormTemplateRow>({
    description: ({ description }, _, context) => tokenized(description, context),
    creator: ({ creatorId }, _, { db }) => db.users.get(creatorId),
    organization: ({ organizationId }, _, { db }) => db.organizations.get(organizationId),
    canEdit: (_, __, { rights }) => rights.procedureTemplates.edit,
    canArchive: (_, __, { rights }) => rights.procedureTemplates.edit,
  }),

  FormTemplateRow: fields<FormField>({
    attachment: ({ attachmentId }, _, { db }) => db.attachments.get(attachmentId),
    meter: ({ meterId }, _, { db }) => db.meters.get(meterId),
  }),

  Mutation: fields<unknown>({
    createFormTemplate: mutation(
      ({ procedureTemplates }) => procedureTemplates.create,
      ({ input }: IMutationCreateFormTemplateArgs, context) => {
        const rows = toFields(context, input.form?.rows);
        if (rows.length === 0) refuse("At least one field is required.", "rows");
        const name = title(input.form?.title, "title", TITLE_LIMIT);
        return {
          form: saveTemplate(context, { title: name, description: freeText(input.form?.description), rows }),
        };
      },
    ),
    editFormTemplateTitle: mutation(
      ({ procedureTemplates }) => procedureTemplates.edit,
      ({ templateId, ...input }: IMutationEditFormTemplateTitleArgs, context) => ({
        form: changeTemplate(context, templateId, () => ({
          ...given("title", input.title, (value) => title(value, "title", TITLE_LIMIT)),
          ...given("description", input.description, (value) => freeText(value)),
        })),
      }),
    ),
    archiveFormTemplate: mutation(
      ({ procedureTemplates }) => procedureTemplates.edit,
      ({ templateId, archive }: IMutationArchiveFormTemplateArgs, context) => ({
        form: changeTemplate(context, templateId, () => archived(context, archive)),
      }),
    ),
    upsertFormTemplateRow: mutation(
      ({ procedureTemplates }) => procedureTemplates.edit,
      ({ templateId, input }: IMutationUpsertFormTemplateRowArgs, context) => {
        // Fetched here as well as in changeTemplate, because upsertField needs the current rows
        // and yields two things: the full list to store and the single field to return.
        const before = own(context, context.db.formTemplates, templateId);
        const row = input.row ?? {};
        const upsert = upsertField(before.rows, row, input.index, (field) => toField(context, row, field));
        return {
          form: changeTemplate(context, templateId, () => ({ rows: upsert.fields })),
          row: upsert.field,
        };
      },
    ),
    archiveFormTemplateRow: mutation(
      ({ procedureTemplates }) => procedureTemplates.edit,
      ({ templateId, rowId }: IMutationArchiveFormTemplateRowArgs, context) => ({
        form: changeTemplate(context, templateId, ({ rows }) => ({ rows: removeField(rows, rowId) })),
      }),
    ),
    copyFormToTemplate: mutation(
      ({ procedureTemplates }) => procedureTemplates.create,
      ({ input }: IMutationCopyFormToTemplateArgs, context) => {
        // A work order's form passes on its title unchanged; a copied template gets a suffix, so
        // "Forklift Daily Check" becomes "Forklift Daily Check (Copy)".
        if (input.fromType === "WORK_ORDER_FORM")
          return { form: saveTemplate(context, ownForm(context, input.fromId)) };
        const source = own(context, context.db.formTemplates, input.fromId);
        return { form: saveTemplate(context, { ...source, title: `${source.title} (Copy)` }) };
      },
    ),
    updateOpenWorkOrderTemplate: mutation(
      ({ procedureTemplates }) => procedureTemplates.edit,
      ({ input }: IMutationUpdateOpenWorkOrderTemplateArgs, context) => {
        const { db } = context;
        const template = own(context, db.formTemplates, input.templateId);
        const counts = { updatedCount: 0, filledCount: 0, upToDateCount: 0 };
        for (const form of db.forms.of(template.organizationId)) {
          const workOrder = db.workOrders.get(form.workOrderId);
          const isOpen = workOrder && !workOrder.archivedAt && workOrder.status !== "DONE";
          // Forms skipped here, such as those of archived or finished work orders or ones their
          // work order doesn't point at, appear in none of the three counts.
          if (form.formTemplateId !== template.id || !isOpen || workOrder.formId !== form.id) continue;
          // Somebody may be typing in a field that stays. The meter may have been picked for this work order.
          const kept = new Map(form.rows.map((row) => [row.formTemplateRowId, row]));
          // Follows the template's order and matches on the template row's id. With template rows
          // 11 and 12 and form rows made from 10 and 11, the row for 11 keeps its id in the form,
          // 12 gets a new id and the one from 10 drops out.
          const rows = template.rows.map((field) => {
            const { id = db.nextId(), meterId = null } = kept.get(field.id) ?? {};
            // The template's meter wins. One picked on the form fills in only where the template
            // names none, so that such a pick isn't seen as a difference below.
            return blankField(id, { ...field, meterId: field.meterId ?? meterId }, field.id);
          });
          // Comes before the lastFilledAt check, so a filled form that already matches counts as
          // up to date. Filled forms that differ are counted but not written, because the blank
          // rows would replace their answers.
          if (form.title === template.title && questions(form.rows) === questions(rows)) {
            counts.upToDateCount++;
          } else if (form.lastFilledAt !== null) {
            counts.filledCount++;
          } else {
            const { title: name, description } = template;
            db.forms.update(form, { title: name, description, rows, updatedAt: context.now() });
            counts.updatedCount++;
          }
        }
        return counts;
      },
    ),
    importProcedureFromGpl: mutation(
      () => true,
      ({ input }: IMutationImportProcedureFromGplArgs, context) => {
        const { db, userId } = context;
        const uid = title(input.uid, "uid");
        const [procedure] = library;
        const ids = input.organizationIds ?? [];
        // Rights are checked here for each organization in the input, as the mutation's own check
        // lets everybody in. This precedes the writes: with ids 3 and 7 and the right only in 3,
        // neither gets a template.
        const isForbidden = (id: number) => !rightsOf(membershipOf(db, userId, id)).procedureTemplates.create;
        if (!procedure || ids.length === 0 || ids.some(isForbidden)) {
          refuse("You can't add procedures to this organization.", "organizationIds");
        }
        const known = ids.flatMap((id) => db.formTemplates.of(id).filter((row) => row.libraryUid === uid));
        // If 3 has a template with this uid and 7 doesn't, the answer holds 3's existing one and a
        // new one for 7, with alreadyExists false. Repeating the import adds nothing and gives
        // true. organizationId must follow created in the spread to replace the one from there.
        const added = ids
          .filter((id) => !known.some((row) => row.organizationId === id))
          .map((organizationId) =>
            db.formTemplates.write({
              ...created(context),
              organizationId,
              title: procedure.title,
              description: procedure.description,
              libraryUid: uid,
              rows: procedure.rows.map((label) => ({
                id: db.nextId(),
                type: "RADIO_STANDARD_TEST",
                label,
                isDateAndTime: false,
                choices: choicesOf("RADIO_STANDARD_TEST", []),
                attachmentId: null,
                meterId: null,
              })),
            }),
          );
        return { formTemplates: [...known, ...added], alreadyExists: added.length === 0 };
      },
    ),
  }),
};
