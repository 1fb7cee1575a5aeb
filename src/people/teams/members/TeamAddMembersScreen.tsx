import { useState } from "react";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { type PickedUser, toPickedUser } from "#/data/pickedEntities";
import { useTranslation } from "#/i18n/i18n";
import { getFullName } from "#/i18n/names";
import { quoteQueryString2 } from "#/i18n/quotes";
import { getInviteManually } from "#/layouts/invitations";
import type { PropsOf } from "#/layouts/screens";
import { useAddUsersToTeamMutation } from "#/people/teams/data/useAddUsersToTeamMutation";
import { NoCandidates } from "#/people/teams/members/NoCandidates";
import { TeamAddMembersQueryDocument } from "#/people/teams/members/TeamAddMembersQuery.generated";
import { useNextTeamStep } from "#/people/teams/useNextTeamStep";
import { navigation } from "#/platform/navigation/navigation";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { UserAvatar } from "#/ui/avatars/UserAvatar";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { filterUsers } from "#/ui/lists/searchFilters";
import { MultiListPicker } from "#/ui/pickers/MultiListPicker";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";

export function TeamAddMembersScreen(props: PropsOf<"screens.team.members.add">) {
  const { componentId, teamId } = props;
  const { t, i18n } = useTranslation();
  const { data, ...request } = useZLQuery(TeamAddMembersQueryDocument, { variables: { teamId } });
  const { query, renderSearchBar, clearQuery } = useSearchBarProvider({ componentId });
  const { users } = useOrganizationPermissions();
  const addUsersToTeam = useAddUsersToTeamMutation();
  const { submit } = useSubmission({ locksScreen: true });
  const [picked, setPicked] = useState<PickedUser[]>([]);

  async function addPicked(): Promise<boolean> {
    const input = { teamId, userIds: picked.map(({ id }) => id) };
    const pending = addUsersToTeam({ variables: { input } });
    return (await runSingleMutation(pending)).success;
  }

  const goOn: () => void = useNextTeamStep(props, {
    showsDone: picked.length > 0,
    doneButtonId: "SubmitTeamMembersPick",
    skipButtonId: "SkipTeamMembersPick",
    onDone: () => void submit(async () => (await addPicked()) && goOn()),
  });

  /** First adds the people who are picked already. */
  async function invite(teamName: string) {
    const count = picked.length;
    if (count > 0 && !(await addPicked())) return;
    const banner =
      count > 0
        ? BannerContainer.makeSuccess(t("conversations::actions.successfullyAddedMembers", { count }))
        : null;
    setPicked([]);
    clearQuery();
    const inviteDataToPass = {
      parentComponentId: componentId,
      userName: query,
      team: { id: teamId, name: teamName },
      banner,
    };
    await navigation.push(componentId, getInviteManually({ inviteDataToPass }));
  }

  function renderContent() {
    const team = data?.team;
    if (!team) return null;
    const memberIds = new Set(team.teamUsers.map(({ user }) => user.id));
    const candidates = (team.organization?.users ?? []).filter(({ id }) => !memberIds.has(id));
    const section = {
      title: query && t("conversations::actions.nameContaining", { query: quoteQueryString2(i18n, query) }),
      data: filterUsers(candidates, query).map(toPickedUser),
      renderThumbnail: ({ img }: PickedUser, size: number) => <UserAvatar src={img} size={size} />,
    };
    return (
      <>
        {renderSearchBar()}
        <MultiListPicker
          sections={[section]}
          getRowInfo={(user) => ({ text: getFullName(user) })}
          pickedValues={picked}
          emptyState={
            <NoCandidates
              query={query}
              memberCount={memberIds.size}
              onInvite={users?.invite ? () => void submit(() => invite(team.name)) : undefined}
            />
          }
          onPick={setPicked}
        />
      </>
    );
  }

  return (
    <StandardQueryHandlerContainer componentId={componentId} {...request}>
      {renderContent}
    </StandardQueryHandlerContainer>
  );
}
