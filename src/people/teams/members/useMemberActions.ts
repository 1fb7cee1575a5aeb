import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { saveInTurn } from "#/data/graphql/late/sendInTurn";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { ITeamRole } from "#/data/schema.generated";
import { useTexts } from "#/i18n/entityLabels";
import { getFullName } from "#/i18n/names";
import { getProfileView } from "#/layouts/people";
import { getReadableTeamRole } from "#/people/shared/roles";
import type { DetailedTeam } from "#/people/teams/data/useTeamDetailsQuery";
import { RemoveUsersFromTeamDocument } from "#/people/teams/members/RemoveUsersFromTeam.generated";
import { SetRoleInTeamDocument } from "#/people/teams/members/SetRoleInTeam.generated";
import { navigation } from "#/platform/navigation/navigation";
import { useActions } from "#/ui/sheets/useActions";

const succeeded = { success: true, errors: [] };

/** Returns the function for a tap on a member. Changes show at once, and are undone if they fail. */
export function useMemberActions(componentId: string) {
  const { t, i18n, labels } = useTexts();
  const showActions = useActions();
  const setRoleInTeam = saveInTurn(useZLMutation(SetRoleInTeamDocument));
  const removeUsersFromTeam = saveInTurn(useZLMutation(RemoveUsersFromTeamDocument));
  const roles = getReadableTeamRole(i18n, labels);

  function setRole(team: DetailedTeam, userId: number, role: ITeamRole) {
    const teamUsers = team.teamUsers.map((member) =>
      member.user.id === userId ? { ...member, role } : member,
    );
    const pending = setRoleInTeam({
      variables: { input: { teamId: team.id, role, userId } },
      optimisticResponse: {
        setRoleInTeam: { __typename: "SetRoleInTeamResponse", ...succeeded, team: { ...team, teamUsers } },
      },
    });
    void runSingleMutation(pending);
  }

  function remove(team: DetailedTeam, userId: number) {
    const teamUsers = team.teamUsers.filter(({ user }) => user.id !== userId);
    const listThumbnails = teamUsers.slice(0, ZL_PAGINATION_LIMIT.MINUSCULE);
    const pending = removeUsersFromTeam({
      variables: { input: { teamId: team.id, userIds: [userId] } },
      optimisticResponse: {
        removeUsersFromTeam: {
          __typename: "RemoveTeamUsersResponse",
          ...succeeded,
          team: { ...team, teamUsers, listThumbnails, teamUsersCount: teamUsers.length },
        },
      },
    });
    void runSingleMutation(pending);
  }

  return (team: DetailedTeam, userId: number) => {
    const member = team.teamUsers.find(({ user }) => user.id === userId);
    if (!member) return;
    const isAdmin = member.role === ITeamRole.Admin;
    showActions(
      [
        {
          text: t("titles.viewProfile"),
          onPress: () => void navigation.push(componentId, getProfileView(userId)),
        },
        team.canEdit && {
          text: isAdmin
            ? t("teams-details::actions.demoteToMember", { member: roles[ITeamRole.Member] })
            : t("teams-details::actions.promoteToAdmin", { admin: roles[ITeamRole.Admin] }),
          onPress: () => setRole(team, userId, isAdmin ? ITeamRole.Member : ITeamRole.Admin),
        },
        team.canEdit && {
          text: t("teams-details::actions.removeFromTeam", labels),
          isDestructive: true,
          onPress: () => remove(team, userId),
        },
      ],
      getFullName(member.user),
    );
  };
}
