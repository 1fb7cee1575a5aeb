import { useTexts } from "#/i18n/entityLabels";
import { ObjectCount } from "#/i18n/i18n";
import { getFullName } from "#/i18n/names";
import type { PropsOf } from "#/layouts/screens";
import { getTeamAddMembers } from "#/layouts/teams";
import { getReadableTeamRole } from "#/people/shared/roles";
import { useMemberActions } from "#/people/teams/members/useMemberActions";
import { TeamSubList } from "#/people/teams/TeamSubList";
import { UserAvatar } from "#/ui/avatars/UserAvatar";
import { makeFilterUser } from "#/ui/lists/searchFilters";

export function TeamMembersListScreen({ componentId, teamId }: PropsOf<"screens.team.members.list">) {
  const { t, i18n, labels } = useTexts();
  const showMemberActions = useMemberActions(componentId);
  const roles = getReadableTeamRole(i18n, labels);
  return (
    <TeamSubList
      componentId={componentId}
      teamId={teamId}
      entities={t("teams-details::name", { count: ObjectCount.MULTIPLE })}
      add={{
        buttonId: "AddMembers",
        text: t("actions.add"),
        longText: t("teams-details::actions.addToTeam", labels),
        getLayout: () => getTeamAddMembers({ teamId }),
      }}
      getRows={({ teamUsers }, query) =>
        teamUsers
          .filter(({ user }) => makeFilterUser(query)(user))
          .map(({ user, role }) => ({
            id: user.id,
            text: getFullName(user),
            subText: role && roles[role],
            thumbnailComponent: <UserAvatar src={user.img} size={48} />,
          }))
      }
      getEmptyText={(isSearching) =>
        isSearching
          ? t("teams-details::noOneWithName", { team: labels.team.toLowerCase() })
          : t("teams-details::youTheOnlyOne")
      }
      onPick={showMemberActions}
    />
  );
}
