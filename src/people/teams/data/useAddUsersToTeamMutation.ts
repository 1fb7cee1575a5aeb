import { useZLMutation } from "#/data/graphql/useZLMutation";
import { AddUsersToTeamDocument } from "#/people/teams/data/AddUsersToTeam.generated";

/** The answer brings the team's members, and so reaches the screens through the cache. */
export const useAddUsersToTeamMutation = () => useZLMutation(AddUsersToTeamDocument)[0];
