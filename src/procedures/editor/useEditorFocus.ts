import { useRef, useState } from "react";
import type { FormItem } from "#/data/store/formTemplateForm";
import { hideKeyboard } from "#/platform/controls/keyboard";
import { addAppStateListener } from "#/platform/device/appState";
import { isItemUploading } from "#/procedures/editor/itemRules";
import { useDidMount } from "#/ui/hooks/useDidMount";
import { useMemoizedCallback } from "#/platform/runtime/useMemoizedCallback";
import { useWillUnmount } from "#/ui/hooks/useWillUnmount";

export type EditorFocus = ReturnType<typeof useEditorFocus>;

/** Which section is being edited. Leaving one saves it, so one whose attachment is uploading can't be left. */
export function useEditorFocus(items: readonly FormItem[], onSave?: (sectionId: string) => void) {
  const [focused, setFocused] = useState({ id: "", dirty: false });
  // One input's blur and the next one's focus come before the next render, in either order.
  const current = useRef("");

  function set(id: string) {
    current.current = id;
    setFocused({ id, dirty: false });
  }

  function moveTo(id: string): boolean {
    const left = current.current;
    if (left === id) return true;
    if (isItemUploading(items.find(({ localId }) => localId === left))) return false;
    set(id);
    if (left) onSave?.(left);
    return true;
  }

  // Whoever closes the editor leaves its field, too.
  useWillUnmount(() => void moveTo(""));

  // The system may end the app in the background, such as behind the camera.
  const saveOpen = useMemoizedCallback(() => {
    const open = current.current;
    if (moveTo("")) set(open);
  });
  useDidMount(() => addAppStateListener(() => {}, saveOpen));

  return {
    ...focused,
    /** False if the focused field is gone: it was new and refused, or somebody else has removed it. */
    isOnSection:
      focused.id === "title" ||
      focused.id === "description" ||
      items.some(({ localId }) => localId === focused.id),
    moveTo,
    /** The section's input has lost the keyboard, perhaps to another one. */
    leave: (id: string) => void (current.current === id && moveTo("")),
    /** Gives false if the focus has to stay. */
    save(): boolean {
      hideKeyboard();
      return moveTo("");
    },
    /** Without saving. */
    clear() {
      set("");
      hideKeyboard();
    },
    markDirty: () => setFocused((old) => (old.dirty ? old : { ...old, dirty: true })),
  };
}
