import { useState } from "react";
import type { FormId } from "#/data/store/createFormSlice";
import { useDidMount } from "#/ui/hooks/useDidMount";

const openForms = new Set<string>();

function findFreeId(formId: FormId): string {
  let id = String(formId);
  for (let number = 2; openForms.has(id); number++) id = `${formId}-${number}`;
  return id;
}

/**
 * The id of a stored draft that only its own form reads. A notification may lead to something whose form is open already:
 * a second form then gets a draft of its own, and leaves the first one alone.
 */
export function useOwnFormId(formId: FormId): string {
  const [id] = useState(() => findFreeId(formId));
  useDidMount(() => {
    openForms.add(id);
    return () => void openForms.delete(id);
  });
  return id;
}
