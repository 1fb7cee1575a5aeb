import { keepResult } from "#/app/screens/AwaitComponent";
import { getGraphQLClient } from "#/data/graphql/client";

/** Makes the client early: the next screen then finds it there, and isn't drawn empty before. */
export const preloadGraphQLClient = (): Promise<void> => keepResult(getGraphQLClient());
