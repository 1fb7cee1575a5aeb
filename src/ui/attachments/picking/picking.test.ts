import { beforeEach, expect, test, vi } from "vitest";
import { showAlert } from "#/platform/controls/showAlert";
import { type PickedMedia, pickPictures, takePictures } from "#/platform/media/mediaPicker";
import { navigation } from "#/platform/navigation/navigation";
import { editPhoto } from "#/ui/attachments/picking/editPhoto";
import { offerToSelectFileWithAnnotation } from "#/ui/attachments/picking/offerAnnotation";
import { offerToSelectFile } from "#/ui/attachments/picking/offerToSelectFile";
import type { ShowActionSheet } from "#/ui/sheets/ActionSheetProvider";

vi.mock("#/platform/media/mediaPicker");
vi.mock("#/platform/controls/showAlert");
vi.mock("#/ui/attachments/picking/editPhoto");

const picture: PickedMedia = { uri: "blob:1", width: 40, height: 30 };
const choose =
  (label: string): ShowActionSheet =>
  ({ options }, onChosen) =>
    onChosen(options.indexOf(label));

beforeEach(() => {
  vi.resetAllMocks();
});

test("offers only the wanted sources, and numbers pictures without a name", async () => {
  vi.mocked(pickPictures).mockResolvedValue([
    picture,
    { ...picture, name: "pump.png", type: "image/png" },
    picture,
  ]);
  const sheet = vi.fn<ShowActionSheet>(choose("My Photos"));
  const all = { includeCameraRoll: true, includeFiles: true, includeVideo: true };
  const result = await offerToSelectFile(sheet, all, 3);
  expect(sheet.mock.calls[0]?.[0].options).toEqual([
    "Camera",
    "My Photos",
    "My Files",
    "Record Video",
    "Cancel",
  ]);
  expect(result?.attachments.map(({ localFile }) => localFile?.name)).toEqual([
    "camera4.jpg",
    "pump.png",
    "camera6.jpg",
  ]);
  expect(await offerToSelectFile(choose("Cancel"), {})).toBeNull();
});

test("a refused permission is explained and adds nothing", async () => {
  vi.mocked(takePictures).mockRejectedValue(new Error("Permission denied"));
  const onUpdate = vi.fn<() => void>();
  await offerToSelectFileWithAnnotation(choose("Camera"), { onUpdate });
  expect(showAlert).toHaveBeenCalledWith(
    "Permission was denied",
    "Please go to your settings to grant access.",
    undefined,
  );
  expect(onUpdate).not.toHaveBeenCalled();
});

test("whoever has chosen too many pictures is told that some are left out", async () => {
  vi.mocked(pickPictures).mockResolvedValue(Array.from({ length: 12 }, () => picture));
  const result = await offerToSelectFile(choose("My Photos"), { includeCameraRoll: true });
  expect(result?.attachments).toHaveLength(10);
  expect(showAlert).toHaveBeenCalledWith(expect.stringContaining("10 pictures at a time"));
});

const annotator = { allowToTakeExtraPhotos: false };

test.each([
  { from: "My Photos", pictures: [picture], success: true, added: 1, props: {} },
  { from: "My Photos", pictures: [picture], success: false, added: 0, props: {} },
  { from: "My Photos", pictures: [picture, picture], props: annotator, added: 0 },
  { from: "Camera", pictures: [picture], props: { allowToTakeExtraPhotos: true }, added: 0 },
])("$pictures.length from $from, finished: $success", async ({ from, pictures, success, props, added }) => {
  const showModal = vi.spyOn(navigation, "showModal").mockResolvedValue();
  vi.mocked(pickPictures).mockResolvedValue(pictures);
  vi.mocked(takePictures).mockResolvedValue(pictures);
  vi.mocked(editPhoto).mockResolvedValue({ success: success ?? false });
  const onUpdate = vi.fn<() => void>();
  await offerToSelectFileWithAnnotation(choose(from), { includeCameraRoll: true, onUpdate });

  expect(onUpdate).toHaveBeenCalledTimes(added);
  expect(editPhoto).toHaveBeenCalledTimes(success === undefined ? 0 : 1);
  const layout = showModal.mock.calls[0]?.[0];
  expect((layout && "component" in layout && layout.component.passProps) || {}).toMatchObject(props);
});
