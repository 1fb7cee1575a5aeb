/*
 * Holds the screen on which a new procedure template is built and saved. The form lives in a
 * stored draft under NEW_FORM_ID; the builder changes it through the editing props, and the button
 * in the navigation bar runs create(). That checks the fields, sends the mutation through
 * saveDraft, closes the screen and then either hands the new template to onDone or opens its
 * details.
 */
import { useState } from "react";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { NEW_FORM_ID } from "#/data/store/createFormSlice";
import { useTexts } from "#/i18n/entityLabels";
import { makeFormCreateButton } from "#/layouts/buttons";
import { getFormTemplateDetails } from "#/layouts/procedures";
import type { PropsOf } from "#/layouts/screens";
import { HOME_TAB_ID } from "#/layouts/tabs";
import { Analytics } from "#/outside/Analytics";
import { navigation } from "#/platform/navigation/navigation";
import { FormTemplateFormBuilder } from "#/procedures/editor/FormTemplateFormBuilder";
import { useProcedureDraft } from "#/procedures/editor/hosts/useProcedureDraft";
import { findProcedureErrors, isItemUploading } from "#/procedures/editor/itemRules";
import { toRowInput } from "#/procedures/shared/rowInputs";
import { useCreateFormTemplate } from "#/procedures/templates/operations/mutations";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { AutoFocusInputProvider } from "#/ui/inputs/AutoFocusInputProvider";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";

const SUBMIT_BUTTON_ID = "SubmitFormTemplateForm";

export function FormTemplateCreateContainer({
  componentId,
  onDone,
  defaultTitle,
  defaultData,
}: PropsOf<"screens.formtemplate.create">) {
  const { t, labels } = useTexts();
  const { organization } = useAuthUserRole();
  const { form, onChangeForm, editing, saveDraft } = useProcedureDraft(NEW_FORM_ID, {
    start: { ...(defaultTitle && { title: defaultTitle }), ...defaultData },
    outlivesForm: true,
  });
  // Decided once, at the first render, so that adding the first field doesn't change the autofocus
  // of a screen already in use.
  const [isFresh] = useState(!form.formItems?.length);
  const createTemplate = useCreateFormTemplate({ form, onChangeForm });
  const { submit } = useSubmission({ locksScreen: true });
  // The title used when none is typed. It is made once, so it keeps the date on which the screen
  // was opened.
  const [datedTitle] = useState(
    () =>
      `${t("procedures::procedureTemplate", { ...labels, count: 1 })} – ${new Date().toLocaleDateString()}`,
  );

  async function create() {
    const { title, description, formItems = [] } = form;
    // A field whose file is still on its way stops the save without a message; the button has to
    // be pressed again afterwards.
    if (formItems.some(isItemUploading)) return;
    const errors = findProcedureErrors(t, formItems);
    if (errors.length > 0) return showErrorAlert(errors);

    // A title of nothing but spaces is trimmed to an empty one and gives way to the dated title.
    const input = {
      form: { title: title?.trim() || datedTitle, description, rows: formItems.map(toRowInput) },
      organizationId: organization?.id,
    };
    // When nothing comes back, the screen stays open and neither tracking nor navigation happens.
    const saved = await saveDraft(runSingleMutation(createTemplate(input), { requires: "form" }));
    if (!saved) return;

    Analytics.trackMutation("formtemplate.create", {
      numberOfFields: formItems.length,
      hasTitle: !!title,
    });
    // Closing comes before onDone, and its return is waited for only when there is a caller to go
    // back to.
    const wasOpen = await navigation.close(componentId, { waitsForReturn: !!onDone });
    const template = saved.form;
    // If the screen was no longer open, the user has moved on: the template is saved, but neither
    // the callback nor the push follows.
    if (!template || !wasOpen) return;
    if (onDone) onDone(template);
    else await navigation.push(HOME_TAB_ID.TAB_SETTINGS, getFormTemplateDetails(template.id));
  }

  useNavigationButtonPress(() => void submit(create), componentId, SUBMIT_BUTTON_ID);

  return (
    <AutoFocusInputProvider componentId={componentId} autoFocus={isFresh}>
      {(inputRef) => (
        <FormTemplateFormBuilder
          {...editing}
          componentId={componentId}
          mode="create"
          insideTemplate
          form={form}
          inputRef={inputRef}
          getSubmitButton={() => makeFormCreateButton(SUBMIT_BUTTON_ID)}
        />
      )}
    </AutoFocusInputProvider>
  );
}
