import { CombinedGraphQLErrors } from "@apollo/client";
import { equal } from "@wry/equality";
import { appActions } from "#/data/appActions";
import { Overtaken } from "#/data/errors/errorKinds";
import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { Errand } from "#/data/graphql/Errand";
import { type Changes, getChanges } from "#/data/graphql/late/getChanges";
import { type Note, sendSameInTurn } from "#/data/graphql/late/sendSameInTurn";
import { PAGE_SIZE, ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { refetchShown } from "#/data/graphql/refetchShown";
import type { IMutationError } from "#/data/schema.generated";
import type { Attempt } from "#/data/store/attempt";
import { isOffline } from "#/data/store/offlineSettings";
import { persistor, store } from "#/data/store/store";

const { VERY_SMALL } = ZL_PAGINATION_LIMIT;

/** Holds the note for the next try, until an answer comes. */
export interface SendableDraft {
  form: { attempt?: unknown };
  onChangeForm: (changes: { attempt?: unknown }) => void;
}

interface Outcome {
  success: boolean;
  errors?: IMutationError[] | null;
}

interface Named {
  name?: string | null;
  title?: string | null;
  label?: string | null;
}

const getName = ({ name, title, label }: Named): string => (name ?? title ?? label ?? "").trim();

/** For `findAlike`. A phone's keyboard leaves a blank after a suggested word, and the service takes it off. */
export const isNamed =
  (text: string | null | undefined) =>
  (made: Named): boolean =>
    getName(made) === (text ?? "").trim();

interface Creation<Input, Made, Answer> {
  /** The newest things that could have been made from the input. Many may have come since the last try: see `limit`. */
  findAlike: (input: Input, errand: Errand, limit: number) => Promise<Made[]>;
  /** Where `findAlike` gives others, too: an earlier one may become alike only after the last try. */
  isAlike?: (made: Made, input: Input) => boolean;
  /**
   * A colleague may have made the same thing meanwhile. Absent where the service doesn't know who made it. Where it doesn't
   * tell this person, the thing counts as theirs.
   */
  getCreator?: (made: Made, errand: Errand) => Promise<{ id: number } | null | undefined>;
  /** What was made is done with by now: the person may mean the next one. */
  isFinished?: (made: Made) => boolean;
  send: () => Promise<Answer>;
  /** The service takes no second one, such as another work order for a request: the input replaces what has arrived. */
  isOnly?: boolean;
  /**
   * What was made must follow, as the person has changed the input since it was sent. Send only these changes: a colleague
   * may have changed the rest. Absent where another input makes another thing.
   */
  edit?: (made: Made, changes: Changes<Input>) => Promise<Outcome | null | undefined>;
  /** In place of `edit` where the service can't change it: another one is made instead. */
  remove?: (made: Made) => Promise<Outcome | null | undefined>;
  /** Makes the answer that was lost. */
  toAnswer: (outcome: Outcome, made: Made) => Answer;
}

/** The service held the things with these ids: whatever it has made since has a higher one. */
interface Creating<Input> extends Attempt<Input, number[]> {
  /** Of what has arrived, once it is found. From then on it may have another name. */
  madeId?: number;
  /** What it was to become since. */
  edits?: Input[];
}

/** A new form suggests another colour. */
const withoutColor = (input: object) => ({ ...input, color: undefined });

/** Without an answer, nobody knows. */
function ignoreRefusal(error: unknown): void {
  if (!CombinedGraphQLErrors.is(error)) throw error;
}

/** Creates something once, however often it is tried: after a lost answer, the service is asked what has arrived. */
export async function createOnce<Input extends object, Made extends Named & { id: number }, Answer>(
  { form, onChangeForm }: SendableDraft,
  input: Input,
  {
    findAlike,
    isAlike = () => true,
    getCreator,
    isFinished = () => false,
    send,
    isOnly,
    remove,
    edit = remove,
    toAnswer,
  }: Creation<Input, Made, Answer>,
): Promise<Answer> {
  const errand = new Errand(getCurrentOrganizationId() ?? 0);
  const personId = persistor.getPersonId();

  async function recover(attempt: Creating<Input>, limit: number): Promise<Answer | undefined> {
    const { sent, held, madeId, edits = [] } = attempt;
    const changes: Changes<Input> = Object.assign({}, ...[sent, ...edits].map((it) => getChanges(it, input)));
    const isSame = Object.keys(changes).length === 0;
    if (!isSame && !edit) return undefined;
    const found = await Promise.all(
      [sent, ...edits].map(async (it) =>
        (await findAlike(it, errand, limit)).filter((other) => isAlike(other, it)),
      ),
    );
    // What a colleague has deleted since is made anew.
    const arrived = found.flat().filter(({ id }) => (madeId ? id === madeId : id > Math.max(0, ...held)));
    const creators = await Promise.all(arrived.map((it) => getCreator?.(it, errand).catch(ignoreRefusal)));
    const made = arrived.find((_, index) => (creators[index]?.id ?? personId) === personId);
    if (!made) return undefined;

    const isLast = equal(withoutColor(edits.at(-1) ?? sent), withoutColor(input));
    const isMeant = isOnly || (isLast && !isFinished(made));
    if (!isMeant && !(await appActions.askWhetherToReplace(getName(made)))) return undefined;
    const outcome = isSame
      ? { success: true }
      : await replace({ ...attempt, madeId: made.id }, made, changes);
    // The lost answer would have brought the new state.
    void refetchShown();
    if (!outcome.success) return toAnswer(outcome, made);
    const now = isSame || remove ? [] : await findAlike(input, errand, limit).catch(() => []);
    onChangeForm({ attempt: undefined });
    if (remove && !isSame) return undefined;
    return toAnswer(outcome, now.find(({ id }) => id === made.id) ?? made);
  }

  async function replace(attempt: Creating<Input>, made: Made, changes: Changes<Input>): Promise<Outcome> {
    const { sent, edits = [] } = attempt;
    // A part of it may have been done. The person is asked again, as they may mean another thing by then.
    const refused = { ...attempt, edits: [...edits, input, edits.at(-1) ?? sent] };
    onChangeForm({ attempt: { ...attempt, edits: [...edits, input] } });
    try {
      const outcome = (await edit?.(made, changes)) ?? { success: false };
      if (!outcome.success) onChangeForm({ attempt: refused });
      return outcome;
    } catch (error) {
      if (error instanceof Overtaken) onChangeForm({ attempt: refused });
      throw error;
    }
  }

  async function sendAndCheck(note: Note<Creating<Input>>): Promise<Answer> {
    const attempt = { sent: input, held: (await findAlike(input, errand, VERY_SMALL)).map(({ id }) => id) };
    note.attempt = attempt;
    onChangeForm({ attempt });
    try {
      const answer = await send();
      onChangeForm({ attempt: undefined });
      return answer;
    } catch (error) {
      // If this gets no answer either, the next try asks again.
      const answer = await recover(attempt, VERY_SMALL).catch(() => undefined);
      if (!answer) throw error;
      return answer;
    }
  }

  // Refuses.
  if (isOffline(store.getState())) return send();
  // Nothing else makes notes, and a draft is always sent as the same kind of input.
  const last = form.attempt as Creating<Input> | undefined;
  const what = [errand.organizationId, withoutColor(input)];
  return sendSameInTurn(what, last, async (note) => {
    const { attempt } = note;
    if (attempt) onChangeForm({ attempt });
    return (attempt ? await recover(attempt, PAGE_SIZE) : undefined) ?? sendAndCheck(note);
  });
}
