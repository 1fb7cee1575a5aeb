/*
 * Runs the user teams document through `useZLQuery` and returns its result.
 */
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { UserTeamsQueryDocument } from "#/overview/data/UserTeamsQuery.generated";

export const useUserTeamsQuery = () => useZLQuery(UserTeamsQueryDocument);
