import type { ITeamLogoFragment } from "#/data/fragments/TeamLogoFragment.generated";
import { TeamThumbnail } from "#/ui/avatars/TeamThumbnail";
import { Thumbnail } from "#/ui/avatars/Thumbnail";

interface Props {
  team?: ITeamLogoFragment | null;
  thumbnailImages: string[];
  size: number;
}

/** The picture of a conversation's team, else its own, else those of its members. */
export const ConversationThumbnail = ({ team, thumbnailImages, size }: Props) =>
  team ? (
    <TeamThumbnail name={team.name} color={team.color} img={team.img} size={size} />
  ) : (
    <Thumbnail thumbnail={thumbnailImages} size={size} />
  );
