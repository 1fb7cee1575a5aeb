import { equal } from "@wry/equality";
import { getGraphQLClient } from "#/data/graphql/client";
import { isOffline } from "#/data/store/offlineSettings";
import { store } from "#/data/store/store";

/** What was last sent of a draft, and what the service had before that could have been made from it. */
export interface Sent<Input> {
  input: Input;
  earlierIds: number[];
}

/** Holds the note for the next try, until an answer comes. */
export interface SendableDraft<Input> {
  form: { sent?: Sent<Input> };
  onChangeForm: (changes: { sent?: Sent<Input> }) => void;
}

interface Creation<Input, Made, Answer> {
  /** The newest things that could have been made from the input. */
  findAlike: (input: Input) => Promise<Made[]>;
  send: (input: Input) => Promise<Answer>;
  /** Gives the answer that was lost. `sent`: the person has changed this input since, and what was made must follow. */
  onArrived: (made: Made, sent?: Input) => Promise<Answer>;
}

/** Creates something once, however often it is tried: after a lost answer, the service is asked what has arrived. */
export async function createOnce<Input, Made extends { id: number }, Answer>(
  { form: { sent }, onChangeForm }: SendableDraft<Input>,
  input: Input,
  { findAlike, send, onArrived }: Creation<Input, Made, Answer>,
): Promise<Answer> {
  async function recover(attempt: Sent<Input>): Promise<Answer | undefined> {
    const made = (await findAlike(attempt.input)).find(({ id }) => !attempt.earlierIds.includes(id));
    if (!made) return undefined;
    const answer = await onArrived(made, equal(input, attempt.input) ? undefined : attempt.input);
    // The lost answer would have brought the new state. If this fails, each screen says so itself.
    (await getGraphQLClient()).refetchQueries({ include: "active" }).catch(() => {});
    return answer;
  }

  async function sendAndCheck(): Promise<Answer> {
    const attempt = { input, earlierIds: (await findAlike(input)).map(({ id }) => id) };
    onChangeForm({ sent: attempt });
    try {
      return await send(input);
    } catch (error) {
      // If this gets no answer either, the next try asks again.
      const answer = await recover(attempt).catch(() => undefined);
      if (!answer) throw error;
      return answer;
    }
  }

  // Refuses.
  if (isOffline(store.getState())) return send(input);
  const answer = (sent && (await recover(sent))) ?? (await sendAndCheck());
  onChangeForm({ sent: undefined });
  return answer;
}
