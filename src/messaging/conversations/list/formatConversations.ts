import { IConversationType } from "#/data/schema.generated";
import type { I18n } from "#/i18n/i18n";
import { quoteQueryString2 } from "#/i18n/quotes";
import { makeSearch } from "#/i18n/strings";
import type { IConversationListConversationFragment } from "#/messaging/conversations/list/ConversationListConversation.generated";
import { sortByDateKeyDesc } from "#/ui/lists/sorting";

/** Stands for the invitation to write a first direct message. */
const INVITATION = { id: "empty", emptyType: "DMS" } as const;

export type ConversationRow = IConversationListConversationFragment | typeof INVITATION;

interface ConversationSection {
  key: string;
  title?: string;
  data: ConversationRow[];
}

export function formatConversations(
  i18n: I18n,
  conversations: readonly IConversationListConversationFragment[],
  query: string,
): ConversationSection[] {
  const sorted = sortByDateKeyDesc("lastModified", conversations);
  if (query.trim()) {
    const isFound = makeSearch(query);
    const title = i18n.t("conversations::conversationNames", { lowQ: quoteQueryString2(i18n, query) });
    return [
      {
        key: "found",
        title,
        data: sorted.filter(({ displayName }) => isFound(displayName)),
      },
    ];
  }

  const all = { key: "all", data: sorted };
  const isNewcomer = sorted.length <= 1 && sorted.every(({ type }) => type === IConversationType.Group);
  return isNewcomer
    ? [all, { key: "invitation", title: i18n.t("conversations::directMessages"), data: [INVITATION] }]
    : [all];
}
