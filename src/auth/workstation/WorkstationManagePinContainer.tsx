import { useState } from "react";
import { EditUserPinDocument } from "#/auth/workstation/EditUserPin.generated";
import { PIN_LENGTH, PinScreen } from "#/auth/workstation/PinScreen";
import { saveInTurn } from "#/data/graphql/late/sendInTurn";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { useTranslation } from "#/i18n/i18n";
import type { PropsOf } from "#/layouts/screens";
import { showAlert } from "#/platform/controls/showAlert";
import { navigation } from "#/platform/navigation/navigation";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useSubmission } from "#/ui/hooks/useSubmission";

type Props = PropsOf<"screens.workstationmode.managepin">;

/** Here the signed-in person chooses the PIN with which they sign in on shared devices. */
export function WorkstationManagePinContainer({ componentId, hasPin, onComplete }: Props) {
  const { t } = useTranslation();
  const { user } = useAuthUserRole();
  const [code, setCode] = useState("");
  const { submitting, submit } = useSubmission();
  const editUserPin = saveInTurn(useZLMutation(EditUserPinDocument), "pin");

  async function save() {
    const pending = editUserPin({ variables: { input: { newPin: code } } });
    const run = await runSingleMutation(pending);
    if (run.success) showAlert(t("success"), t("workstationMode::managePinScreen.successEditMessage"));
    // Whoever has gone back meanwhile doesn't want what was to come next.
    if ((await navigation.close(componentId)) && run.success) onComplete?.();
  }

  const greeting = user?.firstName ? t("helloName", { name: user.firstName }) : t("hello");
  const request = hasPin
    ? t("workstationMode::managePinScreen.pleaseEnterNewPINforWorkstation", { count: PIN_LENGTH })
    : t("workstationMode::managePinScreen.pleaseEnterPINforWorkstation", { count: PIN_LENGTH });
  return (
    <PinScreen
      title={`👋 ${greeting}\n${request}`}
      code={code}
      pinLength={PIN_LENGTH}
      isSubmitting={submitting}
      canSubmit={!submitting && code.length === PIN_LENGTH}
      submitButtonLabel={
        hasPin ? t("workstationMode::actions.changePIN") : t("workstationMode::actions.createPIN")
      }
      onKeyPress={(digit) => setCode((held) => (held.length < PIN_LENGTH ? held + digit : held))}
      onDeleteLast={() => setCode((held) => held.slice(0, -1))}
      onSubmitPin={() => void submit(save)}
    />
  );
}
