import { getGraphQLClient } from "#/data/graphql/client";
import { waitForFrame } from "#/platform/runtime/waitForFrame";

/** Longest wait, in milliseconds: the other tabs' badges don't wait for a slow connection. */
const PATIENCE = 2000;

/** Resolves when the screen in sight has its answers and has drawn them. */
export async function waitForFirstScreen(): Promise<void> {
  const client = await getGraphQLClient();
  const isAsking = () => [...client.getObservableQueries()].some((query) => query.getCurrentResult().loading);
  const end = performance.now() + PATIENCE;
  do await waitForFrame();
  while (isAsking() && performance.now() < end);
  await waitForFrame();
}
