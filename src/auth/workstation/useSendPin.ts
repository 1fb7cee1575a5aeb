import { useRef, useState } from "react";
import { PinReceptionMethod, workstationSendpinRequest } from "#/auth/workstation/workstationRequests";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { isHTTPError } from "#/data/rest/HTTPError";
import { useTranslation } from "#/i18n/i18n";
import { Analytics } from "#/outside/Analytics";
import { showAlert } from "#/platform/showAlert";

/** Lets the service make a new PIN and send it to its owner. */
export function useSendPin(showFailure: (message: string) => void) {
  const { t } = useTranslation();
  const [isSending, setSending] = useState(false);
  // Set before the next frame: every PIN replaces the one before it.
  const isRunning = useRef(false);

  async function sendPin(userId: number, method: PinReceptionMethod, onSent?: () => void): Promise<void> {
    if (isRunning.current) return;
    isRunning.current = true;
    setSending(true);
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
    isRunning.current = false;
    setSending(false);
  }

  return { isSending, sendPin };
}
