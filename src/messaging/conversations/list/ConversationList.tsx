import { StyleSheet } from "react-native";
import { IUserMessageParentType } from "#/data/schema.generated";
import type { PendingThreads } from "#/data/store/pendingMessages";
import { ConversationListItem } from "#/messaging/conversations/list/ConversationListItem";
import type {
  ConversationRow,
  ConversationSection,
} from "#/messaging/conversations/list/formatConversations";
import { NoDirectMessages } from "#/messaging/conversations/list/NoDirectMessages";
import { getUserMessageFormId } from "#/messaging/shared/messageFormIds";
import { Colors } from "#/theme/Colors";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";
import { SectionList } from "#/ui/lists/SectionList";
import { SectionHeader } from "#/ui/rows/SectionHeader";

interface Props {
  sections: ConversationSection[];
  pendingMessages?: PendingThreads;
  onOpen: (conversationId: number) => void;
  /** Absent where the person may not begin a conversation. */
  onCreate?: () => void;
  onRefetch: () => Promise<unknown>;
}

export const ConversationList = ({ sections, pendingMessages, onOpen, onCreate, onRefetch }: Props) => (
  <SectionList<ConversationRow, { title?: string }>
    sections={sections}
    extraData={pendingMessages}
    keyExtractor={({ id }) => String(id)}
    renderSectionHeader={({ section: { title } }) => (title ? <SectionHeader title={title} /> : null)}
    renderItem={({ item, index, section }) =>
      "emptyType" in item ? (
        <NoDirectMessages onCreate={onCreate} />
      ) : (
        <ConversationListItem
          conversation={item}
          pendingMessages={
            pendingMessages?.[getUserMessageFormId(item.id, IUserMessageParentType.Conversation)]
          }
          showBottomBorder={index < section.data.length - 1}
          onPress={() => onOpen(item.id)}
        />
      )
    }
    refreshControl={<AsyncRefreshControl onRefresh={onRefetch} />}
    style={styles.list}
  />
);

const styles = StyleSheet.create({ list: { flex: 1, backgroundColor: Colors.backgroundDefault } });
