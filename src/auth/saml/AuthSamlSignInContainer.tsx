import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { AuthSamlSignIn } from "#/auth/saml/AuthSamlSignIn";
import { JoinSsoOrganizationsSheet } from "#/auth/saml/JoinSsoOrganizationsSheet";
import { useChosenOrganizations } from "#/auth/saml/useChosenOrganizations";
import { useSamlSignIn } from "#/auth/saml/useSamlSignIn";
import { OnboardingFormLayout } from "#/auth/shared/OnboardingFormLayout";
import { useContactSupportButton } from "#/auth/signIn/useContactSupportButton";
import type { PropsOf } from "#/layouts/screens";
import { baseUnit } from "#/theme/Dimensions";
import { Button } from "#/ui/controls/Button";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { ThemedText } from "#/ui/text/ThemedText";

export function AuthSamlSignInContainer({ componentId, idpId }: PropsOf<"auth.saml.signIn">) {
  const { errorText, possibleOrganizations, join } = useSamlSignIn(idpId);
  const { organizationsToJoin, changeOrganization } = useChosenOrganizations(possibleOrganizations ?? []);
  const [isSelecting, setSelecting] = useState(false);
  const { submit } = useSubmission();
  useContactSupportButton(componentId);

  if (!possibleOrganizations) return <AuthSamlSignIn errorText={errorText} />;
  // The identity provider knows them, but they aren't in any organization yet.
  return (
    <>
      <OnboardingFormLayout>
        <OnboardingFormLayout.NotificationSpacer />
        <OnboardingFormLayout.TitleBlock>
          <OnboardingFormLayout.Title textAlign="center">
            {possibleOrganizations.length > 0
              ? "Please select the organization(s) you wish to join:"
              : "You cannot join any organization at the moment. Please contact your manager."}
          </OnboardingFormLayout.Title>
        </OnboardingFormLayout.TitleBlock>
        <View style={styles.buttons}>
          <Button
            isFlex={false}
            text="Select organizations"
            disabled={possibleOrganizations.length === 0}
            onPress={() => setSelecting(true)}
          />
          <Button
            isFlex={false}
            text={`Join ${organizationsToJoin.length} organization(s)`}
            disabled={organizationsToJoin.length === 0}
            onPress={() => void submit(() => join(organizationsToJoin))}
          />
        </View>
        {!!errorText && (
          <ThemedText role="alert" color="error" size="Small" weight="SemiBold" textAlign="center">
            {errorText}
          </ThemedText>
        )}
      </OnboardingFormLayout>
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

const styles = StyleSheet.create({
  buttons: { gap: 2 * baseUnit, marginBottom: 2 * baseUnit },
});
