/*
 * Opens a sheet of actions for one asset or location of a team: viewing its details or, if the
 * team can be edited, taking it off the team. Unassigning sends a mutation that removes just that
 * id, along with an optimistic answer that already lacks the entity.
 */
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { saveInTurn } from "#/data/graphql/late/sendInTurn";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { useTexts } from "#/i18n/entityLabels";
import { EditTeamResponsibilitiesDocument } from "#/people/teams/data/EditTeamResponsibilities.generated";
import type { DetailedTeam } from "#/people/teams/data/useTeamDetailsQuery";
import {
  getResponsibilityVariables,
  responsibilities,
  type Responsibility,
} from "#/people/teams/responsibilities/responsibilities";
import { navigation } from "#/platform/navigation/navigation";
import { useActions } from "#/ui/sheets/useActions";

/** Returns the function for a tap on one of a team's assets or locations. */
export function useResponsibilityActions(componentId: string, kind: Responsibility) {
  const { t, labels } = useTexts();
  const showActions = useActions();
  const editResponsibilities = saveInTurn(useZLMutation(EditTeamResponsibilitiesDocument));
  const { getDetails } = responsibilities[kind];

  function unassign(team: DetailedTeam, id: number) {
    // For "assets" and id 7, the input has `removeAssetIds: [7]` and no ids to add. The optimistic
    // team is a copy with a newly filtered list, so the team passed in isn't mutated.
    const pending = editResponsibilities({
      variables: getResponsibilityVariables(team.id, kind, { remove: [id] }),
      optimisticResponse: {
        editTeamResponsibilities: {
          __typename: "EditTeamResponsibilitiesResponse",
          success: true,
          errors: [],
          team: { ...team, [kind]: team[kind].filter((entity) => entity.id !== id) },
        },
      },
    });
    void runSingleMutation(pending);
  }

  // Without `canEdit`, the second entry is that falsy value instead of an action. The name is
  // undefined if the id isn't in the team's list.
  return (team: DetailedTeam, id: number) =>
    showActions(
      [
        {
          text: t("teams-details::actions.viewDetails"),
          onPress: () => void navigation.push(componentId, getDetails(id)),
        },
        team.canEdit && {
          text: t("teams-details::actions.unassignFromTeam", labels),
          isDestructive: true,
          onPress: () => unassign(team, id),
        },
      ],
      team[kind].find((entity) => entity.id === id)?.name,
    );
}
