import { useState } from "react";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import type { MutationRun } from "#/data/graphql/runSingleMutation";
import { IFormRowType } from "#/data/schema.generated";
import type { FormTemplateForm } from "#/data/store/formTemplateForm";
import { useWorkOrderForm } from "#/data/store/workOrderForm";
import { useTexts } from "#/i18n/entityLabels";
import { makeDoneButton } from "#/layouts/buttons";
import type { ScreenProps } from "#/layouts/screens";
import { showAlert } from "#/platform/controls/showAlert";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import type { SelectedEntityIds } from "#/procedures/editor/editorProps";
import { FormTemplateFormBuilder } from "#/procedures/editor/FormTemplateFormBuilder";
import { useProcedureDraft } from "#/procedures/editor/hosts/useProcedureDraft";
import { findProcedureErrors, isItemUploading, lacksMeter } from "#/procedures/editor/itemRules";
import { makeTemplateFormItemId } from "#/procedures/shared/formItems";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";

type Props = ScreenProps["screens.workorder.form.create"] &
  ComponentProps & {
    selectedEntityIds?: SelectedEntityIds;
    /** Asked last, before the procedure is handed over. */
    onConfirm?: () => Promise<boolean>;
    /** In place of the write into the work order's draft. It closes the screen itself after a success. */
    onOverrideSubmit?: (
      procedure: FormTemplateForm,
      saveAsTemplate: boolean,
    ) => Promise<MutationRun<unknown>>;
  };

const makeEmptyProcedure = (): FormTemplateForm => ({
  title: "",
  formItems: [{ localId: makeTemplateFormItemId(Date.now()), label: "", type: IFormRowType.Check }],
});

/** Composes a procedure; "Done" hands it to the draft of a work order. */
export function WorkOrderFieldsFormCreateContainer({
  componentId,
  formId,
  form: given,
  onChange,
  selectedEntityIds,
  onConfirm,
  onOverrideSubmit,
}: Props) {
  const { t, labels } = useTexts();
  const canCreateTemplates = useOrganizationPermissions().procedureTemplates?.create;
  const { form: draft, onChangeForm } = useWorkOrderForm(formId);
  const [attached] = useState(() => (given ? { ...given, base: given } : draft?.inputForm));
  const [start] = useState(() => attached ?? makeEmptyProcedure());
  // The draft of a new one isn't offered in place of one that was attached meanwhile.
  const { form, editing, settle, saveDraft } = useProcedureDraft(
    `${attached ? "attached" : "new"}-procedure-of-${formId}`,
    // "Cancel" leaves an attached one as it was.
    { start, outlivesForm: !attached },
  );
  const { submit } = useSubmission({ locksScreen: true });

  async function wantsTemplate(): Promise<boolean> {
    if (draft?.inputForm?.formTemplateId) return false;
    if (typeof draft?.saveFormAsTemplate === "boolean") return draft.saveFormAsTemplate;
    if (!canCreateTemplates) return false;
    return new Promise((resolve) =>
      showAlert(
        t("procedures-form::prompt.saveAsTemplate"),
        t("procedures-form::saveAsTemplateText", labels),
        [
          { text: t("actions.no"), style: "cancel", onPress: () => resolve(false) },
          { text: t("actions.yes"), onPress: () => resolve(true) },
        ],
      ),
    );
  }

  async function finish() {
    const { base, formItems = [], ...texts } = form;
    if (formItems.some(isItemUploading)) return;
    const errors = findProcedureErrors(t, formItems);
    if (formItems.some(lacksMeter)) errors.push(t("procedures-form::errors.meterNotSelected", labels));
    if (errors.length > 0) return showErrorAlert(errors);

    const inputForm = { ...texts, formItems, title: form.title?.trim() || t("steps") };
    const saveFormAsTemplate = await wantsTemplate();
    if (onConfirm && !(await onConfirm())) return undefined;
    if (onOverrideSubmit) return saveDraft(onOverrideSubmit(inputForm, saveFormAsTemplate));
    // A draft that was continued may have begun before others changed the stored procedure.
    (onChange ?? onChangeForm)((old) => ({
      inputForm,
      saveFormAsTemplate,
      ...(base && { base: { inputForm: base, ...old.base } }),
    }));
    settle();
    await navigation.pop(componentId);
  }

  useNavigationButtonPress(() => void submit(finish), componentId, "SubmitWorkOrderFieldsForm");

  return (
    <FormTemplateFormBuilder
      {...editing}
      componentId={componentId}
      mode="create"
      insideTemplate={false}
      form={form}
      selectedEntityIds={{
        assetId: draft?.asset?.id ?? selectedEntityIds?.assetId,
        locationId: draft?.location?.id ?? selectedEntityIds?.locationId,
      }}
      getSubmitButton={() => makeDoneButton("SubmitWorkOrderFieldsForm")}
    />
  );
}
