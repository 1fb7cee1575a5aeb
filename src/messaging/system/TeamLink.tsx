import type { ITeamLogoFragment } from "#/data/fragments/TeamLogoFragment.generated";
import { getTeamDetails } from "#/layouts/teams";
import { ScreenLink } from "#/messaging/system/ScreenLink";
import { TeamThumbnail } from "#/ui/avatars/TeamThumbnail";

const SIZE = 14;

export const TeamLink = ({ team }: { team: ITeamLogoFragment }) => (
  <ScreenLink color="textDefault" getLayout={() => getTeamDetails(team.id)}>
    <TeamThumbnail name={team.name} color={team.color} img={team.img} size={SIZE} />
    {"\u00A0"}
    {team.name}
  </ScreenLink>
);
