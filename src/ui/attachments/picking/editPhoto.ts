import { watchSession } from "#/data/session";
import { getUniqueId } from "#/layouts/buttons";
import { plainModalOptions } from "#/layouts/options";
import { isAndroid } from "#/platform/device/device";
import { navigation } from "#/platform/navigation/navigation";
import { registerComponent } from "#/platform/navigation/registry";
import { timeoutPromise } from "#/platform/runtime/timeoutPromise";
import { Colors } from "#/theme/Colors";
import { NavigationTheme } from "#/theme/NavigationTheme";

const NAME = "modals.photoeditor";

/**
 * Lets the person draw on a picture. The drawing is saved into the same file, so `uri` stays valid. `success` is false
 * if they leave without "Done", or were signed out while they took it.
 */
export async function editPhoto(uri: string): Promise<{ success: boolean }> {
  // Files of Android's document picker can only be read.
  if (uri.startsWith("content://")) return { success: true };
  const isSignedIn = watchSession();
  const [{ PhotoEditor }] = await Promise.all([
    import("#/ui/attachments/editor/PhotoEditor"),
    // Android shows nothing new while the window of its picker closes.
    timeoutPromise(isAndroid ? 300 : 0),
  ]);
  if (!isSignedIn()) return { success: false };
  // Registered here and not with the other screens: it needs neither a layout builder nor the providers around a screen.
  registerComponent(NAME, PhotoEditor);
  return new Promise((resolve) => {
    void navigation.showModal({
      component: {
        id: getUniqueId(NAME),
        name: NAME,
        options: {
          ...plainModalOptions,
          statusBar: NavigationTheme.lightStatusBar,
          layout: { backgroundColor: Colors.black },
        },
        passProps: { uri, onClose: (success: boolean) => resolve({ success }) },
      },
    });
  });
}
