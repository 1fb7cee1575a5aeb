import { use, useState } from "react";
import { sessionExpired } from "#/data/errors/errorKinds";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { rememberScreen } from "#/data/graphql/whereabouts";
import { watchSession } from "#/data/session";
import { getCurrentRootHandlerName } from "#/layouts/roots";
import { type AlertButton, showAlert } from "#/platform/controls/showAlert";
import { HostScreenContext } from "#/platform/navigation/HostScreen";
import { isScreenCovered } from "#/platform/navigation/navigation";
import type { BannerRecord } from "#/ui/feedback/Banner";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { useHasLeft } from "#/ui/hooks/useHasLeft";

/** In milliseconds. Without a connection a change fails at once, while its person is already on the way to the next. */
const READING_TIME = 1500;
/** A failure may be the first sign of a maintenance, whose screen then takes the place of the one with the banner. */
const UNTIL_MAINTENANCE = 5000;

interface Failure {
  errorMessage: string;
  title?: string;
  /** Of the alert: whoever has left the screen can't press its buttons. */
  buttons?: AlertButton[];
}

/**
 * Gives a function that tells the person of a failure: in the banner, or as `show` does it. If they have left the
 * screen, look at another one, or leave before they can have read the banner, an alert tells them: they believe that the
 * change was saved.
 */
export function useTellFailure(onBanner: (banner: BannerRecord | null) => void) {
  const [isSignedIn] = useState(watchSession);
  const hasLeft = useHasLeft();
  const hostId = use(HostScreenContext);

  function showBanner(message: string): void {
    const shownAt = Date.now();
    const withScreen = rememberScreen();
    function onLeave() {
      const time = getCurrentRootHandlerName() === "MAINTENANCE" ? UNTIL_MAINTENANCE : READING_TIME;
      if (Date.now() - shownAt < time && isSignedIn()) showAlert("An error occurred", withScreen(message));
    }
    onBanner({ ...BannerContainer.makeError(message), onLeave });
  }

  return ({ errorMessage: message, title, buttons }: Failure, show?: () => void): void => {
    const isOpen = !hasLeft();
    const isSeen = isOpen && (!!show || hostId === null || !isScreenCovered(hostId));
    if (isSeen) (show ?? showBanner)(message);
    // "Sending…" would stay there.
    else if (isOpen) onBanner(null);
    // A banner has no button that signs out.
    if ((!isSeen || message.endsWith(sessionExpired)) && isSignedIn())
      showErrorAlert(message, buttons, title);
  };
}
