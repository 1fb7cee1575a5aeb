import { PinReceptionMethod, workstationSendpinRequest } from "#/auth/workstation/workstationRequests";
import { defaultError, logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { isHTTPError } from "#/data/rest/HTTPError";
import { useTranslation } from "#/i18n/i18n";
import { Analytics } from "#/outside/Analytics";
import { showAlert } from "#/platform/controls/showAlert";
import { useSubmission } from "#/ui/hooks/useSubmission";

/** Makes the service create a new PIN and send it to the person. */
export function useSendPin(showFailure: (message: string) => void) {
  const { t } = useTranslation();
  const { submitting: isSending, submit } = useSubmission();

  async function send(userId: number, method: PinReceptionMethod, onSent?: () => void): Promise<void> {
    Analytics.trackEvent("workstation.generatepin");
    try {
      const answer = await workstationSendpinRequest({ method, userId });
      if (!answer?.success) return showFailure(defaultError.error);
      onSent?.();
      showAlert(
        t("workstationMode::pinSent"),
        method === PinReceptionMethod.EMAIL
          ? t("workstationMode::pinHasBeenEmailed")
          : t("workstationMode::pinHasBeenTexted"),
      );
    } catch (error) {
      // `workstationApiFetch` has already told a 403. Other failures are told here, or the person would wait in vain.
      if (!isHTTPError(error, 403)) showFailure(logErrorAndGetMessage(error, "/workstation/sendpin"));
    }
  }

  return {
    isSending,
    sendPin: (...request: Parameters<typeof send>): Promise<void> => submit(() => send(...request)),
  };
}
