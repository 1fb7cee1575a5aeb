import type { ApolloClient } from "@apollo/client";
import { ConversationDetailsQueryDocument } from "#/messaging/conversations/details/ConversationDetailsQuery.generated";

/** After a change of members: its answer lacks their count and the first five, which the details show. */
export function reloadMembers(client: ApolloClient): void {
  // The queries themselves report a failure.
  client.refetchQueries({ include: [ConversationDetailsQueryDocument] }).catch(() => {});
}
