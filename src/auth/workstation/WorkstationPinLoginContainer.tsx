import { useEffect, useState } from "react";
import { openRootAfterSignIn } from "#/auth/shared/session/openRootAfterSignIn";
import { completeSignIn } from "#/auth/shared/session/completeSignIn";
import { PIN_LENGTH, PinScreen } from "#/auth/workstation/PinScreen";
import { useSendPin } from "#/auth/workstation/useSendPin";
import { WorkstationForgotPinSheet } from "#/auth/workstation/WorkstationForgotPinSheet";
import { workstationSigninRequest } from "#/auth/workstation/workstationRequests";
import { defaultError, logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { isHTTPError } from "#/data/rest/HTTPError";
import type { AuthResponse } from "#/data/storage/AuthUser";
import { useTranslation } from "#/i18n/i18n";
import type { PropsOf } from "#/layouts/screens";
import { Analytics } from "#/outside/Analytics";
import { addAppStateListener } from "#/platform/device/appState";
import { setWorkstationModeOrgId } from "#/session/workstationMode";
import { useHasLeft } from "#/ui/hooks/useHasLeft";
import { useSubmission } from "#/ui/hooks/useSubmission";

type Props = PropsOf<"screens.workstationmode.login">;

const FROM = "screens.workstationmode.login";

/** In milliseconds. */
const PIN_STAYS = 30_000;

export function WorkstationPinLoginContainer({ componentId, userId, userName, email, phoneNumber }: Props) {
  const { t } = useTranslation();
  const [code, setCode] = useState("");
  const [failedMessage, setFailedMessage] = useState("");
  const { submitting, submit } = useSubmission();
  const [showForgotPinSheet, setShowForgotPinSheet] = useState(false);
  const { isSending, sendPin } = useSendPin(componentId);
  const hasLeft = useHasLeft();

  // A PIN that couldn't be sent stays for another try, but not for the next person.
  useEffect(() => {
    if (!code) return undefined;
    const forget = () => setCode("");
    const timer = setTimeout(forget, PIN_STAYS);
    const stopListening = addAppStateListener(() => {}, forget);
    return () => {
      clearTimeout(timer);
      stopListening();
    };
  }, [code]);

  async function tryPin(pin: string) {
    Analytics.trackEvent("workstation.pinlogin.login");
    try {
      const answer = await workstationSigninRequest({ pin, userId });
      if (!answer?.success || !answer.authenticatedResponse) setFailedMessage(defaultError.error);
      else if (!hasLeft()) await signIn(answer.authenticatedResponse);
    } catch (error) {
      if (isHTTPError(error) && error.status !== 401) {
        // A 403 means that the workstation's session has expired, which `workstationApiFetch` has already told.
        if (error.status !== 403) showErrorAlert(logErrorAndGetMessage(error, FROM));
      } else {
        setFailedMessage(logErrorAndGetMessage(error, FROM));
        // Without an answer from the service the PIN may well be right, and stays.
        if (isHTTPError(error)) setCode("");
      }
    }
  }

  function changeCode(changed: string) {
    if (changed.length > PIN_LENGTH) return;
    setFailedMessage("");
    setCode(changed);
    if (changed.length === PIN_LENGTH) void submit(() => tryPin(changed));
  }

  return (
    <>
      <PinScreen
        title={`👋 ${t("helloName", { name: userName })}\n${t("workstationMode::pinLoginScreen.signInWithYourPin", { count: PIN_LENGTH })}`}
        code={code}
        pinLength={PIN_LENGTH}
        secureTextEntry
        failedMessage={failedMessage}
        isSubmitting={submitting}
        onKeyPress={(digit) => changeCode(code + digit)}
        onDeleteLast={() => changeCode(code.slice(0, -1))}
        onForgotPin={() => setShowForgotPinSheet(true)}
      />
      <WorkstationForgotPinSheet
        show={showForgotPinSheet}
        disabled={submitting || isSending}
        email={email}
        phone={phoneNumber}
        onClose={() => setShowForgotPinSheet(false)}
        onSubmit={(method) => void sendPin(userId, method)}
      />
    </>
  );
}

async function signIn(answer: AuthResponse): Promise<void> {
  Analytics.trackEvent("workstation.pinlogin.login.success");
  setWorkstationModeOrgId(answer.organization?.id ?? null);
  await completeSignIn(answer);
  // No onboarding on a shared device, for which others may be waiting.
  await openRootAfterSignIn({ ...answer, step: "AUTH" });
}
