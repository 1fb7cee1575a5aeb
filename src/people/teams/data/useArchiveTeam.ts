/*
 * Builds the action that archives or restores a team, and takes the team out of the cached lists
 * or puts it back once the service has answered. `useArchiveAction` supplies the action and calls
 * the mutation with the wanted state; only its text is replaced here.
 */
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { useTexts } from "#/i18n/entityLabels";
import { ArchiveTeamDocument } from "#/people/teams/data/ArchiveTeam.generated";
import { addToTeamLists, removeFromTeamLists } from "#/people/teams/data/cachedTeamLists";
import type { DetailedTeam } from "#/people/teams/data/useTeamDetailsQuery";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useArchiveAction } from "#/ui/entities/useArchiveAction";
import type { Action } from "#/ui/sheets/useActions";

/** "Delete" or "Restore" among a team's options. */
export function useArchiveTeam(team: DetailedTeam): Action {
  const { t, labels } = useTexts();
  const organizationId = useAuthUserRole().organization?.id ?? 0;
  const [archiveTeam] = useZLMutation(ArchiveTeamDocument, {
    update(cache, { data }) {
      const answered = data?.archiveTeam?.team;
      if (!answered) return;
      // Lists can be filtered by member, so a restored team needs its member ids to get back into
      // the right ones.
      const memberIds = team.teamUsers.map(({ user }) => user.id);
      // The answer decides the direction, because `team` still describes the state from before the
      // mutation.
      if (answered.archivedAt) removeFromTeamLists(cache, team.id, organizationId);
      else addToTeamLists(cache, answered, { organizationId, memberIds, isSorted: true });
    },
  });
  const action = useArchiveAction(team, (archive) =>
    runSingleMutation(archiveTeam({ variables: { teamId: team.id, archive } })),
  );
  return {
    ...action,
    text: t(`teams-details::actions.${team.archivedAt ? "restoreTeam" : "deleteTeam"}`, labels),
  };
}
