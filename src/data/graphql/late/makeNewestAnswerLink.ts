import { ApolloLink } from "@apollo/client";
import { OperationTypeNode } from "graphql";
import { filter, finalize, map, merge, type Observable, shareReplay, Subject, take, tap } from "rxjs";
import { onOrganizationChange } from "#/data/graphql/currentOrganization";
import { onMissedChanges } from "#/data/graphql/late/missedChanges";
import { onNetworkChange } from "#/platform/network/network";

interface Answer {
  question: string;
  /** The later a question was asked, the higher. */
  turn: number;
  result: ApolloLink.Result;
}

/**
 * Who asks what others have just asked shares their request, unless something has changed since: their answer may be
 * too old. Of several requests under way, the newest one's answer counts for all, or an older one could follow it.
 * With `sharesRequest: false` in its `context`, a query has a request of its own.
 */
export function makeNewestAnswerLink(): ApolloLink {
  const underWay = new Map<string, Observable<ApolloLink.Result>>();
  const answers = new Subject<Answer>();
  let turns = 0;
  const stopSharing = () => underWay.clear();
  onMissedChanges(stopSharing);
  // A request may have died with the connection, and would hold up the others until it fails.
  onNetworkChange(stopSharing);
  // Or after a sign-in, perhaps of somebody else.
  onOrganizationChange(stopSharing);

  return new ApolloLink((operation, forward) => {
    // The answer to a mutation and the event of a subscription tell of changes. A failed mutation may have made some.
    if (operation.operationType !== OperationTypeNode.QUERY)
      return forward(operation).pipe(tap({ next: stopSharing, error: stopSharing }));
    const { organizationId, sharesRequest = true } = operation.getContext();
    const question = JSON.stringify([organizationId, operation.operationName, operation.variables]);
    const shared = sharesRequest && underWay.get(question);
    if (shared) return shared;

    const turn = (turns += 1);
    const own = forward(operation).pipe(
      tap((result) => void (result.data && answers.next({ question, turn, result }))),
    );
    const newer = answers.pipe(
      filter((answer) => answer.question === question && answer.turn > turn),
      map(({ result }) => result),
    );
    const answer = merge(newer, own).pipe(
      take(1),
      finalize(() => {
        if (underWay.get(question) === answer) underWay.delete(question);
      }),
      shareReplay({ refCount: true }),
    );
    if (sharesRequest) underWay.set(question, answer);
    return answer;
  });
}
