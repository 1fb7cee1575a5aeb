import { useState } from "react";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { watchSession } from "#/offline/shared/session";
import type { BannerRecord } from "#/ui/feedback/Banner";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { useHasLeft } from "#/ui/hooks/useHasLeft";

/** Shows a failure in the banner, or in an alert where the person has moved on and takes the change for saved. */
export function useTellFailure(onBanner: (banner: BannerRecord) => void) {
  const [isSignedIn] = useState(watchSession);
  const hasLeft = useHasLeft();

  return (message: string): void => {
    if (!hasLeft()) onBanner(BannerContainer.makeError(message));
    else if (isSignedIn()) showErrorAlert(message);
  };
}
