/*
 * Draws a thread as an inverted list, with sent messages, waiting ones and the unread marker in
 * one sequence. getThreadItems merges them newest first, and renderItem picks the row by the key
 * that an item carries. Where there is nothing to show, a scroll view with a text takes the list's
 * place and can still be pulled to refresh.
 */
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import type { FetchMore } from "#/data/graphql/makeMoreFactory";
import type { PendingMessage, Thread } from "#/data/store/pendingMessages";
import { useTranslation } from "#/i18n/i18n";
import type { ThreadMessage } from "#/messaging/shared/ThreadMessage";
import { MessageThreadRow } from "#/messaging/threads/list/MessageThreadRow";
import { MessageUnreadMarker } from "#/messaging/threads/list/MessageUnreadMarker";
import {
  getRunPosition,
  getThreadItems,
  isWrittenBy,
  type ThreadItem,
} from "#/messaging/threads/list/threadItems";
import { MessageThreadRowPending } from "#/messaging/threads/pending/MessageThreadRowPending";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { ScrollView } from "#/ui/containers/ScrollView";
import { useMemoizedCallback } from "#/platform/runtime/useMemoizedCallback";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";
import { FlatList } from "#/ui/lists/FlatList";
import type { ListHandle } from "#/ui/lists/listProps";
import { LoadMoreFooter } from "#/ui/lists/LoadMoreFooter";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  /**
   * Oldest first, as getThreadItems expects; it does the reversing.
   */
  messages: readonly ThreadMessage[];
  readMarker?: string | null;
  pendingMessages?: readonly PendingMessage[];
  /** Where they wait. */
  thread: Thread;
  noMessagesText?: string;
  onArchive: (message: ThreadMessage) => void;
  /**
   * Left out when nothing older remains: that removes the footer and lets the unread marker stand
   * above the oldest message.
   */
  onFetchMore?: FetchMore;
}

/** At the newest message the list follows what arrives; further up, what is being read stays in its place. */
const KEEP_PLACE = { minIndexForVisible: 0, autoscrollToTopThreshold: 80 };

export function MessageThreadList({
  messages,
  readMarker,
  pendingMessages,
  thread,
  noMessagesText,
  onArchive,
  onFetchMore,
}: Props) {
  const { t } = useTranslation();
  const userId = useAuthUserRole().user?.id;
  // Shared by getThreadItems and getRunPosition, so an item's index points into the same messages
  // array for both.
  const contents = { messages, pendingMessages, readMarker, hasMore: !!onFetchMore, userId };
  const items = getThreadItems(contents);
  // Must stay the same function: each row is drawn anew with another one.
  const archive = useMemoizedCallback(onArchive);

  // State instead of a ref: in an empty thread the list isn't mounted yet, and setting the handle
  // runs the effect below again once it is.
  const [list, setList] = useState<ListHandle | null>(null);
  const lastWritten = pendingMessages?.at(-1)?.localId;
  // Brings a message just written into view, also when the person had scrolled far up. Offset 0 is
  // the newest end because the list is inverted. When the queue empties, lastWritten is undefined
  // and the list stays where it is.
  useEffect(() => {
    if (lastWritten) list?.scrollToOffset({ offset: 0 });
  }, [list, lastWritten]);

  function renderItem({ item }: { item: ThreadItem }) {
    if ("unreadMarker" in item) return <MessageUnreadMarker />;
    if ("pendingMessage" in item)
      return (
        <MessageThreadRowPending pendingMessage={item.pendingMessage} thread={thread} {...item.position} />
      );
    // The run position is spread into two booleans. Passed as an object it would be new on every
    // render and defeat the row's memo.
    return (
      <MessageThreadRow
        message={item.message}
        isOwnMessage={isWrittenBy(userId, item.message)}
        onArchive={archive}
        {...getRunPosition(contents, item.index)}
      />
    );
  }

  // Comes after the hooks, which must run on every render. A pending message alone is enough to
  // leave this branch.
  if (items.length === 0)
    return (
      <ScrollView
        style={styles.list}
        contentContainerStyle={styles.empty}
        refreshControl={<AsyncRefreshControl />}
      >
        <ThemedText color="textSupporting" size="Small" textAlign="center">
          {noMessagesText || t("conversations::message.noMessagesThreadText")}
        </ThemedText>
      </ScrollView>
    );

  // Inverted, so the header lies below the newest message and the footer above the oldest.
  return (
    <FlatList
      inverted
      // People scroll back while they write: the keyboard must stay.
      keyboardDismissMode="none"
      ref={setList}
      data={items}
      keyExtractor={({ id }) => String(id)}
      renderItem={renderItem}
      maintainVisibleContentPosition={KEEP_PLACE}
      style={styles.list}
      ListHeaderComponent={<View style={styles.belowNewest} />}
      ListFooterComponent={
        onFetchMore && (
          <View style={styles.aboveOldest}>
            <LoadMoreFooter hasMore onFetchMore={onFetchMore} />
          </View>
        )
      }
      refreshControl={<AsyncRefreshControl />}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: Colors.backgroundDefault },
  // As high with its spinner as with its button, or the rows would jump.
  aboveOldest: { height: 80, justifyContent: "center" },
  belowNewest: { height: 10 },
  empty: { flexGrow: 1, justifyContent: "center", padding: 2 * baseUnit },
});
