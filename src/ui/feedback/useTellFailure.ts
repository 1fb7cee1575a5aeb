import { useRef, useState } from "react";
import { sessionExpired } from "#/data/errors/errorKinds";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { watchSession } from "#/data/session";
import { getCurrentRootHandlerName } from "#/layouts/roots";
import type { AlertButton } from "#/platform/controls/showAlert";
import type { BannerRecord } from "#/ui/feedback/Banner";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { useHasLeft } from "#/ui/hooks/useHasLeft";
import { useWillUnmount } from "#/ui/hooks/useWillUnmount";

/**
 * In milliseconds. A failure may be the first sign of a maintenance, whose screen then takes the place of the one with
 * the banner, perhaps before anybody has read it.
 */
const UNTIL_MAINTENANCE = 5000;

interface Failure {
  errorMessage: string;
  title?: string;
  /** Of the alert: whoever has left the screen can't press its buttons. */
  buttons?: AlertButton[];
}

/**
 * Gives a function that tells the person of a failure: in the banner, or as `show` does it. If they have left the
 * screen, an alert tells them, since they believe that the change was saved.
 */
export function useTellFailure(onBanner: (banner: BannerRecord) => void) {
  const [isSignedIn] = useState(watchSession);
  const hasLeft = useHasLeft();
  const lastShown = useRef({ message: "", at: 0 });

  useWillUnmount(() => {
    const { message, at } = lastShown.current;
    if (Date.now() - at < UNTIL_MAINTENANCE && getCurrentRootHandlerName() === "MAINTENANCE")
      showErrorAlert(message);
  });

  return (
    { errorMessage: message, title, buttons }: Failure,
    show = () => onBanner(BannerContainer.makeError(message)),
  ): void => {
    const isOpen = !hasLeft();
    if (isOpen) {
      lastShown.current = { message, at: Date.now() };
      show();
    }
    // A banner has no button that signs out.
    if ((!isOpen || message.endsWith(sessionExpired)) && isSignedIn())
      showErrorAlert(message, buttons, title);
  };
}
