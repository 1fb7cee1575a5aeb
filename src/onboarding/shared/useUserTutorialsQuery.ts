import { useZLQuery } from "#/data/graphql/useZLQuery";
import {
  type IUserTutorialsQueryVariables,
  UserTutorialsQueryDocument,
} from "#/onboarding/shared/UserTutorialsQuery.generated";

/** The steps of the tutorials that the person hasn't seen yet. */
export const useUserTutorialsQuery = (
  variables: IUserTutorialsQueryVariables,
  { canWait, ...options }: { skip?: boolean; canWait?: boolean } = {},
) => useZLQuery(UserTutorialsQueryDocument, { ...options, variables }, { canWait });
