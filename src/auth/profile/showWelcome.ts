import { i18n } from "#/i18n/i18n";
import { getAnonOnboardingSuccessOverlay } from "#/layouts/onboarding";
import { navigation } from "#/platform/navigation/navigation";

/** Congratulates a new person; resolves when the congratulation is over. */
export async function showWelcome(firstName: string | null | undefined): Promise<void> {
  const greeting = i18n.t("onboarding::titles.niceToSeeYouUser", { user: firstName ?? "" });
  const title = `${greeting}\n${i18n.t("onboarding::titles.welcomeToZelmorant")}`;
  const overlayId = await new Promise<string>((resolve) => {
    void navigation.showOverlay(getAnonOnboardingSuccessOverlay({ title, onDone: resolve }));
  });
  // The next root takes its place first.
  setTimeout(() => void navigation.dismissOverlay(overlayId), 50);
}
