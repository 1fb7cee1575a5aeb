import { useRef } from "react";
import { watchSession } from "#/data/session";
import type { FormUpdate } from "#/data/store/createFormSlice";
import { useWillUnmount } from "#/ui/hooks/useWillUnmount";

/**
 * For a stored draft. Whoever leaves its form while it is sent isn't offered it again: something new would be made twice.
 * After a failure it is back, unless another was begun. Gives what waits for the request.
 */
export function useDraftSending<Draft extends object>(
  form: Partial<Draft>,
  onChangeForm: (update: FormUpdate<Draft>) => void,
) {
  const isSent = useRef(false);
  useWillUnmount(() => {
    if (isSent.current) onChangeForm(null);
  });

  return async <Run extends { success: boolean }>(request: Promise<Run>): Promise<Run> => {
    const isSignedIn = watchSession();
    isSent.current = true;
    const run = await request;
    isSent.current = run.success;
    if (!run.success && isSignedIn()) onChangeForm((held) => (Object.keys(held).length > 0 ? {} : form));
    return run;
  };
}
