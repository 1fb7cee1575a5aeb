import type { PushService, PushState } from "./pushNotifications.ts";

export type { PushService, PushState };

/** Null where the service has no library. */
export const pushService: PushService | null = null;
