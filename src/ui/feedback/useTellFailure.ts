import { useRef, useState } from "react";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { watchSession } from "#/data/session";
import { getCurrentRootHandlerName } from "#/layouts/roots";
import type { BannerRecord } from "#/ui/feedback/Banner";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { useHasLeft } from "#/ui/hooks/useHasLeft";
import { useWillUnmount } from "#/ui/hooks/useWillUnmount";

/** In milliseconds: a failure may be the first sign of a maintenance, whose notice then takes the banner's screen away. */
const UNTIL_MAINTENANCE = 5000;

/**
 * Shows a failure in the banner, or in its own place, and in an alert where the person has moved on and takes the change
 * for saved.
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

  return (message: string, show = () => onBanner(BannerContainer.makeError(message))): void => {
    if (!hasLeft()) {
      lastShown.current = { message, at: Date.now() };
      show();
    } else if (isSignedIn()) showErrorAlert(message);
  };
}
