import { File } from "expo-file-system";
import { ImageManipulator, SaveFormat } from "expo-image-manipulator";
import {
  type ImagePickerAsset,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  UIImagePickerControllerQualityType,
  VideoExportPreset,
} from "expo-image-picker";
import { fitInside } from "#/platform/media/fitInside";
import { withExtensionOf } from "#/platform/files/withExtensionOf";
import { openCamera } from "#/platform/media/openCamera";

export interface PickedMedia {
  uri: string;
  /** Missing where the system tells none. */
  name?: string;
  /** MIME type. */
  type?: string;
  width?: number;
  height?: number;
}

export interface PictureOptions {
  /** Larger pictures are made smaller, in their own proportions. */
  maxWidth: number;
  maxHeight: number;
}

export interface LibraryOptions extends PictureOptions {
  multiple: boolean;
  /** The most pictures at once. Browsers let people choose more. */
  maxFiles: number;
}

export interface VideoOptions {
  /** The longest side in pixels. */
  maxSide: number;
  /** Percentage, where the system compresses after recording. */
  onCompressionProgress?: (percentage: number) => void;
}

const toMedia = ({ uri, fileName, mimeType, width, height }: ImagePickerAsset): PickedMedia => ({
  uri,
  name: fileName ?? undefined,
  type: mimeType,
  width,
  height,
});

async function compress(asset: ImagePickerAsset, options: PictureOptions): Promise<PickedMedia> {
  const media = toMedia(asset);
  const size = fitInside(asset, options);
  // An animation would lose all pictures but its first.
  if (asset.mimeType === "image/gif" || size.width === asset.width) return media;
  const isPng = asset.mimeType === "image/png";
  const saved = await ImageManipulator.manipulate(asset.uri)
    .resize(size)
    .renderAsync()
    .then((picture) => picture.saveAsync({ compress: 0.8, format: isPng ? SaveFormat.PNG : SaveFormat.JPEG }))
    .catch(() => null);
  // What the phone can't read goes as it is: refused, it would take all others with it.
  if (!saved) return media;
  // The picker's own copy, which nobody else would ever remove.
  new File(asset.uri).delete();
  const type = isPng ? "image/png" : "image/jpeg";
  return {
    uri: saved.uri,
    name: media.name && withExtensionOf(media.name, type),
    type,
    width: saved.width,
    height: saved.height,
  };
}

/** One after another: together, ten photos would fill the memory, and Android would end the app. */
async function compressAll(assets: ImagePickerAsset[], options: PictureOptions): Promise<PickedMedia[]> {
  const pictures: PickedMedia[] = [];
  for (const asset of assets) pictures.push(await compress(asset, options));
  return pictures;
}

async function ensureCamera(): Promise<void> {
  const { granted } = await requestCameraPermissionsAsync();
  if (!granted) throw new Error("The permission to use the camera was denied");
}

// Each of the following resolves to what was taken or chosen, an empty list when the person goes back. Without the
// permission it rejects with an error whose message says "permission".

export async function takePictures(options: PictureOptions): Promise<PickedMedia[]> {
  await ensureCamera();
  return compressAll(await openCamera({ mediaTypes: "images" }), options);
}

export async function pickPictures(options: LibraryOptions): Promise<PickedMedia[]> {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: "images",
    allowsMultipleSelection: options.multiple,
    selectionLimit: options.multiple ? options.maxFiles : 1,
  });
  return compressAll(assets ?? [], options);
}

/** Android's camera app records as it is set up; only iOS compresses. */
export async function recordVideo({ onCompressionProgress }: VideoOptions): Promise<PickedMedia[]> {
  await ensureCamera();
  const videos = await openCamera({
    mediaTypes: "videos",
    videoExportPreset: VideoExportPreset.H264_640x480,
    videoQuality: UIImagePickerControllerQualityType.VGA640x480,
  });
  onCompressionProgress?.(100);
  return videos.map(toMedia);
}
