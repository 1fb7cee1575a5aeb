import { PermissionsAndroid, Platform } from "react-native";
import { visitPicker } from "#/platform/device/pickerVisits";
import { showAlert } from "#/platform/controls/showAlert";

/** Later versions refuse the permission unasked, and pick files without it. */
const LAST_VERSION_THAT_GRANTS = 29;

/** Whether files may be picked. A refusal is explained to the person. */
export async function checkAndroidStoragePermission(): Promise<boolean> {
  if (Platform.OS !== "android" || Platform.Version > LAST_VERSION_THAT_GRANTS) return true;
  const permission = PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE;
  if (await PermissionsAndroid.check(permission)) return true;

  const rationale = {
    title: "Storage Permission",
    message: "We need access to storage in order to select a file.",
    buttonPositive: "Ok",
  };
  const answer = await visitPicker(() => PermissionsAndroid.request(permission, rationale));
  if (answer === PermissionsAndroid.RESULTS.GRANTED) return true;

  showAlert(
    "Storage Permission Denied",
    "Cannot add a file without storage access. Please enable it in your Android settings.",
    [{ text: "Ok" }],
  );
  return false;
}
