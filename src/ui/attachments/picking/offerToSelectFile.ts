import { i18n } from "#/i18n/i18n";
import {
  type PickResult,
  selectFromCamera,
  selectFromFileLibrary,
  selectFromImageLibrary,
  selectFromRecordVideo,
} from "#/ui/attachments/picking/fileSources";
import type { ShowActionSheet } from "#/ui/sheets/ActionSheetProvider";

export interface FileSourceOptions {
  includeCameraRoll?: boolean;
  includeFiles?: boolean;
  includeVideo?: boolean;
  /** true by default. */
  multiple?: boolean;
  onVideoCompressionProgress?: (percentage: number) => void;
}

/** Asks where the file should come from, and gets it from there. Resolves to null if the person cancels the question. */
export function offerToSelectFile(
  showActionSheetWithOptions: ShowActionSheet,
  {
    includeCameraRoll,
    includeFiles,
    includeVideo,
    multiple = true,
    onVideoCompressionProgress,
  }: FileSourceOptions,
  imageIndexOffset?: number,
  /** Still belongs to picking: the form isn't sent meanwhile. */
  onPicked?: (result: PickResult | null) => Promise<void>,
): Promise<PickResult | null> {
  const picture = { imageIndexOffset, multiple };
  const choices: { text: string; run: () => Promise<PickResult | null> }[] = [
    { text: i18n.t("attachments::camera"), run: () => selectFromCamera(picture) },
  ];
  if (includeCameraRoll) {
    choices.push({ text: i18n.t("attachments::myPhotos"), run: () => selectFromImageLibrary(picture) });
  }
  if (includeFiles) choices.push({ text: i18n.t("attachments::myFiles"), run: selectFromFileLibrary });
  if (includeVideo) {
    choices.push({
      text: i18n.t("attachments::recordVideo"),
      run: selectFromRecordVideo(onVideoCompressionProgress),
    });
  }
  choices.push({ text: i18n.t("actions.cancel"), run: async () => null });

  return new Promise((resolve) =>
    showActionSheetWithOptions(
      {
        title: i18n.t("attachments::selectFrom"),
        options: choices.map(({ text }) => text),
        cancelButtonIndex: choices.length - 1,
      },
      async (index) => {
        const result = (await choices[index]?.run()) ?? null;
        await onPicked?.(result);
        resolve(result);
      },
    ),
  );
}

export const offerToSelectImage = (
  showActionSheetWithOptions: ShowActionSheet,
  { multiple = true }: Pick<FileSourceOptions, "multiple"> = {},
): Promise<PickResult | null> =>
  offerToSelectFile(showActionSheetWithOptions, { includeCameraRoll: true, multiple });
