import type { ChatProfile, SupportChatService } from "./supportChat.ts";

export type { ChatProfile, SupportChatService };

/** Null where the service has no library. */
export const supportChat: SupportChatService | null = null;
