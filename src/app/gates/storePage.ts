import { env } from "#/config/environment";
import { makeSafePromise } from "#/data/errors/makeSafe";
import { isIOS } from "#/platform/device/device";
import { hasStoreApp } from "#/platform/links/hasStoreApp";
import { openAddress } from "#/platform/links/openAddress";

const { androidId, androidPage, iosPage } = env.store;

export const storeName = isIOS ? "App Store" : "Play Store";

/** Shows the app in the store. Only iOS has a page of its own for reviews. */
export const goToAppStorePage = makeSafePromise(
  "goToAppStorePage",
  async ({ goToReviewPage = false }: { goToReviewPage?: boolean } = {}): Promise<void> => {
    if (isIOS) {
      await openAddress(goToReviewPage ? `${iosPage}?action=write-review` : iosPage);
      return;
    }
    try {
      if (hasStoreApp && (await openAddress(`market://details?id=${androidId}`))) return;
    } catch {
      // Devices without the store's app have a browser.
    }
    await openAddress(`${androidPage}?id=${androidId}`);
  },
);
