/*
 * Ties the team screens to functions that import their code, which lies under `#/people/teams`.
 */
import { screen, type Screens } from "#/app/screens/kinds";

/**
 * Showing and changing are separate screens: for locations and assets a name ending in `.list` has
 * a counterpart ending in `.manage`, while for members the counterpart ends in `.add`. Each loads
 * its own module.
 */
export const teams = {
  "screens.team.create": screen(() => import("#/people/teams/form/TeamCreateScreen")),
  "screens.team.details": screen(() => import("#/people/teams/details/TeamDetailsScreen")),
  "screens.team.members.list": screen(() => import("#/people/teams/members/TeamMembersListScreen")),
  "screens.team.locations.list": screen(
    () => import("#/people/teams/responsibilities/TeamLocationsListScreen"),
  ),
  "screens.team.assets.list": screen(() => import("#/people/teams/responsibilities/TeamAssetsListScreen")),
  "screens.team.edit": screen(() => import("#/people/teams/form/TeamEditScreen")),
  "screens.team.members.add": screen(() => import("#/people/teams/members/TeamAddMembersScreen")),
  "screens.team.locations.manage": screen(
    () => import("#/people/teams/responsibilities/TeamLocationsManageScreen"),
  ),
  "screens.team.assets.manage": screen(
    () => import("#/people/teams/responsibilities/TeamAssetsManageScreen"),
  ),
} satisfies Partial<Screens>;
