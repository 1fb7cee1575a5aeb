import { use } from "react";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { SkipOnboardingDocument } from "#/onboarding/flow/SkipOnboarding.generated";
import { openTabs } from "#/onboarding/flow/openNextRoot";
import { Analytics } from "#/outside/Analytics";
import { AuthUserContext } from "#/session/AuthUserContext";

/** The end of a flow. The service alone knows that onboarding is over: the device keeps no flag. */
export function useFinishOnboarding(tag: string) {
  const authUser = use(AuthUserContext);
  const [skipOnboarding] = useZLMutation(SkipOnboardingDocument);

  /** Tells a failure. `action` goes into its report. */
  async function markCompleted(action: string): Promise<boolean> {
    const pending = skipOnboarding({ variables: { input: { user: { onboardingCompleted: true } } } });
    return (await runSingleMutation(tag, action, pending, { onError: showErrorAlert })).success;
  }

  async function finish(action: string): Promise<void> {
    if (await markCompleted(action)) await openTabs(authUser);
  }

  return {
    markCompleted,
    finish,
    skip() {
      Analytics.trackEvent(`${tag}::Skip`);
      return finish("Skip");
    },
  };
}
