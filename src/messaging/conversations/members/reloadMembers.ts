import type { ApolloClient } from "@apollo/client";
import { ConversationDetailsQueryDocument } from "#/messaging/conversations/details/ConversationDetailsQuery.generated";

/** The answer to a change of members has neither their count nor the first five, which the details show. */
export function reloadMembers(client: ApolloClient): void {
  // The queries themselves report a failure.
  client.refetchQueries({ include: [ConversationDetailsQueryDocument] }).catch(() => {});
}
