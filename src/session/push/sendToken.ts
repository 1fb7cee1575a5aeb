/*
 * Passes the device's push state on to two receivers, the GraphQL service and the support chat.
 * Without a stored auth token neither is told.
 */
import { makeSafePromise } from "#/data/errors/makeSafe";
import { getGraphQLClient } from "#/data/graphql/client";
import { getAuthToken } from "#/data/storage/sessionValues";
import { SupportChat } from "#/outside/SupportChat";
import type { PushState } from "#/platform/services/pushNotifications";
import { upsertToken } from "#/session/push/upsertToken";

/** Whoever is signed in receives their notifications on this device from now on. */
export const sendToken = makeSafePromise(
  "sendToken",
  async ({ userId, pushToken, notificationsEnabled }: PushState) => {
    if (!(await getAuthToken())) return;
    // Each id has its own check, since one may be there without the other. The chat's turn comes
    // after the upsert has resolved.
    if (userId)
      await upsertToken(await getGraphQLClient(), { deviceId: userId, enabled: notificationsEnabled });
    if (pushToken) await SupportChat.setPushToken(pushToken);
  },
);
