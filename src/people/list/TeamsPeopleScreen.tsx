import { useEffect, useState } from "react";
import { IEntityPermissionValue } from "#/data/schema.generated";
import { getGenderContextForEntityLabel, useTexts } from "#/i18n/entityLabels";
import { ObjectCount } from "#/i18n/i18n";
import { makeButton } from "#/layouts/buttons";
import { getProfileView } from "#/layouts/people";
import { getCreateTeam, getTeamDetails } from "#/layouts/teams";
import { DemoModeBannerContainer } from "#/onboarding/shared/DemoModeBannerContainer";
import { OrganizationTeamsPeopleListQueryDocument } from "#/people/list/OrganizationTeamsPeopleListQuery.generated";
import { TeamsPeopleTeamList } from "#/people/list/TeamsPeopleTeamList";
import { TeamsPeopleUserList } from "#/people/list/TeamsPeopleUserList";
import { useOrganizationTeamListQuery } from "#/people/list/useOrganizationTeamListQuery";
import { useOrganizationTeamsPeopleListQuery } from "#/people/list/useOrganizationTeamsPeopleListQuery";
import { makeInviteSuccessMessage } from "#/people/shared/invite/makeInviteSuccessMessage";
import { useGoToInvite } from "#/people/shared/invite/useGoToInvite";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { useTeamsUsersLabel } from "#/settings/shared/useTeamsUsersLabel";
import { TabSwitcher } from "#/ui/details/TabSwitcher";
import type { BannerRecord } from "#/ui/feedback/Banner";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { DynamicNavigationButtons } from "#/ui/navigation/DynamicNavigationButtons";
import { ProvideDynamicNavigationButton } from "#/ui/navigation/ProvideDynamicNavigationButton";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";

const { Allow, Deny } = IEntityPermissionValue;

export function TeamsPeopleScreen({ componentId }: ComponentProps) {
  const { t, i18n, labels } = useTexts();
  const me = useAuthUserRole().user?.id;
  const permissions = useOrganizationPermissions();
  const goToInvite = useGoToInvite(componentId);
  const { query, renderSearchBar } = useSearchBarProvider({ componentId });
  const [selectedTab, setSelectedTab] = useState(0);
  const [banner, setBanner] = useState<BannerRecord>();

  const listsUsers = permissions.users?.list !== Deny;
  const listsTeams = permissions.teams?.list !== Deny;
  const listsOtherTeams = permissions.teams?.list === Allow;
  const people = useOrganizationTeamsPeopleListQuery(query, { skip: !listsUsers });
  const mine = useOrganizationTeamListQuery({ searchQuery: query, user: me }, { skip: !listsTeams });
  const others = useOrganizationTeamListQuery(
    { searchQuery: query, not: { user: me } },
    { skip: !listsOtherTeams },
  );
  const refetchTeams = () => Promise.all([listsTeams && mine.refetch(), listsOtherTeams && others.refetch()]);
  const showsTeams = listsTeams && (selectedTab === 1 || !listsUsers);
  const shownQueries = showsTeams ? [mine, others] : [people];

  const title = useTeamsUsersLabel(permissions);
  useEffect(() => {
    if (title) navigation.mergeOptions(componentId, { topBar: { title: { text: title } } });
  }, [componentId, title]);

  const createText = t("actions.createEntity", {
    entity: labels.team,
    context: getGenderContextForEntityLabel(i18n, "team"),
  });
  const createTeam = (defaultName?: string) =>
    void navigation.push(componentId, getCreateTeam({ parentComponentId: componentId, defaultName }));
  const invite = () =>
    goToInvite({
      getQueriesToRefetch: () => [OrganizationTeamsPeopleListQueryDocument],
      onInviteSuccess: (users) =>
        setBanner(BannerContainer.makeSuccess(makeInviteSuccessMessage(i18n, users))),
    });

  const renderUsers = () =>
    people.users && (
      <TeamsPeopleUserList
        users={people.users}
        query={query}
        loading={people.loading}
        onInvite={permissions.users?.invite ? invite : undefined}
        onFetchMore={people.onFetchMore}
        onUserPress={(id) => void navigation.push(componentId, getProfileView(id))}
      />
    );

  // Shown only when both lists are there: one alone would look like all teams.
  const renderTeams = () =>
    mine.teams &&
    (others.teams || !listsOtherTeams) && (
      <TeamsPeopleTeamList
        myTeams={{ data: mine.teams, loading: mine.loading }}
        otherTeams={{ data: others.teams ?? [], loading: others.loading }}
        query={query}
        createText={createText}
        onTeamCreate={permissions.teams?.create ? createTeam : undefined}
        onTeamPress={(id) => void navigation.push(componentId, getTeamDetails(id))}
      />
    );

  return (
    <ProvideDynamicNavigationButton
      componentId={componentId}
      id="InviteTeamMember"
      makeButton={(id) => makeButton(id, { text: createText })}
      show={showsTeams && !!permissions.teams?.create}
      onPress={() => createTeam()}
    >
      <DynamicNavigationButtons componentId={componentId} />
      <DemoModeBannerContainer componentId={componentId} tutorial="teamTutorial" />
      {listsUsers && listsTeams && (
        <TabSwitcher
          tabs={[{ title: t("user", { count: ObjectCount.MULTIPLE }) }, { title: labels.teams }]}
          currentTabIndex={selectedTab}
          onTabChange={setSelectedTab}
        />
      )}
      {renderSearchBar()}
      <BannerContainer banner={banner}>
        <StandardQueryHandlerContainer
          componentId={componentId}
          loading={shownQueries.some(({ loading }) => loading)}
          error={shownQueries.find(({ error }) => error)?.error}
          refetch={() => Promise.all([listsUsers && people.refetch(), refetchTeams()])}
        >
          {showsTeams ? renderTeams : renderUsers}
        </StandardQueryHandlerContainer>
      </BannerContainer>
    </ProvideDynamicNavigationButton>
  );
}
