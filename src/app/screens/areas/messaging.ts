/*
 * Ties the conversation screens and the activity stream to functions that import their code. The
 * title of a conversation is an entry of its own, as it is drawn in the top bar and not inside the
 * screen below it.
 */
import { screen, titleComponent, type Screens } from "#/app/screens/kinds";

/**
 * `titleComponent` sets `vanishes`, so a title that throws leaves its place empty: the bar has no
 * room for an error view.
 */
export const messaging = {
  "screens.activitystream": screen(() => import("#/messaging/shared/activity/ActivityStreamScreen")),
  "screens.conversations": screen(() => import("#/messaging/conversations/list/ConversationListContainer")),
  "screens.conversation.create": screen(
    () => import("#/messaging/conversations/create/ConversationCreateContainer"),
  ),
  "screens.conversation": screen(() => import("#/messaging/conversations/thread/ConversationContainer")),
  "screens.conversation.details": screen(
    () => import("#/messaging/conversations/details/ConversationDetailsContainer"),
  ),
  "screens.conversation.members": screen(
    () => import("#/messaging/conversations/members/ConversationMemberListContainer"),
  ),
  "screens.conversation.edit": screen(
    () => import("#/messaging/conversations/details/ConversationEditContainer"),
  ),
  "topbar.conversation.header": titleComponent(
    () => import("#/messaging/conversations/thread/ConversationHeaderTitle"),
  ),
} satisfies Partial<Screens>;
