import type { ThreadMessage } from "#/messaging/shared/ThreadMessage";

/** Whether the service's copy of a pending message is among these. */
export const hasArrived = (localId: string, messages: readonly ThreadMessage[]): boolean =>
  messages.some((message) => "clientId" in message && message.clientId === localId);
