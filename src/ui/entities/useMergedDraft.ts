import { useEffect, useRef } from "react";
import { mergeChanges } from "#/ui/entities/mergeChanges";

export interface MergedQuery<Data> {
  data?: Data;
  refetch: () => Promise<{ data?: Data; error?: Error }>;
}

/**
 * Gives the function through which an edit is sent. The service takes lists only as a whole, so `send` gets the draft with
 * the person's changes applied to the lists as they are by then: what others have added or removed meanwhile stays.
 */
export function useMergedDraft<Values extends object, Data>(
  draft: Partial<Values>,
  { data, refetch }: MergedQuery<Data>,
  toForm: (data: Data) => Values | null | undefined,
) {
  const stored = data && toForm(data);
  /** Each field as the person saw it before they changed it. */
  const base = useRef<Partial<Values>>({});
  useEffect(() => {
    const isTouched = ([field]: [string, unknown]) => field in draft;
    base.current = { ...stored, ...Object.fromEntries(Object.entries(base.current).filter(isTouched)) };
  });

  return async <Answer>(send: (merged: Partial<Values>) => Promise<Answer>): Promise<Answer> => {
    if (!Object.values(draft).some(Array.isArray)) return send(draft);
    const { data: fresh, error } = await refetch();
    if (!fresh && error) throw error;
    const latest = fresh && toForm(fresh);
    return send(latest ? mergeChanges(base.current, draft, latest) : draft);
  };
}
