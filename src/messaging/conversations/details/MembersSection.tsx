import { IOrganizationRole } from "#/data/schema.generated";
import { useTranslation } from "#/i18n/i18n";
import { getFullName } from "#/i18n/names";
import type { ConversationDetails } from "#/messaging/conversations/details/useConversationDetailsQuery";
import { UserAvatar } from "#/ui/avatars/UserAvatar";
import { EntityRowTexts } from "#/ui/lists/EntityRowTexts";
import { sortByStringKeyAlphabetical } from "#/ui/lists/sorting";
import { ListRow } from "#/ui/rows/ListRow";
import { Rows } from "#/ui/rows/Rows";
import { SectionHeader } from "#/ui/rows/SectionHeader";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  conversation: ConversationDetails;
  onPickMember: (userId: number) => void;
  onSeeAll: () => void;
}

export function MembersSection({ conversation: { users, usersCount }, onPickMember, onSeeAll }: Props) {
  const { t } = useTranslation();
  if (users.length === 0) return null;

  return (
    <>
      <SectionHeader title={t("conversations::membersCount", { count: usersCount })} />
      <Rows>
        {sortByStringKeyAlphabetical("role", users).map((user) => (
          <ListRow
            key={user.id}
            leftIcon={<UserAvatar src={user.img} size={40} />}
            body={<EntityRowTexts text={getFullName(user)} />}
            rightIcon={
              user.role === IOrganizationRole.Admin && (
                <ThemedText color="textSupporting" size="Small">
                  {t("admin")}
                </ThemedText>
              )
            }
            onPress={() => onPickMember(user.id)}
          />
        ))}
        {users.length < usersCount && (
          <ListRow
            body={
              <ThemedText color="textEmphasis" size="Normal" weight="SemiBold">
                {t("actions.seeAll")}
              </ThemedText>
            }
            onPress={onSeeAll}
          />
        )}
      </Rows>
    </>
  );
}
