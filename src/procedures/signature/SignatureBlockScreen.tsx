/*
 * Hosts the signature block as a modal and ties its dismissal to this screen's componentId; the
 * signature goes straight to the opener's callback.
 */
import type { PropsOf } from "#/layouts/screens";
import { navigation } from "#/platform/navigation/navigation";
import { SignatureBlock } from "#/procedures/signature/SignatureBlock";

export const SignatureBlockScreen = ({ componentId, onSignature }: PropsOf<"modals.signatureblock">) => (
  <SignatureBlock onSignature={onSignature} onDismiss={() => navigation.dismissModal(componentId)} />
);
