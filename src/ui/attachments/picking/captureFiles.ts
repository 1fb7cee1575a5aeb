import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import type { LocalFile } from "#/data/upload/LocalFile";
import { i18n } from "#/i18n/i18n";
import { ensureError } from "#/outside/ensureError";
import { showAlert } from "#/platform/controls/showAlert";
import { isIOS } from "#/platform/device/device";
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

/** Tells the person of a failure and resolves to no files. It never rejects. */
async function orNoFiles(from: string, capture: () => Promise<LocalFile[]>): Promise<LocalFile[]> {
  try {
    return await capture();
  } catch (error) {
    if (/permission|Cannot access images/i.test(ensureError(error).message)) showPermissionAlert();
    else showAlert(logErrorAndGetMessage(error, from));
    return [];
  }
}

export const takePicture = ({ imageIndexOffset }: PictureOptions = {}): Promise<LocalFile[]> =>
  orNoFiles("takePicture", async () => toPictures(await takePictures(CAPTURE_SETTINGS), imageIndexOffset));

export const selectImageV2 = ({ imageIndexOffset, multiple = true }: PictureOptions = {}): Promise<
  LocalFile[]
> =>
  orNoFiles("selectImage", async () =>
    toPictures(await pickPictures({ ...CAPTURE_SETTINGS, multiple }), imageIndexOffset),
  );

interface VideoOptions {
  onCompressionProgress?: (percentage: number) => void;
}

export const recordVideo = ({ onCompressionProgress }: VideoOptions = {}): Promise<LocalFile[]> =>
  orNoFiles("recordVideo", async () => {
    const videos = await recordOneVideo({ maxSide: MAX_VIDEO_SIDE, onCompressionProgress });
    return videos.map(({ name, type = "video/mp4", ...video }) => ({
      ...video,
      name: name || "video.mp4",
      type,
    }));
  });

export async function pickFileV2(): Promise<LocalFile[]> {
  try {
    const document = await pickDocument();
    return document ? [{ ...document, type: document.type || "application/octet-stream" }] : [];
  } catch (error) {
    logErrorAndGetMessage(error, "selectFile::handleFilePick");
    showAlert(i18n.t("attachments::errors.selectFileError"));
    return [];
  }
}
