import { useRef } from "react";
import { watchSession } from "#/data/session";
import type { FormUpdate } from "#/data/store/createFormSlice";
import { useWillUnmount } from "#/ui/hooks/useWillUnmount";

interface Options {
  /** The screen stays after a success, and the next draft may begin on it. */
  staysOpen?: boolean;
}

/**
 * Follows the saving of a draft that is in the store. If the person leaves the form meanwhile, the draft is dropped:
 * offered again, it could be created twice. If saving then fails, the draft comes back, unless they have begun another
 * one. The function that it gives passes on the outcome of the request.
 */
export function useDraftSending<Draft extends object>(
  form: Partial<Draft>,
  onChangeForm: (update: FormUpdate<Draft>) => void,
  { staysOpen = false }: Options = {},
) {
  /** Sent, and not known to have failed. */
  const isSent = useRef(false);
  useWillUnmount(() => {
    if (isSent.current) onChangeForm(null);
  });

  return async <Run extends { success: boolean }>(request: Promise<Run>): Promise<Run> => {
    const isSignedIn = watchSession();
    isSent.current = true;
    const run = await request;
    isSent.current = run.success && !staysOpen;
    if (!run.success && isSignedIn()) onChangeForm((held) => (Object.keys(held).length > 0 ? {} : form));
    return run;
  };
}
