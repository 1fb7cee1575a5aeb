import type { ApolloClient } from "@apollo/client";
import type { IUpsertPushNotifcationTokenInput } from "#/data/schema.generated";
import { UpsertPushTokenDocument } from "#/session/push/UpsertPushToken.generated";

/** Tells the service by which id it reaches this device, and whether it may. */
export const upsertToken = (client: ApolloClient, input: IUpsertPushNotifcationTokenInput) =>
  client.mutate({ mutation: UpsertPushTokenDocument, variables: { input } });
