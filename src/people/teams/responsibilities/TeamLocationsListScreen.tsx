import type { ScreenProps } from "#/layouts/screens";
import { TeamResponsibilityList } from "#/people/teams/responsibilities/TeamResponsibilityList";
import type { ComponentProps } from "#/platform/navigation/types";

type Props = ScreenProps["screens.team.locations.list"] & ComponentProps;

export const TeamLocationsListScreen = (props: Props) => (
  <TeamResponsibilityList {...props} kind="locations" />
);
