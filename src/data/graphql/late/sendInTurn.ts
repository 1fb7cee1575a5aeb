import { makeSessionMap } from "#/data/session";

/** By key, the latest change, whichever screen has sent it. */
const latest = makeSessionMap<string, Promise<unknown>>();

/**
 * For changes that show before they are answered and may follow each other quickly, such as those of a status. The key
 * names what changes. Each change leaves only after the one before it was answered: the person's last choice wins, and
 * no late answer brings back an earlier one.
 */
export function sendInTurn<Answer>(
  key: string,
  send: (context: { after?: Promise<unknown> }) => Promise<Answer>,
): Promise<Answer> {
  const change = send({ after: latest.get(key)?.catch(() => {}) });
  latest.set(key, change);
  return change;
}

/** Resolves once the changes under way whose keys begin so are answered: what builds on them would miss them. */
export const whenAnswered = (start: string): Promise<unknown> =>
  Promise.allSettled([...latest].flatMap(([key, change]) => (key.startsWith(start) ? change : [])));

/**
 * Makes the mutation of a hook one for choices that are saved at a tap: settings, roles, members. All go in turn. What
 * people wait for has a `key` of its own.
 */
export const saveInTurn =
  <Options extends object, Answer>(
    [mutate]: readonly [(options: Options) => Promise<Answer>, ...unknown[]],
    key = "choices",
  ) =>
  (options: Options): Promise<Answer> =>
    sendInTurn(key, (context) => mutate({ ...options, context }));
