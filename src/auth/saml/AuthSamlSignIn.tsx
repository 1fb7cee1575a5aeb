import { CenteredColumn } from "#/auth/organization/CenteredColumn";
import { ChevronSpinner } from "#/auth/organization/ChevronSpinner";
import { ThemedText } from "#/ui/text/ThemedText";

/** Shown while the person signs in at the identity provider. */
export const AuthSamlSignIn = ({ errorText }: { errorText: string }) => (
  <CenteredColumn>
    <ChevronSpinner />
    <ThemedText role="status" color="textDefault" size="Normal" textAlign="center">
      Identifying with external provider…
    </ThemedText>
    {!!errorText && (
      <ThemedText role="alert" color="textDefault" size="Normal" textAlign="center">
        {errorText}
      </ThemedText>
    )}
  </CenteredColumn>
);
