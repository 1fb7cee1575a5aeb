import { persistor } from "#/data/store/store";
import { withLock } from "#/platform/storage/withLock";

/** What the next try must know to ask the service for what has arrived. */
export interface Note<Attempt> {
  attempt?: Attempt;
}

interface Turn {
  note: Note<unknown>;
  answer: Promise<unknown>;
}

/** The last of each kind. */
const underWay = new Map<string, Turn>();

/**
 * Whoever leaves a form while it is saved may fill in another one with the same. That one waits for the end of the first,
 * and goes on from its note. If the first fails, the answer to the other one is its answer, too: it would tell of a
 * failure, and later offer a draft, of what is saved by then.
 */
export function sendSameInTurn<Attempt, Answer>(
  what: readonly unknown[],
  attempt: Attempt | undefined,
  send: (note: Note<Attempt>) => Promise<Answer>,
): Promise<Answer> {
  const key = JSON.stringify([persistor.getPersonId(), ...what]);
  // The same is always sent with the same kind of note, and answered alike.
  const earlier = underWay.get(key)?.note as Note<Attempt> | undefined;
  const note: Note<Attempt> = {};
  const answer = withLock(key, async () => {
    note.attempt = attempt ?? earlier?.attempt;
    try {
      return await send(note);
    } finally {
      if (underWay.get(key)?.note === note) underWay.delete(key);
    }
  }).catch((error) => {
    const next = underWay.get(key);
    if (!next) throw error;
    return next.answer as Promise<Answer>;
  });
  underWay.set(key, { note, answer });
  return answer;
}
