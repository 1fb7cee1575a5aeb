import { equal } from "@wry/equality";
import { useRef, useState } from "react";
import { useSelector, useStore } from "react-redux";
import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import type { MutationRun } from "#/data/graphql/runSingleMutation";
import { watchSession } from "#/data/session";
import {
  type Drafts,
  type FormId,
  type FormSlice,
  type FormUpdate,
  getFormKey,
  type Held,
  inOrganization,
  isUnfinished,
  NEW_FORM_ID,
  settledDrafts,
  takenDrafts,
} from "#/data/store/createFormSlice";
import { persistor } from "#/data/store/store";
import { askAboutDraft } from "#/ui/feedback/askAboutDraft";
import { useDidMount } from "#/ui/hooks/useDidMount";
import { useHasLeft } from "#/ui/hooks/useHasLeft";
import { useIsTakenAway } from "#/ui/hooks/useIsTakenAway";
import { useWillUnmount } from "#/ui/hooks/useWillUnmount";

export interface DraftOptions<Draft> {
  /** What a fresh draft begins with. */
  start?: Held<Draft>;
  /** The code or the place that it is for. The form then goes on only with unfinished drafts for the same. */
  belongsTo?: string | number;
  /** The draft stays when the person closes the form. */
  outlivesForm?: boolean;
  /** What to do with a draft that was never finished. */
  onUnfinished?: (startOver: () => void) => void;
}

/** The latest unfinished draft that no form holds, or else a new id. */
function chooseId<Draft extends object>(
  slice: string,
  drafts: Drafts<Draft>,
  formId: FormId,
  belongsTo?: string | number,
): string {
  const kind = String(formId).startsWith(NEW_FORM_ID)
    ? inOrganization(formId, getCurrentOrganizationId())
    : String(formId);
  const first = belongsTo ? `${kind}-${JSON.stringify(belongsTo)}` : kind;
  const isFree = (id: string) => !takenDrafts.has(`${slice}/${id}`);
  const unfinished = Object.entries(drafts).findLast(
    ([id, held]) => (id === first || id.startsWith(`${first}-`)) && isFree(id) && isUnfinished(held),
  );
  if (unfinished) return unfinished[0];
  let id = first;
  for (let number = 2; !isFree(id); number++) id = `${first}-${number}`;
  return id;
}

/**
 * What a person types into a form until it is saved. Each open form has a draft of its own. It goes when they close the
 * form; what was never finished, because saving failed or because the app took the form away, is offered to the next form
 * of the same kind. `saveDraft` sends it.
 */
export function useDraft<Draft extends object>(
  slice: FormSlice<Draft>,
  formId: FormId,
  {
    start = {},
    belongsTo,
    outlivesForm = false,
    onUnfinished = (discard) => askAboutDraft(discard),
  }: DraftOptions<Draft> = {},
) {
  const { getState, dispatch } = useStore<Record<string, Drafts<Draft> | undefined>>();
  const [id] = useState(() => chooseId(slice.name, getState()[slice.name] ?? {}, formId, belongsTo));
  const key = `${slice.name}/${id}`;
  const getHeld = () => getState()[slice.name]?.[id];
  const [found] = useState(getHeld);
  const form: Held<Draft> =
    useSelector((state: Record<string, Drafts<Draft> | undefined>) => state[slice.name]?.[id]) ?? start;
  const countRequests = (more: number) => takenDrafts.set(key, (takenDrafts.get(key) ?? 0) + more);
  /** Also from an earlier form. What is in the way, such as the connection or a status, is often mended elsewhere. */
  const hasFailed = useRef(false);
  const hasLeft = useHasLeft();
  const isTakenAway = useIsTakenAway();

  /** The next form may have its id by now: a photo that comes late has no business there. */
  const isDropped = useRef(false);
  function onChangeForm(update: FormUpdate<Draft>) {
    if (!isDropped.current) dispatch(slice.update({ id, form: update }));
  }

  /** For what is saved now. Whoever hands the draft to another form, and sends nothing, calls it themselves. */
  function settle() {
    hasFailed.current = false;
    settledDrafts.set(key, getHeld());
  }

  function startOver() {
    onChangeForm(null);
    if (Object.keys(start).length > 0) onChangeForm(start);
    settle();
  }

  useDidMount(() => {
    settledDrafts.delete(key);
    countRequests(0);
    const held = getHeld() ?? {};
    hasFailed.current = !!found && isUnfinished(held) && !equal(held, start);
    if (hasFailed.current) onUnfinished(startOver);
    else {
      startOver();
      // On a busy phone the first letters are typed before this runs.
      if (!found) onChangeForm(held);
    }
  });

  useWillUnmount(() => {
    // Then the answer decides.
    if (takenDrafts.get(key)) return;
    takenDrafts.delete(key);
    const isKept = outlivesForm || isTakenAway() || hasFailed.current;
    if (isKept && !equal(getHeld(), settledDrafts.get(key))) return;
    onChangeForm(null);
    isDropped.current = true;
  });

  async function sendDraft<Run extends { success: boolean }>(request: Promise<Run>): Promise<Run> {
    const isSignedIn = watchSession();
    // If the form has closed since the first try failed, this is the second one, sent from the alert about the failure.
    countRequests(1);
    const run = await request;
    countRequests(-1);
    hasFailed.current = !run.success;
    if (run.success) {
      settle();
      void persistor.flush();
    }
    if (hasLeft()) {
      if (!takenDrafts.get(key)) takenDrafts.delete(key);
      if (run.success && isSignedIn()) onChangeForm(null);
    }
    return run;
  }

  /** Gives the service's answer if it has worked. */
  async function saveDraft<Response>(request: Promise<MutationRun<Response>>): Promise<Response | undefined> {
    const run = await sendDraft(request);
    return run.success ? run.data : undefined;
  }

  return { id, formKey: getFormKey(slice, formId), form, onChangeForm, settle, sendDraft, saveDraft };
}
