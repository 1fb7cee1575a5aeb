import { apiFetch } from "#/data/rest/apiFetch";
import { logger } from "#/outside/logger";
import { timeoutPromise } from "#/platform/runtime/timeoutPromise";

/** How long to wait for the answer, in milliseconds: the person has tapped and wants to go on. */
const PATIENCE = 300;

interface SignUpInitialization {
  creationFlowCode?: string;
}

/** The sign-up flow that the service chooses for new people; undefined if it doesn't answer in time. */
export async function fetchSignUpFlow(): Promise<string | undefined> {
  const answer = apiFetch<SignUpInitialization | null>("/rest/v1/onboardingsignupinitialize", {
    query: { code: "SIGNUP_EMAIL_FLOW_V1,SIGNUP_PHONE_FLOW_V1" },
  });
  const impatience = timeoutPromise(PATIENCE).then(() => null);
  try {
    return (await Promise.race([answer, impatience]))?.creationFlowCode;
  } catch (error) {
    logger.error("There was an error while trying to fetch onboarding signup initialization", { error });
    return undefined;
  }
}
