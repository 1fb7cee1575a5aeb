import { useState } from "react";
import type { FormItem, FormTemplateForm } from "#/data/store/formTemplateForm";
import { useTranslation } from "#/i18n/i18n";
import { type Editing, SavingState } from "#/procedures/editor/editorProps";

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
export function useDraftEditing(change: (change: Change) => void): Editing {
  const { t } = useTranslation();
  const [formSavingState, setSavingState] = useState<Editing["formSavingState"]>({});

  const changeItems = (getItems: (old: FormItem[]) => FormItem[]) =>
    change((old) => ({ formItems: getItems(old.formItems ?? []), ...leaveTemplate(old) }));

  return {
    formSavingState,
    onTitleChange: (title) => change(() => ({ title })),
    onDescriptionChange: (description) => change(() => ({ description })),
    onItemAdd: (item) => changeItems((items) => [...items, item]),
    onItemChange: (localId, changes) => change(changeDraftItem(localId, changes)),
    onItemRemove: (localId) => changeItems((items) => items.filter((item) => item.localId !== localId)),
    onItemMove: (items) => changeItems(() => items),
    onItemBlur: (text, localId) =>
      setSavingState((old) => ({
        ...old,
        [localId]: text.trim()
          ? undefined
          : { savingState: SavingState.ERROR, error: t("procedures-form::errors.fieldName") },
      })),
  };
}
