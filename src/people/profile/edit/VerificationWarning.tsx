import { StyleSheet, View } from "react-native";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { IVerificationState } from "#/data/schema.generated";
import { useTranslation } from "#/i18n/i18n";
import { ResendVerificationDocument } from "#/people/profile/edit/ResendVerification.generated";
import { showAlert } from "#/platform/controls/showAlert";
import { baseUnit } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { ThemedText } from "#/ui/text/ThemedText";

/** Shown under an e-mail address that isn't verified yet. Offers to send the verification message again. */
export function VerificationWarning({ userId }: { userId: number }) {
  const { t } = useTranslation();
  const [resendVerification] = useZLMutation(ResendVerificationDocument);
  const { submitting, submit } = useSubmission();

  const resend = () =>
    runSingleMutation(resendVerification({ variables: { userId } }), {
      onSuccess({ user }) {
        const isVerified = user?.verifiedEmail === IVerificationState.Verified;
        showAlert(
          t("users-profile::success"),
          t(`users-profile::edit.${isVerified ? "emailVerified" : "verificationSent"}`),
        );
      },
    });

  return (
    <View style={styles.row}>
      <ThemedText color="important" size="Small" style={styles.text}>
        {t("users-profile::form.emailNotVerified")}
      </ThemedText>
      <Touchable hitSlop={12} onPress={() => void submit(resend)}>
        <ThemedText color="textEmphasis" size="Small" weight="SemiBold">
          {t(submitting ? "users-profile::actions.resending" : "users-profile::actions.resend")}
        </ThemedText>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: baseUnit, marginTop: baseUnit },
  text: { flex: 1 },
});
