import { screen, type Screens } from "#/app/screens/kinds";

export const teams = {
  "screens.team.create": screen(
    async () => (await import("#/people/teams/form/TeamCreateScreen")).TeamCreateScreen,
  ),
  "screens.team.details": screen(
    async () => (await import("#/people/teams/details/TeamDetailsScreen")).TeamDetailsScreen,
  ),
  "screens.team.members.list": screen(
    async () => (await import("#/people/teams/members/TeamMembersListScreen")).TeamMembersListScreen,
  ),
  "screens.team.locations.list": screen(
    async () =>
      (await import("#/people/teams/responsibilities/TeamResponsibilityList")).TeamLocationsListScreen,
  ),
  "screens.team.assets.list": screen(
    async () => (await import("#/people/teams/responsibilities/TeamResponsibilityList")).TeamAssetsListScreen,
  ),
  "screens.team.edit": screen(
    async () => (await import("#/people/teams/form/TeamEditScreen")).TeamEditScreen,
  ),
  "screens.team.members.add": screen(
    async () => (await import("#/people/teams/members/TeamAddMembersScreen")).TeamAddMembersScreen,
  ),
  "screens.team.locations.manage": screen(
    async () =>
      (await import("#/people/teams/responsibilities/TeamLocationsManageScreen")).TeamLocationsManageScreen,
  ),
  "screens.team.assets.manage": screen(
    async () =>
      (await import("#/people/teams/responsibilities/TeamAssetsManageScreen")).TeamAssetsManageScreen,
  ),
} satisfies Partial<Screens>;
