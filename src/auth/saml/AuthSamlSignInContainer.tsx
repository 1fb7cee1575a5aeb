import { useState } from "react";
import { AuthSamlSignIn } from "#/auth/saml/AuthSamlSignIn";
import { JoinSsoOrganizationsSheet } from "#/auth/saml/JoinSsoOrganizationsSheet";
import { SelectSsoOrganizations } from "#/auth/saml/SelectSsoOrganizations";
import { useChosenOrganizations } from "#/auth/saml/useChosenOrganizations";
import { useSamlSignIn } from "#/auth/saml/useSamlSignIn";
import { useContactSupportButton } from "#/auth/signIn/useContactSupportButton";
import type { PropsOf } from "#/layouts/screens";
import { useSubmission } from "#/ui/hooks/useSubmission";

export function AuthSamlSignInContainer({ componentId, idpId }: PropsOf<"auth.saml.signIn">) {
  const { errorText, possibleOrganizations, join } = useSamlSignIn(idpId);
  const { organizationsToJoin, changeOrganization } = useChosenOrganizations(possibleOrganizations ?? []);
  const [isSelecting, setSelecting] = useState(false);
  const { submit } = useSubmission();
  useContactSupportButton(componentId);

  if (!possibleOrganizations) return <AuthSamlSignIn errorText={errorText} />;
  return (
    <>
      <SelectSsoOrganizations
        canSelect={possibleOrganizations.length > 0}
        count={organizationsToJoin.length}
        errorText={errorText}
        onSelect={() => setSelecting(true)}
        onJoin={() => void submit(() => join(organizationsToJoin))}
      />
      <JoinSsoOrganizationsSheet
        organizationsToJoin={organizationsToJoin}
        possibleOrganizations={possibleOrganizations}
        show={isSelecting}
        onClose={() => setSelecting(false)}
        onPressOrganization={changeOrganization}
      />
    </>
  );
}
