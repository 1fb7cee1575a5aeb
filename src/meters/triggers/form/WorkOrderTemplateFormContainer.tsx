import type { FormUpdate } from "#/data/store/createFormSlice";
import type { WorkOrderFormDraft } from "#/data/store/workOrderForm";
import { useTexts } from "#/i18n/entityLabels";
import { getFormTemplateListPicker } from "#/layouts/procedures";
import { getWorkOrderFieldsFormCreate } from "#/layouts/workOrders";
import { showAlert } from "#/platform/controls/showAlert";
import { navigation } from "#/platform/navigation/navigation";
import { getThumbnailLocalIdAndClientAttachmentsForFormChange } from "#/ui/attachments/attachmentsOfForm";
import { getShownValues } from "#/workorders/shared/form/getShownValues";
import { useWorkOrderPickers } from "#/workorders/shared/form/useWorkOrderPickers";
import { WorkOrderFormView } from "#/workorders/shared/form/WorkOrderFormView";

interface Props {
  componentId: string;
  mode: "create" | "edit";
  /** The id of the draft, which the procedure's builder reads, too. */
  formId: string;
  form: WorkOrderFormDraft;
  defaultForm: WorkOrderFormDraft;
  errors: { title?: string; inputForm?: string };
  onChange: (update: FormUpdate<WorkOrderFormDraft>) => void;
}

/** A work order's form without dates, recurrence, requester and custom fields. */
export function WorkOrderTemplateFormContainer({ formId, ...props }: Props) {
  const { t, labels } = useTexts();
  const pickers = useWorkOrderPickers(props);
  const { componentId, form, defaultForm, onChange } = props;

  /** Hands over the procedure without its id. With an id only that is sent, and the builder's changes would be lost. */
  function openBuilder() {
    const { inputForm } = getShownValues(form, defaultForm);
    const procedure = inputForm ? { ...inputForm, id: undefined } : undefined;
    void navigation.push(componentId, getWorkOrderFieldsFormCreate({ formId, form: procedure, onChange }));
  }

  const pickTemplate = () =>
    void navigation.push(
      componentId,
      getFormTemplateListPicker({
        backButton: " ",
        onPick: (picked) => onChange({ inputForm: { ...picked, id: picked.formTemplateId ?? undefined } }),
      }),
    );

  const confirmDetach = () =>
    showAlert(
      t("actions.confirm"),
      t("meters::removeAttachmentWarning", { procedure: labels.procedure.toLowerCase() }),
      [
        { text: t("actions.cancel"), style: "cancel" },
        {
          text: t("actions.remove"),
          style: "destructive",
          onPress: () => onChange({ inputForm: null, saveFormAsTemplate: undefined }),
        },
      ],
    );

  return (
    <WorkOrderFormView
      {...props}
      {...pickers}
      canEditProcedure
      onAttachmentsChange={(update) =>
        onChange((old) => getThumbnailLocalIdAndClientAttachmentsForFormChange(old, defaultForm, update))
      }
      onGoToFormBuilder={openBuilder}
      onGoToFormTemplatePick={pickTemplate}
      onDetachProcedure={confirmDetach}
    />
  );
}
