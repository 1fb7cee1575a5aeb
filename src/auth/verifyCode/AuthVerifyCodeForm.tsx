import { StyleSheet, View } from "react-native";
import { BottomActionBar } from "#/auth/shared/BottomActionBar";
import { OnboardingFormLayout } from "#/auth/shared/OnboardingFormLayout";
import { ResendOffer } from "#/auth/verifyCode/ResendOffer";
import { useResendCountdown } from "#/auth/verifyCode/useResendCountdown";
import { useTranslation } from "#/i18n/i18n";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Loader } from "#/ui/feedback/Loader";
import { CheckmarkIcon } from "#/ui/icons/states";
import { OneTimeCodeInput } from "#/ui/inputs/OneTimeCodeInput";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  codeLength: number;
  credential: string;
  credentialType: "PHONE_NUMBER" | "EMAIL";
  code: string;
  errorText: string;
  submitting: boolean;
  /** Whether the service has accepted the code. */
  valid: boolean;
  percentageComplete: number;
  onChangeCode: (code: string) => void;
  /** Resolves to whether a new code was sent. */
  onResend: () => Promise<boolean>;
  onSubmit: (code: string) => void;
}

export function AuthVerifyCodeForm({
  codeLength,
  credential,
  credentialType,
  code,
  errorText,
  submitting,
  valid,
  percentageComplete,
  onChangeCode,
  onResend,
  onSubmit,
}: Props) {
  const { t } = useTranslation();
  // Not in `ResendOffer`, which is gone while a code is being checked: the countdown goes on meanwhile.
  const countdown = useResendCountdown();
  const pasteCode = (pasted: string) => {
    onChangeCode(pasted);
    onSubmit(pasted);
  };
  const context = credentialType === "EMAIL" ? "email" : "";
  return (
    <OnboardingFormLayout
      footer={
        <BottomActionBar
          text={t("auth::actions.verify")}
          disabled={submitting || code.length < codeLength}
          loading={submitting}
          percentageComplete={percentageComplete}
          onPress={() => onSubmit(code)}
        />
      }
    >
      <OnboardingFormLayout.NotificationSpacer />
      <OnboardingFormLayout.TitleBlock>
        <OnboardingFormLayout.Title textAlign="center">
          {t("auth::verifyCodeForm.title", { credential, context })}
        </OnboardingFormLayout.Title>
      </OnboardingFormLayout.TitleBlock>
      <OneTimeCodeInput
        autoFocus
        label={t("auth::verifyCodeForm.title", { credential, context })}
        length={codeLength}
        value={code}
        hasError={!!errorText}
        onChange={onChangeCode}
        onFilled={onSubmit}
      />
      {!!errorText && (
        <ThemedText
          role="alert"
          color="error"
          size="Small"
          weight="SemiBold"
          textAlign="center"
          style={styles.error}
        >
          {errorText}
        </ThemedText>
      )}
      <View style={styles.status}>
        {valid && <CheckmarkIcon width={48} height={48} fill={Colors.success} />}
        {!valid && submitting && <Loader size="large" />}
        {!valid && !submitting && (
          <ResendOffer
            countdown={countdown}
            codeLength={codeLength}
            onResend={onResend}
            onPaste={pasteCode}
          />
        )}
      </View>
      <OnboardingFormLayout.NotificationSpacer />
    </OnboardingFormLayout>
  );
}

const styles = StyleSheet.create({
  error: { marginTop: 2 * baseUnit },
  status: {
    alignItems: "center",
    justifyContent: "center",
    minHeight: 16 * baseUnit,
    marginTop: 2 * baseUnit,
  },
});
