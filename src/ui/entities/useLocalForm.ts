import { useRef, useState } from "react";
import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { watchSession } from "#/data/session";
import { areScreensTakenAway } from "#/layouts/roots";
import { useDidMount } from "#/ui/hooks/useDidMount";
import { useHasLeft } from "#/ui/hooks/useHasLeft";
import { useWillUnmount } from "#/ui/hooks/useWillUnmount";

/** What was typed into forms that went before it was saved. */
const unsaved = new Map<string, { form: object; isSignedIn: () => boolean }>();

function getUnsaved(id: string) {
  const left = unsaved.get(id);
  return left?.isSignedIn() ? left.form : undefined;
}

/**
 * A draft that needs no place in the store, because nothing but its own screen reads it. The form has it again, until the
 * app ends, where it was taken away or left before its saving failed. `sendDraft` gives what waits for the request.
 */
export function useLocalForm<Values extends object>(formId: string, initial: Partial<Values> = {}) {
  const [id] = useState(() => `${formId}-in-${getCurrentOrganizationId()}`);
  const [isSignedIn] = useState(watchSession);
  const [form, setForm] = useState<Partial<Values>>(() => ({ ...initial, ...getUnsaved(id) }));
  const isSent = useRef(false);
  const hasLeft = useHasLeft();

  const keep = () => void unsaved.set(id, { form, isSignedIn });
  useDidMount(() => void unsaved.delete(id));
  useWillUnmount(() => {
    if (!isSent.current && areScreensTakenAway()) keep();
  });

  return {
    form,
    onChangeForm: (update: (old: Partial<Values>) => Partial<Values>) =>
      setForm((old) => ({ ...old, ...update(old) })),
    async sendDraft<Run extends { success: boolean }>(request: Promise<Run>): Promise<Run> {
      isSent.current = true;
      unsaved.delete(id);
      const run = await request;
      isSent.current = run.success;
      if (!run.success && hasLeft()) keep();
      return run;
    },
  };
}
