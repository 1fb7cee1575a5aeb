import { IConversationType } from "#/data/schema.generated";
import type { I18n } from "#/i18n/i18n";
import { quoteQueryString2 } from "#/i18n/quotes";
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
    const wanted = query.toLocaleLowerCase();
    const title = i18n.t("conversations::conversationNames", { lowQ: quoteQueryString2(i18n, query) });
    return [
      {
        key: "found",
        title,
        data: sorted.filter(({ displayName }) => displayName.toLocaleLowerCase().includes(wanted)),
      },
    ];
  }

  const all = { key: "all", data: sorted };
  const isNewcomer = sorted.length <= 1 && sorted.every(({ type }) => type === IConversationType.Group);
  return isNewcomer
    ? [all, { key: "invitation", title: i18n.t("conversations::directMessages"), data: [INVITATION] }]
    : [all];
}
