import { IWorkOrderPriority } from "#/data/schema.generated";
import type { WorkOrderFormDraft } from "#/data/store/workOrderForm";
import type { EntityKind, EntityLabels } from "#/i18n/entityLabels";
import type { I18n } from "#/i18n/i18n";
import { isValidRequiredWorkOrderField, type WorkOrderRequiredField } from "#/session/requiredFields";
import { findMeterError } from "#/workorders/shared/form/procedureOfDraft";
import type { WorkOrderFormErrors } from "#/workorders/shared/form/view/rowProps";

interface Rules {
  i18n: I18n;
  labels: EntityLabels;
  /** The organization's name for "no priority". */
  noPriorityLabel: string;
  /** Names that the app doesn't know are ignored. */
  required: readonly string[];
  /** False for what this form doesn't let the person choose: nobody could mend that error. */
  offered: Partial<Record<WorkOrderRequiredField, boolean>>;
}

function getRequirements(
  form: WorkOrderFormDraft,
  { i18n: { t }, labels, ...rules }: Rules,
): Record<WorkOrderRequiredField, [field: keyof WorkOrderFormDraft, isMet: unknown, text: string]> {
  const lower = (kind: EntityKind) => labels[kind].toLowerCase();
  return {
    asset: ["asset", form.asset, t("work-orders-form::errors.asset", { asset: lower("asset") })],
    assignees: [
      "assignees",
      form.assignees?.length,
      t("work-orders-form::errors.assignee", { team: lower("team") }),
    ],
    attachments: [
      "clientAttachments",
      // A file whose upload failed isn't sent.
      form.clientAttachments?.some(({ status }) => status !== "CANCELLED"),
      t("work-orders-form::errors.attachment"),
    ],
    description: ["description", form.description, t("work-orders-form::errors.description")],
    dueDate: ["dueDate", form.dueDate?.date, t("work-orders-form::errors.dueDate")],
    location: [
      "location",
      form.location,
      t("work-orders-form::errors.location", { location: lower("location") }),
    ],
    parts: ["parts", form.parts?.length, t("work-orders-form::errors.part", { part: lower("part") })],
    priority: [
      "priority",
      form.priority !== IWorkOrderPriority.None,
      t("work-orders-form::errors.priority", { priority: rules.noPriorityLabel }),
    ],
    procedure: [
      "inputForm",
      form.inputForm,
      t("work-orders-form::errors.procedure", { procedure: lower("procedure") }),
    ],
    recurrence: ["recurrence", form.recurrence, t("work-orders-form::errors.recurrence")],
    requester: ["requester", form.requester, t("work-orders-form::errors.requester")],
    status: ["status", form.status, t("work-orders-form::errors.status")],
    tags: [
      "selectedTags",
      form.selectedTags?.length,
      t("work-orders-form::errors.tags", { category: lower("category") }),
    ],
    vendors: [
      "vendors",
      form.vendors?.length,
      t("work-orders-form::errors.vendors", { vendor: lower("vendor") }),
    ],
  };
}

/** What keeps the work order from being saved, in the order in which the banner tells it. */
export function getFormErrors(form: WorkOrderFormDraft, rules: Rules): WorkOrderFormErrors {
  const {
    i18n: { t },
    labels,
  } = rules;
  const errors: WorkOrderFormErrors = {};
  const requirements = getRequirements(form, rules);
  for (const name of rules.required.filter(isValidRequiredWorkOrderField)) {
    const [field, isMet, text] = requirements[name];
    errors[field] = isMet || rules.offered[name] === false ? undefined : text;
  }
  if (!form.title?.trim())
    errors.title = t("work-orders-form::errors.title", { workOrder: labels.workOrder.toLowerCase() });
  if (rules.offered.procedure !== false) errors.inputForm ??= findMeterError(t, labels, form.inputForm);
  return errors;
}
