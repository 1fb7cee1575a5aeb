/*
 * Lists the conversations shared with somebody, under a header that gives their number. A row
 * shows the conversation's picture and name, with its members' avatars and their count below, and
 * a tap reports the conversation's id to the parent, which does the navigating.
 */
import { StyleSheet, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { ConversationThumbnail } from "#/messaging/conversations/ConversationThumbnail";
import type { ConversationDetails } from "#/messaging/conversations/details/useConversationDetailsQuery";
import { baseUnit } from "#/theme/Dimensions";
import { StackedAvatars } from "#/ui/avatars/StackedAvatars";
import { ListItemThumbnail } from "#/ui/lists/ListItemThumbnail";
import { Rows } from "#/ui/rows/Rows";
import { SectionHeader } from "#/ui/rows/SectionHeader";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  /**
   * Must not be null: a caller has to check for missing data first. An empty array is accepted and
   * gives a header with a count of 0.
   */
  conversations: NonNullable<ConversationDetails["commonConversations"]>;
  onPress: (conversationId: number) => void;
}

/**
 * The member count is taken from usersCount and not from the length of users, for both the avatars
 * and the text, so the two agree even if users holds fewer entries than there are members.
 */
export function CommonConversations({ conversations, onPress }: Props) {
  const { t } = useTranslation();
  return (
    <>
      <SectionHeader title={t("conversations::inCommon", { count: conversations.length })} />
      <Rows>
        {conversations.map(({ id, displayName, team, thumbnailImages, users, usersCount }) => (
          <ListItemThumbnail
            key={id}
            title={displayName}
            renderThumbnail={() => (
              <ConversationThumbnail team={team} thumbnailImages={thumbnailImages} size={60} />
            )}
            onPress={() => onPress(id)}
          >
            <View style={styles.members}>
              <StackedAvatars users={users} userCount={usersCount} size={20} />
              <ThemedText color="textSupporting" size="Small">
                {t("conversations::memberLowercaseCount", { count: usersCount })}
              </ThemedText>
            </View>
          </ListItemThumbnail>
        ))}
      </Rows>
    </>
  );
}

const styles = StyleSheet.create({
  members: { flexDirection: "row", alignItems: "center", gap: baseUnit },
});
