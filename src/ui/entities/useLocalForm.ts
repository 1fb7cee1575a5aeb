import { useRef, useState } from "react";
import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { watchSession } from "#/data/session";
import { areScreensTakenAway } from "#/layouts/roots";
import { useDidMount } from "#/ui/hooks/useDidMount";
import { useHasLeft } from "#/ui/hooks/useHasLeft";
import { useWillUnmount } from "#/ui/hooks/useWillUnmount";

/** What was typed into forms that closed before it could be saved. */
const unsaved = new Map<string, { form: object; isSignedIn: () => boolean }>();

function getUnsaved(id: string) {
  const left = unsaved.get(id);
  return left?.isSignedIn() ? left.form : undefined;
}

interface Options {
  /** The screen stays after a success, and the next draft may begin on it. */
  staysOpen?: boolean;
}

/**
 * The draft of a form that no other screen reads, and which therefore isn't in the store. If a maintenance or another
 * organization takes the form away, or if saving fails after the person has left it, the next opening shows what they
 * typed (until the app ends). `sendDraft` passes on the outcome of the request.
 */
export function useLocalForm<Values extends object>(
  formId: string,
  initial: Partial<Values> = {},
  { staysOpen = false }: Options = {},
) {
  const [id] = useState(() => `${formId}-in-${getCurrentOrganizationId()}`);
  const [isSignedIn] = useState(watchSession);
  const [form, setForm] = useState<Partial<Values>>(() => ({ ...initial, ...getUnsaved(id) }));
  /** Sent, and not known to have failed. */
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
      // If the form has closed since the first try failed, this is the second one, sent from the alert about the failure.
      unsaved.delete(id);
      const run = await request;
      isSent.current = run.success && !staysOpen;
      if (!run.success && hasLeft()) keep();
      return run;
    },
  };
}
