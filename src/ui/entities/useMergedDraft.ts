import { useEffect, useRef } from "react";
import type { Held } from "#/data/store/createFormSlice";
import { mergeChanges } from "#/ui/entities/mergeChanges";

interface EditDraft<Values> {
  form: Held<Values>;
  onChangeForm: (update: (old: Held<Values>) => Held<Values>) => void;
}

export interface MergedQuery<Data> {
  data?: Data;
  refetch: () => Promise<{ data?: Data; error?: Error }>;
}

/**
 * Gives the function through which an edit is sent. The service takes lists only as a whole, so `send` gets the draft with
 * the person's changes applied to the lists as they are by then: what others have added or removed meanwhile stays.
 * Where the draft has lists, it also gets the data as it is by then.
 */
export function useMergedDraft<Values extends object, Data>(
  { form, onChangeForm }: EditDraft<Values>,
  { data, refetch }: MergedQuery<Data>,
  toForm: (data: Data) => Values | null | undefined,
) {
  const { base = {} } = form;
  const stored = data && toForm(data);
  const shown = useRef(stored);
  useEffect(() => {
    const begun = Object.entries(shown.current ?? {}).filter(([field]) => field in form && !(field in base));
    if (begun.length > 0)
      onChangeForm((old) => ({ ...old, base: { ...Object.fromEntries(begun), ...old.base } }));
    shown.current = stored;
  });

  return async <Answer>(
    send: (merged: Partial<Values>, fresh?: Data) => Promise<Answer>,
  ): Promise<Answer> => {
    if (!Object.values(form).some(Array.isArray)) return send(form);
    const { data: fresh, error } = await refetch();
    if (!fresh && error) throw error;
    const latest = fresh && toForm(fresh);
    return send(latest ? mergeChanges<Values>(base, form, latest) : form, fresh);
  };
}
