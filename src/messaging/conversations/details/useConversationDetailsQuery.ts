import { useZLQuery } from "#/data/graphql/useZLQuery";
import {
  ConversationDetailsQueryDocument,
  type IConversationDetailsQuery,
  type IConversationDetailsQueryVariables,
} from "#/messaging/conversations/details/ConversationDetailsQuery.generated";

export type ConversationDetails = NonNullable<IConversationDetailsQuery["conversation"]>;

/** Without a `limit` all members are loaded. */
export const useConversationDetailsQuery = (variables: IConversationDetailsQueryVariables) =>
  useZLQuery(ConversationDetailsQueryDocument, { variables });
