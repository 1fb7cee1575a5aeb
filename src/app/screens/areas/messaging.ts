import { screen, titleComponent, type Screens } from "#/app/screens/kinds";

export const messaging = {
  "screens.activitystream": screen(
    async () => (await import("#/messaging/activity/ActivityStreamScreen")).ActivityStreamScreen,
  ),
  "screens.conversations": screen(),
  "screens.conversation.create": screen(),
  "screens.conversation": screen(
    async () =>
      (await import("#/messaging/conversations/thread/ConversationContainer")).ConversationContainer,
  ),
  "screens.conversation.details": screen(),
  "screens.conversation.members": screen(),
  "screens.conversation.edit": screen(),
  "topbar.conversation.header": titleComponent(),
} satisfies Partial<Screens>;
