import { i18n } from "#/i18n/i18n";
import { getAnonOnboardingSuccessOverlay } from "#/layouts/onboarding";
import { playOverlay } from "#/onboarding/shared/playOverlay";

/** Plays the greeting for a new person; resolves when it is over. */
export function showWelcome(firstName: string | null | undefined): Promise<void> {
  const greeting = i18n.t("onboarding::titles.niceToSeeYouUser", { user: firstName ?? "" });
  const title = `${greeting}\n${i18n.t("onboarding::titles.welcomeToZelmorant")}`;
  return playOverlay("showWelcome", (onDone) => getAnonOnboardingSuccessOverlay({ title, onDone }));
}
