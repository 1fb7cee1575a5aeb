import type { ClientAttachment } from "#/data/upload/ClientAttachment";
import type { LocalFile } from "#/data/upload/LocalFile";
import { transformFileListToClientAttachments } from "#/ui/attachments/clientAttachments";
import {
  pickFileV2,
  type PictureOptions,
  recordVideo,
  selectImageV2,
  takePicture,
} from "#/ui/attachments/picking/captureFiles";

export enum FILE_SOURCE {
  CAMERA = 0,
  IMAGE_LIBRARY = 1,
  /** Also for recorded videos. */
  FILES = 2,
}

export interface PickResult {
  /** Empty when nothing was picked. */
  attachments: ClientAttachment[];
  source: FILE_SOURCE;
  hadTheChanceToPickMultipleFiles: boolean;
}

const toResult = (files: LocalFile[], source: FILE_SOURCE): PickResult => ({
  attachments: transformFileListToClientAttachments(files),
  source,
  hadTheChanceToPickMultipleFiles: source !== FILE_SOURCE.CAMERA,
});

export const selectFromCamera = async (options: PictureOptions): Promise<PickResult> =>
  toResult(await takePicture(options), FILE_SOURCE.CAMERA);

export const selectFromImageLibrary = async (options: PictureOptions): Promise<PickResult> =>
  toResult(await selectImageV2(options), FILE_SOURCE.IMAGE_LIBRARY);

export const selectFromFileLibrary = async (): Promise<PickResult> =>
  toResult(await pickFileV2(), FILE_SOURCE.FILES);

export const selectFromRecordVideo =
  (onCompressionProgress?: (percentage: number) => void) => async (): Promise<PickResult> =>
    toResult(await recordVideo({ onCompressionProgress }), FILE_SOURCE.FILES);
