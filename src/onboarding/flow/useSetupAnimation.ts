import { Keyboard } from "react-native";
import { useOnboardingState } from "#/data/store/onboarding";
import { getOnboardingOrgSetupOverlay } from "#/layouts/onboarding";
import { playOverlay } from "#/onboarding/shared/playOverlay";

/** Returns the function that plays the organization's set-up animation, if it is due, and waits for its end. */
export function useSetupAnimation(tag: string): () => Promise<void> {
  const { showSetupAnimation, updateOnboardingState } = useOnboardingState();

  return async () => {
    const duration = showSetupAnimation?.duration;
    if (!duration) return;
    Keyboard.dismiss();
    updateOnboardingState({ showSetupAnimation: null });
    await playOverlay(`${tag}::SetupAnimation`, (onDone) =>
      getOnboardingOrgSetupOverlay({ duration, onDone }),
    );
  };
}
