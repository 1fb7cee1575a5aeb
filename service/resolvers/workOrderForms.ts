import type {
  IMutationArchiveWorkOrderFormRowArgs,
  IMutationEditWorkOrderFormTitleArgs,
  IMutationFillWorkOrderFormRowArgs,
  IMutationUpsertWorkOrderFormRowArgs,
} from "#/data/schema.generated";
import type { Context } from "../Context";
import type { FilledField, WorkOrderFormRow } from "../data/rows";
import { fillField } from "../rules/fillForm";
import { ownForm, removeField, toField, upsertField } from "../rules/formInput";
import { blankField } from "../rules/forms";
import { everybody, mutation, refuse } from "../graphql/mutation";
import { fields, type Resolvers } from "../graphql/resolvers";
import { freeText, given, title } from "../rules/input";
import { ownWorkOrder } from "./workOrderChanges";

/** Changes the questions of a procedure; the work order counts as changed too. */
function change(
  context: Context,
  formId: number,
  patch: (form: WorkOrderFormRow) => Partial<WorkOrderFormRow>,
) {
  const { db } = context;
  const form = ownForm(context, formId);
  const before = ownWorkOrder(context, form.workOrderId, "canEditProcedure");
  const updatedAt = context.now();
  db.forms.update(form, { ...patch(form), updatedAt });
  return { workOrder: db.workOrders.update(before, { updatedAt }) };
}

export const workOrderFormResolvers: Resolvers = {
  Mutation: fields<unknown>({
    fillWorkOrderFormRow: mutation(
      everybody,
      ({ rowId, input }: IMutationFillWorkOrderFormRowArgs, context) => {
        const { db } = context;
        const [form] = db.formsByField.get(rowId);
        const before = form && ownWorkOrder(context, form.workOrderId, "canFillProcedure");
        if (!form || before?.formId !== form.id)
          refuse("This field isn't there any more.", "rowId", String(rowId));
        const { row } = fillField(context, form, rowId, input ?? {});
        return { row, workOrder: db.workOrders.update(before, { updatedAt: context.now() }) };
      },
    ),
    editWorkOrderFormTitle: mutation(
      everybody,
      ({ formId, title: name, description }: IMutationEditWorkOrderFormTitleArgs, context) =>
        change(context, formId, () => ({
          ...given("title", name, (value) => title(value, "title", 512)),
          ...given("description", description, (value) => freeText(value)),
        })),
    ),
    upsertWorkOrderFormRow: mutation(
      everybody,
      ({ formId, input }: IMutationUpsertWorkOrderFormRowArgs, context) => {
        const row = input.row ?? {};
        const make = (before: FilledField | undefined): FilledField => {
          const field = toField(context, row, before);
          const templateRowId =
            row.formTemplateRowId === undefined ? before?.formTemplateRowId : row.formTemplateRowId;
          // Another kind of question needs another answer.
          if (!before || before.type !== field.type)
            return blankField(field.id, field, templateRowId ?? null);
          return { ...before, ...field, formTemplateRowId: templateRowId ?? null };
        };
        const upsert = upsertField(ownForm(context, formId).rows, row, input.index, make);
        return { ...change(context, formId, () => ({ rows: upsert.fields })), row: upsert.field };
      },
    ),
    archiveWorkOrderFormRow: mutation(
      everybody,
      ({ formId, rowId }: IMutationArchiveWorkOrderFormRowArgs, context) =>
        change(context, formId, ({ rows }) => ({ rows: removeField(rows, rowId) })),
    ),
  }),
};
