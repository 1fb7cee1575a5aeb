import { openAfterCodeRequest } from "#/auth/signIn/openAfterCodeRequest";
import { requestCode } from "#/auth/signIn/requestCode";
import { splitFullName } from "#/i18n/names";
import type { getVerifyCode } from "#/layouts/auth";
import { AdConversation } from "#/outside/AdConversation";

interface NewPerson {
  name: string;
  credential: string;
}

/** Sends a new person a code to verify the credential, and opens the screen that asks for that code. */
export async function requestSignUpCode(
  componentId: string,
  { name, credential }: NewPerson,
  getLayout: typeof getVerifyCode,
): Promise<void> {
  const answer = await requestCode({ credential });
  void AdConversation.trackAdConversionAuthAction("ENTERED_CREDENTIAL");
  await openAfterCodeRequest(componentId, answer, {
    isJoin: false,
    tempUser: splitFullName(name),
    getLayout,
  });
}
