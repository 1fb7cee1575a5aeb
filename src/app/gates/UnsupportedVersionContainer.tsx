import { goToAppStorePage } from "#/app/gates/storePage";
import { UnsupportedVersionView } from "#/app/gates/UnsupportedVersionView";
import { version } from "#/config/appVersion";
import { Analytics } from "#/outside/Analytics";
import { SupportChat } from "#/outside/SupportChat";

function goToStore() {
  Analytics.trackEvent("Metadata::deactivatedVersion.goToStorePage");
  void goToAppStorePage();
}

function contactSupport() {
  Analytics.trackEvent("Metadata::deactivatedVersion.contactSupport");
  SupportChat.startConversationWithMessage(
    `Hi, the version of my application (${version}) is no longer supported and I'd like help to update to the latest version.\n`,
  );
}

/** Takes the place of the app where the service no longer understands it. */
export const UnsupportedVersionContainer = () => (
  <UnsupportedVersionView version={version} onGoToStore={goToStore} onContactSupport={contactSupport} />
);
