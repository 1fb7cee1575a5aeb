import { persistor } from "#/data/store/store";
import { withLock } from "#/platform/storage/withLock";

/** What the next try must know to ask the service for what has arrived. */
export interface Note<Attempt> {
  attempt?: Attempt;
}

const underWay = new Map<string, Note<unknown>>();

/**
 * Whoever leaves a form while it is saved may fill in another one with the same. That one waits for the end of the first,
 * and goes on from its note.
 */
export function sendSameInTurn<Attempt, Answer>(
  what: readonly unknown[],
  attempt: Attempt | undefined,
  send: (note: Note<Attempt>) => Promise<Answer>,
): Promise<Answer> {
  const key = JSON.stringify([persistor.getPersonId(), ...what]);
  // The same is always sent with the same kind of note.
  const earlier = underWay.get(key) as Note<Attempt> | undefined;
  const note: Note<Attempt> = {};
  underWay.set(key, note);
  return withLock(key, async () => {
    note.attempt = attempt ?? earlier?.attempt;
    try {
      return await send(note);
    } finally {
      if (underWay.get(key) === note) underWay.delete(key);
    }
  });
}
