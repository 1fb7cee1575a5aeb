import { useState } from "react";
import type { FormItem, FormTemplateForm } from "#/data/store/formTemplateForm";
import { useTranslation } from "#/i18n/i18n";
import { type Editing, SavingState } from "#/procedures/editor/editorProps";
import { isItemUploading } from "#/procedures/editor/itemRules";
import { useDidMount } from "#/ui/hooks/useDidMount";

type Change = (old: FormTemplateForm) => FormTemplateForm;

/** With other fields, kinds or attachments, or in another order, a procedure is no longer a copy of its template. */
const leaveTemplate = (old: FormTemplateForm) => (old.formTemplateId ? { formTemplateId: null } : {});

export const changeDraftItem =
  (localId: string, changes: Partial<FormItem>): Change =>
  (old) => {
    const item = old.formItems?.find((other) => other.localId === localId);
    if (!item) return {};
    const differs =
      (changes.attachment && changes.attachment !== item.attachment) ||
      (changes.type && changes.type !== item.type);
    const changed = {
      ...item,
      ...changes,
      ...(differs && item.formTemplateRowId ? { formTemplateRowId: null } : {}),
    };
    return {
      formItems: old.formItems?.map((other) => (other === item ? changed : other)),
      ...(differs && leaveTemplate(old)),
    };
  };

/** Editing of a procedure that is sent as a whole. `change` receives functions that give the changed fields. */
export function useDraftEditing(change: (change: Change) => void, items: readonly FormItem[] = []): Editing {
  const { t } = useTranslation();
  const [formSavingState, setSavingState] = useState<Editing["formSavingState"]>({});
  const setError = (localId: string, error?: string) =>
    setSavingState((old) => ({
      ...old,
      [localId]: error ? { savingState: SavingState.ERROR, error } : undefined,
    }));

  useDidMount(() => {
    // Whoever has left the editor, or the app's end, has broken off the upload. It would hold its field for ever.
    for (const { localId } of items.filter(isItemUploading)) {
      change(changeDraftItem(localId, { attachmentProgress: null }));
      setError(localId, t("attachments::errors.imageCouldNotBeUploaded"));
    }
  });

  const changeItems = (getItems: (old: FormItem[]) => FormItem[]) =>
    change((old) => ({ formItems: getItems(old.formItems ?? []), ...leaveTemplate(old) }));

  return {
    formSavingState,
    onTitleChange: (title) => change(() => ({ title })),
    onDescriptionChange: (description) => change(() => ({ description })),
    onItemAdd: (item) => changeItems((items) => [...items, item]),
    onItemChange(localId, changes) {
      change(changeDraftItem(localId, changes));
      if (changes.attachment) setError(localId);
    },
    onItemRemove: (localId) => changeItems((items) => items.filter((item) => item.localId !== localId)),
    onItemMove: (items) => changeItems(() => items),
    onItemBlur: (text, localId) =>
      setError(localId, text.trim() ? undefined : t("procedures-form::errors.fieldName")),
  };
}
