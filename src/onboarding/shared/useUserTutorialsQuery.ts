import { useZLQuery } from "#/data/graphql/useZLQuery";
import {
  type IUserTutorialsQueryVariables,
  UserTutorialsQueryDocument,
} from "#/onboarding/shared/UserTutorialsQuery.generated";

/** Which steps of the person's tutorials are still to be shown. */
export const useUserTutorialsQuery = (
  variables: IUserTutorialsQueryVariables,
  { canWait, ...options }: { skip?: boolean; canWait?: boolean } = {},
) =>
  useZLQuery(
    UserTutorialsQueryDocument,
    { fetchPolicy: "cache-and-network", ...options, variables },
    { canWait },
  );
