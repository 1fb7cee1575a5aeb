import { IVerifyUserEmailCampaign } from "#/data/schema.generated";
import { goToDesktop } from "#/layouts/viewers";
import { Analytics } from "#/outside/Analytics";
import { navigation } from "#/platform/navigation/navigation";

/** Offers to send the person a link to the desktop application. */
export function openDesktopLink(
  email: string | null | undefined,
  campaign = IVerifyUserEmailCampaign.SendDesktopLink,
): void {
  Analytics.trackEvent("gotodesktop.openmodal", { campaign });
  void navigation.showModal(goToDesktop(campaign, email || null));
}
