import { use } from "react";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { openTabs } from "#/onboarding/flow/openNextRoot";
import { SkipOnboardingDocument } from "#/onboarding/flow/SkipOnboarding.generated";
import { Analytics } from "#/outside/Analytics";
import { AuthUserContext } from "#/session/AuthUserContext";

/** Ends an onboarding flow. Only the service remembers that onboarding is over, so the tabs open only once it does. */
export function useFinishOnboarding(tag: string) {
  const authUser = use(AuthUserContext);
  const [skipOnboarding] = useZLMutation(SkipOnboardingDocument);

  /** Shows a failure, and resolves to whether it worked. */
  async function markCompleted(): Promise<boolean> {
    const pending = skipOnboarding({ variables: { input: { user: { onboardingCompleted: true } } } });
    return (await runSingleMutation(pending)).success;
  }

  async function finish(): Promise<void> {
    if (await markCompleted()) await openTabs(authUser);
  }

  return {
    markCompleted,
    finish,
    skip() {
      Analytics.trackEvent(`${tag}::Skip`);
      return finish();
    },
  };
}
