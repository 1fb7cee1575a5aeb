import type { ApolloCache } from "@apollo/client";
import { addToCachedLists, removeFromCachedLists } from "#/data/graphql/cachedLists";
import type { IWorkRequestStatus } from "#/data/schema.generated";

const getLists = (id: number) => ({ owner: { __typename: "Organization", id }, field: "workRequests" });

interface Request {
  __typename?: "WorkRequest";
  id: number;
  requestStatus: IWorkRequestStatus;
  deletedAt?: string | null;
}

/** After a request was created, declined, deleted or restored. */
export function updateRequestLists(
  cache: ApolloCache,
  organizationId: number | undefined,
  request?: Request | null,
): void {
  if (!request || organizationId === undefined) return;
  if (request.deletedAt) return removeFromCachedLists(cache, request, getLists(organizationId));
  addToCachedLists<{ statuses: IWorkRequestStatus[] }>(cache, request, {
    ...getLists(organizationId),
    belongs: ({ statuses }) => !!statuses?.includes(request.requestStatus),
  });
}
