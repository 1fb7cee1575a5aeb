import { getFullName } from "#/i18n/names";
import type { MessageAuthor } from "#/messaging/shared/ThreadMessage";
import { UserAvatar } from "#/ui/avatars/UserAvatar";
import { ThemedText } from "#/ui/text/ThemedText";

const SIZE = 14;

export const UserLink = ({ user }: { user: Pick<MessageAuthor, "firstName" | "lastName" | "img"> }) => (
  <ThemedText color="textDefault" weight="SemiBold">
    <UserAvatar src={user.img} size={SIZE} />
    {"\u00A0"}
    {getFullName(user)}
  </ThemedText>
);
