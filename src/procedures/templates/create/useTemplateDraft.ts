import { useState } from "react";
import { NEW_FORM_ID } from "#/data/store/createFormSlice";
import { useFormTemplateForm } from "#/data/store/formTemplateForm";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import type { ScreenProps } from "#/layouts/screens";
import { isItemUploading } from "#/procedures/editor/itemRules";
import { askAboutDraft } from "#/ui/feedback/askAboutDraft";
import { useDidMount } from "#/ui/hooks/useDidMount";

/** The stored draft of a new template. One that is left from an earlier visit is offered to be continued. */
export function useTemplateDraft({
  defaultTitle,
  defaultData,
  skipDraftPopup,
}: Omit<ScreenProps["screens.formtemplate.create"], "onDone">) {
  const { t } = useTranslation();
  const labels = useEntityLabels();
  const { form = {}, onChangeForm } = useFormTemplateForm(NEW_FORM_ID);
  const [hadDraft] = useState(!!(form.title || form.description || form.formItems?.length));

  function seed() {
    if (defaultTitle || defaultData)
      onChangeForm({ ...(defaultTitle && { title: defaultTitle }), ...defaultData });
  }

  function startOver() {
    onChangeForm(null);
    seed();
  }

  useDidMount(() => {
    // An upload that the app's end broke off would hold its field for ever.
    if (form.formItems?.some(isItemUploading)) {
      onChangeForm({ formItems: form.formItems.map((item) => ({ ...item, attachmentProgress: null })) });
    }
    if (!hadDraft || skipDraftPopup) return seed();
    askAboutDraft("FormTemplate", t("procedures-form::prompt.continueDraft", labels), startOver);
  });

  return { form, onChangeForm, isFresh: !hadDraft };
}
