import { type ApolloCache, ApolloLink, type Cache, type StoreObject } from "@apollo/client";
import type { ModifierDetails } from "@apollo/client/cache";
import { OperationTypeNode } from "graphql";
import { finalize, tap } from "rxjs";
import { tellOfMissedChanges } from "#/data/graphql/late/missedChanges";
import { ReadOnceCache } from "#/data/graphql/ReadOnceCache";

interface Change {
  /** The cache's ids of what it changes. */
  entities: readonly string[];
  /** Stores the answer to a mutation or what a subscription has told, or changes lists. It may run more than once. */
  store: () => void;
}

/** For each query under way: the changes that came in since it was sent. */
const underWay = new Set<Change[]>();
/** By the data of a query's answer: the changes that it may not know of yet. */
const unknownChanges = new WeakMap<object, Change[]>();
/** The data of mutations' answers and of subscriptions' events. */
const news = new WeakSet<object>();

/** Repeats a change of the cache on top of answers that hold one of its entities and may not know of it. */
function outlastLateAnswers(change: Change): void {
  for (const changes of underWay) changes.push(change);
}

/** Changes these entities in the cache by what the service doesn't repeat in its answer. `store` may run more than once. */
export function storeChange(entities: readonly string[], store: () => void): void {
  store();
  outlastLateAnswers({ entities, store });
}

interface ListChange {
  /** The lists are what this entity has in the field, whatever their arguments. */
  id?: string;
  field: string;
  /** It is done again where a late answer replaces a list, and must change nothing in one that knows of it. */
  change(list: unknown, details: ModifierDetails): unknown;
}

/** Changes lists in the cache. */
export function modifyLists(cache: ApolloCache, { id = "", field, change }: ListChange): void {
  storeChange([id], () => void cache.modify<Record<string, unknown>>({ id, fields: { [field]: change } }));
}

/** Notes which changes the service may have made only after it had answered a query. */
export const lateAnswersLink = new ApolloLink((operation, forward) => {
  if (operation.operationType !== OperationTypeNode.QUERY)
    return forward(operation).pipe(tap(({ data }) => void (data && news.add(data))));
  const changes: Change[] = [];
  underWay.add(changes);
  return forward(operation).pipe(
    tap(({ data }) => void (data && changes.length > 0 && unknownChanges.set(data, changes))),
    finalize(() => underWay.delete(changes)),
  );
});

/** What is made of an answer, such as a list with a further page, may not know of these changes either. */
export function madeOf<Made>(answer: unknown, made: Made): Made {
  const changes = unknownChanges.get(Object(answer));
  if (changes) unknownChanges.set(Object(made), changes);
  return made;
}

/** The cache's ids of all that an answer holds. */
function findEntities(cache: ApolloCache, answer: unknown): string[] {
  if (typeof answer !== "object" || !answer) return [];
  const inside = Object.values(answer).flatMap((value) => findEntities(cache, value));
  const id = "__typename" in answer && cache.identify({ ...answer, __typename: String(answer.__typename) });
  return id ? [id, ...inside] : inside;
}

/** The fields of a procedure say only when they were filled in. */
const getTime = ({ updatedAt, filledAt }: StoreObject) => String(updatedAt ?? filledAt ?? "");

/**
 * On a slow line, the answer to a refresh may come after a change that was made meanwhile, by the person or a colleague.
 * It would take the change back on the screen, so the change is stored once more on top of it.
 */
export class LateAnswersCache extends ReadOnceCache {
  /** What it holds of these entities. `extract`, which isn't private, copies all: with thousands, that takes long. */
  #getHeld(ids: readonly string[]): Record<string, StoreObject | undefined> {
    return Object.fromEntries(ids.map((id) => [id, this["data"].lookup(id)]));
  }

  /**
   * Called before the news about these entities are stored. A colleague's change may have been told before the answer to
   * an earlier one came: only the service knows what holds now. Answers to quick ticks often overtake each other, but
   * take back nothing except the time.
   */
  #askAgainIfOlder(entities: readonly string[]): void {
    const before = this.#getHeld(entities);
    queueMicrotask(() => {
      const after = this.#getHeld(entities);
      const isTakenBack = (id: string) => {
        const [held = {}, now = {}] = [before[id], after[id]];
        const isOlder = getTime(now) < getTime(held);
        return (
          isOlder && Object.keys(now).some((field) => !field.endsWith("At") && now[field] !== held[field])
        );
      };
      if (entities.some(isTakenBack)) tellOfMissedChanges();
    });
  }

  override write(options: Cache.WriteOptions) {
    const result = Object(options.result);
    // Noted here and not by the link: the client stores no answer with errors, and knows keys that the service doesn't.
    if (news.has(result)) {
      const entities = findEntities(this, result);
      outlastLateAnswers({ entities, store: () => super.write(options) });
      this.#askAgainIfOlder(entities);
    }
    const changes = unknownChanges.get(result);
    if (!changes) return super.write(options);
    return this.batch({
      update: () => {
        const changed = changes.flatMap(({ entities }) => entities);
        const before = this.#getHeld(changed);
        const reference = super.write(options);
        const written = this.#getHeld(changed);
        const answered = new Set(findEntities(this, result));
        const outdated = changes.filter(({ entities }) => entities.some((id) => answered.has(id)));
        for (const { store } of outdated) store();
        // What the late answer hasn't replaced may be newer than these changes.
        for (const id of new Set(outdated.flatMap(({ entities }) => entities)))
          this.modify<Record<string, unknown>>({
            id,
            fields: (value, { storeFieldName }) => {
              const held = before[id]?.[storeFieldName];
              return held !== undefined && held === written[id]?.[storeFieldName] ? held : value;
            },
          });
        this.evict({ id: "ROOT_MUTATION" });
        return reference;
      },
    });
  }
}
