import { saveInTurn } from "#/data/graphql/late/sendInTurn";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { AddUsersToTeamDocument } from "#/people/teams/data/AddUsersToTeam.generated";

/** The answer contains the team's members, so the screens get them through the cache. */
export const useAddUsersToTeamMutation = () => saveInTurn(useZLMutation(AddUsersToTeamDocument));
