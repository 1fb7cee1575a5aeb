import type { SignInCodeResponse } from "#/auth/signIn/requestCode";
import { getSamlSignIn, getVerifyCode } from "#/layouts/auth";
import type { TempUser } from "#/layouts/props/auth";
import { navigation } from "#/platform/navigation/navigation";

interface Options {
  /** Whether the person came to sign in, not to sign up. */
  isJoin: boolean;
  tempUser?: TempUser;
  getLayout?: typeof getVerifyCode;
}

/** Opens the screen that asks for the code or, for "SAML", the sign-in at the organization's identity provider. */
export function openAfterCodeRequest(
  componentId: string,
  { type, credential, idpId = "", codeLength, user }: SignInCodeResponse,
  { getLayout = getVerifyCode, ...options }: Options,
): Promise<void> {
  const layout =
    type === "SAML"
      ? getSamlSignIn({ credential, idpId })
      : getLayout({ ...options, credential, type, codeLength, user });
  return navigation.push(componentId, layout);
}
