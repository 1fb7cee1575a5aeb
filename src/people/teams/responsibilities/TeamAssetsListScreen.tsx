/*
 * Shows the assets of one team by fixing the kind of the shared list.
 */
import type { PropsOf } from "#/layouts/screens";
import { TeamResponsibilityList } from "#/people/teams/responsibilities/TeamResponsibilityList";

type Props = PropsOf<"screens.team.assets.list">;

export const TeamAssetsListScreen = (props: Props) => <TeamResponsibilityList {...props} kind="assets" />;
