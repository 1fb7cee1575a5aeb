import type { ITeamLogoFragment } from "#/data/fragments/TeamLogoFragment.generated";
import { getFullName } from "#/i18n/names";
import { getTeamDetails } from "#/layouts/teams";
import type { MessageAuthor } from "#/messaging/shared/ThreadMessage";
import { ScreenLink } from "#/messaging/system/ScreenLink";
import { TeamThumbnail } from "#/ui/avatars/TeamThumbnail";
import { UserAvatar } from "#/ui/avatars/UserAvatar";
import { ThemedText } from "#/ui/text/ThemedText";

const SIZE = 14;

export const TeamLink = ({ team }: { team: ITeamLogoFragment }) => (
  <ScreenLink color="textDefault" getLayout={() => getTeamDetails(team.id)}>
    <TeamThumbnail name={team.name} color={team.color} img={team.img} size={SIZE} />
    {"\u00A0"}
    {team.name}
  </ScreenLink>
);

export const UserLink = ({ user }: { user: Pick<MessageAuthor, "firstName" | "lastName" | "img"> }) => (
  <ThemedText color="textDefault" weight="SemiBold">
    <UserAvatar src={user.img} size={SIZE} />
    {"\u00A0"}
    {getFullName(user)}
  </ThemedText>
);
