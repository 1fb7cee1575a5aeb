import { useContactSupportButton } from "#/auth/signIn/useContactSupportButton";
import { AuthVerifyCodeForm } from "#/auth/verifyCode/AuthVerifyCodeForm";
import { useVerifyCode } from "#/auth/verifyCode/useVerifyCode";
import { getCreateProfile } from "#/layouts/auth";
import type { PropsOf } from "#/layouts/screens";
import { navigation } from "#/platform/navigation/navigation";

export function VerifyCodeContainer(props: PropsOf<"auth.verifycode">) {
  const { componentId, credential, type, tempUser } = props;
  useContactSupportButton(componentId);
  const { setCode, submit, resend, ...state } = useVerifyCode(props, {
    minimumDuration: 1000,
    onSignUp: (verifiedCredentials) =>
      navigation.push(componentId, getCreateProfile({ verifiedCredentials, credential, type, tempUser })),
  });
  return (
    <AuthVerifyCodeForm
      {...state}
      credential={credential}
      credentialType={type}
      percentageComplete={50}
      onChangeCode={setCode}
      onResend={resend}
      onSubmit={(code) => void submit(code)}
    />
  );
}
