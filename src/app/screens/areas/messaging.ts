import { screen, titleComponent, type Screens } from "#/app/screens/kinds";

export const messaging = {
  "screens.activitystream": screen(
    async () => (await import("#/messaging/shared/activity/ActivityStreamScreen")).ActivityStreamScreen,
  ),
  "screens.conversations": screen(
    async () =>
      (await import("#/messaging/conversations/list/ConversationListContainer")).ConversationListContainer,
  ),
  "screens.conversation.create": screen(
    async () =>
      (await import("#/messaging/conversations/create/ConversationCreateContainer"))
        .ConversationCreateContainer,
  ),
  "screens.conversation": screen(
    async () =>
      (await import("#/messaging/conversations/thread/ConversationContainer")).ConversationContainer,
  ),
  "screens.conversation.details": screen(
    async () =>
      (await import("#/messaging/conversations/details/ConversationDetailsContainer"))
        .ConversationDetailsContainer,
  ),
  "screens.conversation.members": screen(
    async () =>
      (await import("#/messaging/conversations/members/ConversationMemberListContainer"))
        .ConversationMemberListContainer,
  ),
  "screens.conversation.edit": screen(
    async () =>
      (await import("#/messaging/conversations/details/ConversationEditContainer")).ConversationEditContainer,
  ),
  "topbar.conversation.header": titleComponent(
    async () =>
      (await import("#/messaging/conversations/thread/ConversationHeaderTitle")).ConversationHeaderTitle,
  ),
} satisfies Partial<Screens>;
