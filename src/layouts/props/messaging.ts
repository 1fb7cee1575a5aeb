interface OfConversation {
  conversationId: number;
}

export interface MessagingScreenProps {
  "screens.activitystream": { userId?: number; historyMode?: boolean };
  "screens.conversation": OfConversation;
  "screens.conversation.create": object;
  "screens.conversation.details": OfConversation;
  "screens.conversation.members": OfConversation;
  "screens.conversation.edit": OfConversation & { name: string; img: readonly string[] };
  /** `parentId` is the component id of the thread's screen. */
  "topbar.conversation.header": OfConversation & { parentId: string };
}
