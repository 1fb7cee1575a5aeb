import { StyleSheet } from "react-native";
import { IUserMessageParentType } from "#/data/schema.generated";
import type { PendingThreads } from "#/data/store/pendingMessages";
import { useTranslation } from "#/i18n/i18n";
import type { IConversationListConversationFragment } from "#/messaging/conversations/list/ConversationListConversation.generated";
import { ConversationListItem } from "#/messaging/conversations/list/ConversationListItem";
import {
  type ConversationRow,
  formatConversations,
} from "#/messaging/conversations/list/formatConversations";
import { NoDirectMessages } from "#/messaging/conversations/list/NoDirectMessages";
import { getUserMessageFormId } from "#/messaging/shared/messageFormIds";
import { Colors } from "#/theme/Colors";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";
import { SectionList } from "#/ui/lists/SectionList";
import { useSteadyList } from "#/ui/lists/useSteadyList";
import { SectionHeader } from "#/ui/rows/SectionHeader";

interface Props {
  conversations: readonly IConversationListConversationFragment[];
  query: string;
  pendingMessages?: PendingThreads;
  onOpen: (conversationId: number) => void;
  /** Absent where the person may not begin a conversation. */
  onCreate?: () => void;
}

export function ConversationList({ conversations, query, pendingMessages, onOpen, onCreate }: Props) {
  const { i18n } = useTranslation();
  const { value, listProps } = useSteadyList(conversations);
  return (
    <SectionList<ConversationRow, { title?: string }>
      sections={formatConversations(i18n, value, query)}
      extraData={pendingMessages}
      keyExtractor={({ id }) => String(id)}
      renderSectionHeader={({ section: { title } }) => (title ? <SectionHeader title={title} /> : null)}
      renderItem={({ item }) =>
        "emptyType" in item ? (
          <NoDirectMessages onCreate={onCreate} />
        ) : (
          <ConversationListItem
            conversation={item}
            pendingMessages={
              pendingMessages?.[getUserMessageFormId(item.id, IUserMessageParentType.Conversation)]
            }
            onPress={() => onOpen(item.id)}
          />
        )
      }
      refreshControl={<AsyncRefreshControl />}
      style={styles.list}
      {...listProps}
    />
  );
}

const styles = StyleSheet.create({ list: { flex: 1, backgroundColor: Colors.backgroundDefault } });
