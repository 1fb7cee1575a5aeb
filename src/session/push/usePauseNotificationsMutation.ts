import { saveInTurn } from "#/data/graphql/late/sendInTurn";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { UpsertPushTokenDocument } from "#/session/push/UpsertPushToken.generated";

/** Pauses this device's notifications or resumes them; the cached session then says so. */
export const usePauseNotificationsMutation = () => saveInTurn(useZLMutation(UpsertPushTokenDocument));
