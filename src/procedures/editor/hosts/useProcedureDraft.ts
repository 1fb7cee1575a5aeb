import type { FormId } from "#/data/store/createFormSlice";
import { formTemplateForm, type FormTemplateForm } from "#/data/store/formTemplateForm";
import { useTexts } from "#/i18n/entityLabels";
import { useDraftEditing } from "#/procedures/editor/hosts/useDraftEditing";
import { type DraftOptions, useDraft } from "#/ui/entities/useDraft";
import { askAboutDraft } from "#/ui/feedback/askAboutDraft";

/** The draft of a procedure that is sent as a whole, and how the editor changes it. */
export function useProcedureDraft(formId: FormId, options: DraftOptions<FormTemplateForm>) {
  const { t, labels } = useTexts();
  const { form, onChangeForm, ...draft } = useDraft(formTemplateForm, formId, {
    onUnfinished: (startOver) =>
      askAboutDraft(startOver, {
        question: t("procedures-form::prompt.continueDraft", labels),
        tag: "FormTemplate",
      }),
    ...options,
  });

  return { ...draft, form, onChangeForm, editing: useDraftEditing(onChangeForm, form.formItems) };
}
