import { IWorkOrderPriority } from "#/data/schema.generated";
import type { WorkOrderFormDraft } from "#/data/store/workOrderForm";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { useWorkOrderPriorityLabels } from "#/i18n/useWorkOrderPriorityLabels";
import { useOrganizationFlags } from "#/session/organizationFlags";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { useRequiredFields } from "#/session/requiredFields";
import { useEntityForm } from "#/ui/entities/useEntityForm";
import { getFormErrors } from "#/workorders/shared/form/getFormErrors";
import { canListAssignees } from "#/workorders/shared/form/canListAssignees";
import { isPartsModuleAvailable } from "#/workorders/shared/form/isPartsModuleAvailable";
import { countMissingMeters } from "#/workorders/shared/form/procedureOfDraft";
import type { WorkOrderFormErrors } from "#/workorders/shared/form/view/rowProps";

interface Options {
  componentId: string;
  values: WorkOrderFormDraft;
  isEdit: boolean;
  /** The stored work order is completed, which locks its parts and its schedule. */
  isDone: boolean;
  canSelectRequester: boolean;
  canEditProcedure: boolean;
  onSubmit: () => Promise<unknown>;
}

/** Runs the top bar's button, and gives what is to be shown of the form's errors. */
export function useWorkOrderSubmit({ componentId, values, isEdit, isDone, onSubmit, ...rights }: Options) {
  const { t, i18n } = useTranslation();
  const flags = useOrganizationFlags();
  const { labels: priorityLabels, options: priorities } = useWorkOrderPriorityLabels();
  // An organization that requires a priority may have hidden "None", and with it its name.
  const namesNone = priorities.some(({ value }) => value === IWorkOrderPriority.None);
  const found = getFormErrors(values, {
    i18n,
    labels: useEntityLabels(),
    noPriorityLabel: namesNone ? priorityLabels.NONE : t("workOrders::priorityLabel", { priority: "none" }),
    required: useRequiredFields().workOrder,
    offered: {
      assignees: canListAssignees(useOrganizationPermissions()),
      parts: isPartsModuleAvailable(flags) && !isDone,
      procedure: rights.canEditProcedure,
      recurrence: !isDone,
      requester: rights.canSelectRequester,
      vendors: !!flags.vendorModuleEnabled,
    },
  });
  const { banner, getError } = useEntityForm<string>({
    componentId,
    submitButtonId: "SubmitWorkOrderForm",
    isEdit,
    attachments: values.clientAttachments,
    errors: found,
    onSubmit,
  });
  const errors: WorkOrderFormErrors = Object.fromEntries(
    Object.keys(found).map((field) => [field, getError(field)]),
  );
  // A missing meter is easily overlooked: its error shows even before the first press.
  return {
    banner,
    errors: countMissingMeters(values.inputForm) > 0 ? { ...errors, inputForm: found.inputForm } : errors,
  };
}
