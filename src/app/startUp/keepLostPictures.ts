import { APP_NAME } from "#/config/constants";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { getPhotosInHand, setPhotosInHand } from "#/data/storage/appValues";
import { i18n } from "#/i18n/i18n";
import { showAlert } from "#/platform/controls/showAlert";
import { saveLostPictures } from "#/platform/media/photoAlbum";
import { isWorkstationModeActive } from "#/session/workstationMode";

/** The form for which they were taken is gone, but takes them from "My Photos" when it is opened again. */
export async function keepLostPictures(): Promise<void> {
  try {
    const takenBefore = (await getPhotosInHand()) ?? [];
    await setPhotosInHand([]);
    // Whoever took them has been signed out by the start. The next person has no business with them.
    if (isWorkstationModeActive()) return;
    if (await saveLostPictures(APP_NAME, takenBefore))
      showAlert(i18n.t("attachments::myPhotos"), i18n.t("saved"));
  } catch (error) {
    showErrorAlert(logErrorAndGetMessage(error, "keepLostPictures"));
  }
}
