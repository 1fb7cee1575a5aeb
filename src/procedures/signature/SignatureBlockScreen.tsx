import type { ScreenProps } from "#/layouts/screens";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { SignatureBlock } from "#/procedures/signature/SignatureBlock";

type Props = ScreenProps["modals.signatureblock"] & ComponentProps;

export const SignatureBlockScreen = ({ componentId, onSignature }: Props) => (
  <SignatureBlock onSignature={onSignature} onDismiss={() => navigation.dismissModal(componentId)} />
);
