import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { watchSession } from "#/data/session";
import type { LocalFile } from "#/data/upload/LocalFile";
import { i18n } from "#/i18n/i18n";
import { ensureError } from "#/outside/ensureError";
import { showAlert } from "#/platform/controls/showAlert";
import { isIOS } from "#/platform/device/device";
import { visitPicker } from "#/platform/device/pickerVisits";
import { pickDocument } from "#/platform/files/documentPicker";
import { openAppSettings } from "#/platform/links/openAppSettings";
import {
  type PickedMedia,
  pickPictures,
  recordVideo as recordOneVideo,
  takePictures,
} from "#/platform/media/mediaPicker";

export interface PictureOptions {
  /** How many attachments there are already. Pictures without a name are numbered from there. */
  imageIndexOffset?: number;
  multiple?: boolean;
}

const CAPTURE_SETTINGS = { maxWidth: 1280, maxHeight: 1280, maxFiles: 10 };
const MAX_VIDEO_SIDE = 568;

const toPictures = (pictures: PickedMedia[], offset = 0): LocalFile[] =>
  pictures.map(({ name, type = "image/jpeg", ...picture }, index) => ({
    ...picture,
    name: name || (offset > 0 ? `camera${offset + index + 1}.jpg` : "camera.jpg"),
    type,
  }));

function showPermissionAlert(): void {
  const buttons = isIOS
    ? [
        { text: i18n.t("actions.cancel"), style: "cancel" as const },
        { text: i18n.t("settings"), onPress: () => void openAppSettings() },
      ]
    : undefined;
  showAlert(
    i18n.t("attachments::errors.permissionDeniedTitle"),
    i18n.t("attachments::errors.permissionDeniedText"),
    buttons,
  );
}

/**
 * Tells the person of a failure and resolves to no files. It never rejects. On a shared device the camera may stay open
 * until its person is signed out: the next one gets neither their files nor a text about them.
 */
async function orNoFiles(
  from: string,
  capture: () => Promise<LocalFile[]>,
  failureText?: string,
): Promise<LocalFile[]> {
  const isSignedIn = watchSession();
  try {
    const files = await visitPicker(capture);
    return isSignedIn() ? files : [];
  } catch (error) {
    if (!isSignedIn()) return [];
    if (/permission|Cannot access images/i.test(ensureError(error).message)) showPermissionAlert();
    else {
      const message = logErrorAndGetMessage(error, from);
      showAlert(failureText ?? message);
    }
    return [];
  }
}

export const takePicture = ({ imageIndexOffset }: PictureOptions = {}): Promise<LocalFile[]> =>
  orNoFiles(
    "takePicture",
    async () => toPictures(await takePictures(CAPTURE_SETTINGS), imageIndexOffset),
    i18n.t("qrCode.cameraUnavailable"),
  );

export const selectImageV2 = ({ imageIndexOffset, multiple = true }: PictureOptions = {}): Promise<
  LocalFile[]
> =>
  orNoFiles("selectImage", async () => {
    const { maxFiles: max } = CAPTURE_SETTINGS;
    const pictures = await pickPictures({ ...CAPTURE_SETTINGS, multiple });
    if (pictures.length > max) showAlert(i18n.t("attachments::errors.tooManyPictures", { max }));
    return toPictures(pictures.slice(0, max), imageIndexOffset);
  });

interface VideoOptions {
  onCompressionProgress?: (percentage: number) => void;
}

export const recordVideo = ({ onCompressionProgress }: VideoOptions = {}): Promise<LocalFile[]> =>
  orNoFiles(
    "recordVideo",
    async () => {
      const videos = await recordOneVideo({ maxSide: MAX_VIDEO_SIDE, onCompressionProgress });
      return videos.map(({ name, type = "video/mp4", ...video }) => ({
        ...video,
        name: name || "video.mp4",
        type,
      }));
    },
    i18n.t("qrCode.cameraUnavailable"),
  );

export const pickFileV2 = (): Promise<LocalFile[]> =>
  orNoFiles(
    "selectFile::handleFilePick",
    async () => {
      const document = await pickDocument();
      return document ? [{ ...document, type: document.type || "application/octet-stream" }] : [];
    },
    i18n.t("attachments::errors.selectFileError"),
  );
