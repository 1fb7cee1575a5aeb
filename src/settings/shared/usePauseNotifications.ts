import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useTranslation } from "#/i18n/i18n";
import { SupportChat } from "#/outside/SupportChat";
import { usePauseNotificationsMutation } from "#/session/push/usePauseNotificationsMutation";
import { choicesByStatus, getPauseInput, type PauseChoice } from "#/settings/notifications/pauses";
import { useNotificationState } from "#/settings/notifications/useNotificationState";
import { useActions } from "#/ui/sheets/useActions";

/** Lets the person pause this device's notifications, and resume them. */
export function usePauseNotifications() {
  const { t } = useTranslation();
  const showActions = useActions();
  const notificationState = useNotificationState();
  const upsertPushToken = usePauseNotificationsMutation();

  const send = (choice: PauseChoice) =>
    runSingleMutation(upsertPushToken({ variables: { input: getPauseInput(choice, new Date()) } }));

  function showPauseNotificationsOptions() {
    if (notificationState.status === "DISABLED" && !notificationState.canRenable) {
      SupportChat.startConversationWithMessage(
        "My notifications are disabled on my phone, please assist me.",
      );
      return;
    }
    const choices: readonly PauseChoice[] = choicesByStatus[notificationState.status];
    showActions(
      choices.map((choice) => ({
        text: t(`account-settings::notifications.${choice}`),
        isDestructive: choice === "resume",
        onPress: () => void send(choice),
      })),
      notificationState.message ?? t("account-settings::notifications.pause"),
      t("account-settings::notifications.cancel"),
    );
  }

  return {
    notificationState,
    notificationsAreEnabled: notificationState.status === "ENABLED",
    showPauseNotificationsOptions,
  };
}
