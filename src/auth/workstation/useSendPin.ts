import { PinReceptionMethod, workstationSendpinRequest } from "#/auth/workstation/workstationRequests";
import { defaultError, logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { isHTTPError } from "#/data/rest/HTTPError";
import { useTranslation } from "#/i18n/i18n";
import { Analytics } from "#/outside/Analytics";
import { showAlert } from "#/platform/controls/showAlert";
import { isScreenCovered } from "#/platform/navigation/navigation";
import { useSubmission } from "#/ui/hooks/useSubmission";

/** Makes the service create a new PIN and send it to the person. Once another screen is open, it tells nobody. */
export function useSendPin(componentId: string) {
  const { t } = useTranslation();
  const { submitting: isSending, submit } = useSubmission();

  // The device is shared: the other screen is the next person's.
  const showFailure = (message: string) => {
    if (!isScreenCovered(componentId)) showErrorAlert(message);
  };

  async function send(userId: number, method: PinReceptionMethod, onSent?: () => void): Promise<void> {
    Analytics.trackEvent("workstation.generatepin");
    try {
      const answer = await workstationSendpinRequest({ method, userId });
      if (!answer?.success) return showFailure(defaultError.error);
      if (!isScreenCovered(componentId)) {
        showAlert(
          t("workstationMode::pinSent"),
          method === PinReceptionMethod.EMAIL
            ? t("workstationMode::pinHasBeenEmailed")
            : t("workstationMode::pinHasBeenTexted"),
        );
      }
      onSent?.();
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
