import { type ApolloCache, ApolloLink, type Cache } from "@apollo/client";
import { OperationTypeNode } from "graphql";
import { finalize, tap } from "rxjs";
import { ReadOnceCache } from "#/data/graphql/ReadOnceCache";

/** Stores the answer to a mutation or what a subscription has told, or puts it into a list. */
type Change = (cache: ApolloCache) => void;

/** For each query under way: the changes that came in since it was sent. */
const underWay = new Set<Change[]>();
/** By the data of a query's answer: the changes that it may not know of yet. */
const unknownChanges = new WeakMap<object, Change[]>();

/** Repeats a change of the cache on top of answers that may not know of it. */
export function outlastLateAnswers(change: Change): void {
  for (const changes of underWay) changes.push(change);
}

/** Notes which changes the service may have made only after it had answered a query. */
export const lateAnswersLink = new ApolloLink((operation, forward) => {
  const { operationType, query, variables } = operation;
  if (operationType === OperationTypeNode.QUERY) {
    const changes: Change[] = [];
    underWay.add(changes);
    return forward(operation).pipe(
      tap(({ data }) => void (data && changes.length > 0 && unknownChanges.set(data, changes))),
      finalize(() => underWay.delete(changes)),
    );
  }
  const dataId = operationType === OperationTypeNode.MUTATION ? "ROOT_MUTATION" : "ROOT_SUBSCRIPTION";
  return forward(operation).pipe(
    tap(({ data }) => {
      if (data) outlastLateAnswers((cache) => cache.write({ query, variables, dataId, result: data }));
    }),
  );
});

/**
 * On a slow line, the answer to a refresh may come after a change that was made meanwhile, by the person or a colleague.
 * It would take the change back on the screen, so the change is stored once more on top of it.
 */
export class LateAnswersCache extends ReadOnceCache {
  override write(options: Cache.WriteOptions) {
    const changes = unknownChanges.get(Object(options.result)) ?? [];
    if (changes.length === 0) return super.write(options);
    return this.batch({
      update: () => {
        const written = super.write(options);
        for (const change of changes) change(this);
        this.evict({ id: "ROOT_MUTATION" });
        return written;
      },
    });
  }
}
