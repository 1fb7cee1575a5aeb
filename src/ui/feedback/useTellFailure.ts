import { useState } from "react";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { watchSession } from "#/data/session";
import type { BannerRecord } from "#/ui/feedback/Banner";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { useHasLeft } from "#/ui/hooks/useHasLeft";

/**
 * Shows a failure in the banner, or in its own place, and in an alert where the person has moved on and takes the change
 * for saved.
 */
export function useTellFailure(onBanner: (banner: BannerRecord) => void) {
  const [isSignedIn] = useState(watchSession);
  const hasLeft = useHasLeft();

  return (message: string, show = () => onBanner(BannerContainer.makeError(message))): void => {
    if (!hasLeft()) show();
    else if (isSignedIn()) showErrorAlert(message);
  };
}
