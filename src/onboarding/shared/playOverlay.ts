import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentLayout } from "#/platform/navigation/types";

/** In milliseconds: the next screen should be there before the overlay goes. */
const DISMISS_DELAY = 50;

/** Resolves when the overlay's animation is over, or at once if the overlay can't be shown. */
export async function playOverlay(
  tag: string,
  getLayout: (onDone: (componentId: string) => void) => ComponentLayout,
): Promise<void> {
  try {
    const overlayId = await new Promise<string>((resolve, reject) => {
      navigation.showOverlay(getLayout(resolve)).catch(reject);
    });
    setTimeout(() => void navigation.dismissOverlay(overlayId), DISMISS_DELAY);
  } catch (error) {
    logErrorAndGetMessage(error, tag);
  }
}
