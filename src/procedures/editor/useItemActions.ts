import { useState } from "react";
import { IFormRowType, IMeasurementType } from "#/data/schema.generated";
import type { FormItem } from "#/data/store/formTemplateForm";
import { useTranslation } from "#/i18n/i18n";
import { quoteString2 } from "#/i18n/quotes";
import { getMeterPicker } from "#/layouts/meters";
import { hideKeyboard } from "#/platform/controls/keyboard";
import { showAlert } from "#/platform/controls/showAlert";
import { navigation } from "#/platform/navigation/navigation";
import type { Editing, ItemActions, SelectedEntityIds } from "#/procedures/editor/editorProps";
import type { EditorFocus } from "#/procedures/editor/useEditorFocus";
import { useHasLeft } from "#/ui/hooks/useHasLeft";
import { useMemoizedCallback } from "#/platform/runtime/useMemoizedCallback";

interface Host extends Editing {
  componentId: string;
  selectedEntityIds?: SelectedEntityIds;
}

export function useItemActions(host: Host, focus: EditorFocus): ItemActions {
  const { t, i18n } = useTranslation();
  const hasLeft = useHasLeft();

  const change = useMemoizedCallback((localId: string, changes: Partial<FormItem>) => {
    // An upload may end after the editor was left. A field that is saved by itself has waited for that.
    if (hasLeft() && !host.onItemSave) return;
    const isFocused = localId === focus.id && !hasLeft();
    if (isFocused) focus.markDirty();
    host.onItemChange(localId, changes);
    if (!isFocused && "attachment" in changes) host.onItemSave?.(localId);
  });

  const remove = useMemoizedCallback((localId: string) => {
    focus.clear();
    host.onItemRemove(localId);
  });

  const latest: ItemActions = {
    change,
    focus: useMemoizedCallback((localId) => void focus.moveTo(localId)),
    save: useMemoizedCallback(() => void focus.save()),

    endEditing: useMemoizedCallback(({ localId, label, type }) => {
      host.onItemBlur?.(label, localId);
      // A heading has nothing but its text to edit.
      if (type === IFormRowType.Header && host.onItemSave) focus.leave(localId);
    }),

    cancel: useMemoizedCallback((localId) => {
      focus.clear();
      host.onItemCancel?.(localId);
    }),

    awaitUpload: useMemoizedCallback((upload) => host.onItemUpload?.(upload)),

    askToRemove: useMemoizedCallback(({ localId, label, type }) => {
      hideKeyboard();
      const question = label.trim()
        ? t("procedures-form::prompt.removeItemName", { itemName: quoteString2(i18n, label) })
        : t(`procedures-form::prompt.${type === IFormRowType.Header ? "removeHeader" : "removeField"}`);
      showAlert("", question, [
        { text: t("actions.cancel"), style: "cancel" },
        { text: t("actions.remove"), style: "destructive", onPress: () => remove(localId) },
      ]);
    }),

    pickMeter: useMemoizedCallback(({ localId, meter }) => {
      hideKeyboard();
      // The pick is saved with the focused field.
      if (!focus.moveTo(localId)) return;
      void navigation.push(
        host.componentId,
        getMeterPicker({
          pickedValues: meter ? [meter] : [],
          selectedEntityIds: host.selectedEntityIds,
          singleOnly: true,
          types: [IMeasurementType.Manual],
          onPick: ([picked]) => change(localId, { meter: picked ?? null }),
        }),
      );
    }),
  };

  const [actions] = useState(latest);
  return actions;
}
