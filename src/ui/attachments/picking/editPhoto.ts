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
 * Lets the person draw on a picture. The drawing goes into the file itself, so the address stays. No success when they
 * leave without Done.
 */
export async function editPhoto(uri: string): Promise<{ success: boolean }> {
  // Android's document picker only lends such files: they can't be written.
  if (uri.startsWith("content://")) return { success: true };
  const [{ PhotoEditor }] = await Promise.all([
    import("#/ui/attachments/editor/PhotoEditor"),
    // Android shows nothing new while the window of its picker closes.
    timeoutPromise(isAndroid ? 300 : 0),
  ]);
  // It stands for a part of the system, like the camera: it has no layout of its own and reads nothing of the session.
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
