import { useSubmission } from "#/ui/hooks/useSubmission";
import { PinReceptionMethod, workstationSendpinRequest } from "#/auth/workstation/workstationRequests";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { isHTTPError } from "#/data/rest/HTTPError";
import { useTranslation } from "#/i18n/i18n";
import { Analytics } from "#/outside/Analytics";
import { showAlert } from "#/platform/controls/showAlert";

/** Lets the service make a new PIN and send it to its owner. */
export function useSendPin(showFailure: (message: string) => void) {
  const { t } = useTranslation();
  const { submitting: isSending, submit } = useSubmission();

  async function send(userId: number, method: PinReceptionMethod, onSent?: () => void): Promise<void> {
    Analytics.trackEvent("workstation.generatepin");
    try {
      const answer = await workstationSendpinRequest({ method, userId });
      if (answer?.success) {
        onSent?.();
        showAlert(
          t("workstationMode::pinSent"),
          method === PinReceptionMethod.EMAIL
            ? t("workstationMode::pinHasBeenEmailed")
            : t("workstationMode::pinHasBeenTexted"),
        );
      }
    } catch (error) {
      // An expired workstation has already said so. All else must be told, or the person waits for a PIN in vain.
      if (!isHTTPError(error, 403)) showFailure(logErrorAndGetMessage(error, "/workstation/sendpin"));
    }
  }

  return {
    isSending,
    sendPin: (...request: Parameters<typeof send>): Promise<void> => submit(() => send(...request)),
  };
}
