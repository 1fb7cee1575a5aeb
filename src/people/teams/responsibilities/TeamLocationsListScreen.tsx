/*
 * Shows the locations of one team by fixing the kind of the shared list.
 */
import type { PropsOf } from "#/layouts/screens";
import { TeamResponsibilityList } from "#/people/teams/responsibilities/TeamResponsibilityList";

export const TeamLocationsListScreen = (props: PropsOf<"screens.team.locations.list">) => (
  <TeamResponsibilityList {...props} kind="locations" />
);
