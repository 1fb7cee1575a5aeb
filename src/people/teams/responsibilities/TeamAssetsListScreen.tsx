import type { ScreenProps } from "#/layouts/screens";
import { TeamResponsibilityList } from "#/people/teams/responsibilities/TeamResponsibilityList";
import type { ComponentProps } from "#/platform/navigation/types";

type Props = ScreenProps["screens.team.assets.list"] & ComponentProps;

export const TeamAssetsListScreen = (props: Props) => <TeamResponsibilityList {...props} kind="assets" />;
