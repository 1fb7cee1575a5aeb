import { keepBrowserFile } from "#/platform/files/browserFiles";
import { chooseFiles } from "#/platform/files/chooseFiles";
import { fitInside } from "#/platform/media/fitInside";
import type { LibraryOptions, PickedMedia, PictureOptions, VideoOptions } from "./mediaPicker.ts";
import { withExtensionOf } from "#/platform/files/withExtensionOf";

async function drawSmaller(picture: ImageBitmap, size: { width: number; height: number }, type: string) {
  const canvas = document.createElement("canvas");
  Object.assign(canvas, size);
  canvas.getContext("2d")?.drawImage(picture, 0, 0, size.width, size.height);
  return new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, type, 0.8));
}

async function compress(content: Blob, options: PictureOptions, name?: string): Promise<PickedMedia> {
  // Formats that this browser can't read go as they are.
  const picture = await createImageBitmap(content).catch(() => null);
  if (!picture) return { uri: keepBrowserFile(content), name, type: content.type || undefined };

  const size = fitInside(picture, options);
  // An animation would lose all pictures but its first.
  const isSmaller = size.width !== picture.width && content.type !== "image/gif";
  const type = content.type === "image/png" ? "image/png" : "image/jpeg";
  const smaller = isSmaller ? await drawSmaller(picture, size, type) : null;
  const { width, height } = smaller ? size : picture;
  picture.close();
  if (!smaller) return { uri: keepBrowserFile(content), name, type: content.type, width, height };
  return { uri: keepBrowserFile(smaller), name: name && withExtensionOf(name, type), type, width, height };
}

export async function takePictures(options: PictureOptions): Promise<PickedMedia[]> {
  const { openViewfinder } = await import("#/platform/media/browserViewfinder");
  const picture = await openViewfinder({ takes: "picture" });
  return picture ? [await compress(picture.content, options)] : [];
}

export async function pickPictures({
  multiple,
  maxFiles,
  ...options
}: LibraryOptions): Promise<PickedMedia[]> {
  const files = await chooseFiles({ accept: "image/*", multiple });
  // One too many tells enough. A whole folder at once would be more than a phone's memory holds.
  return Promise.all(files.slice(0, maxFiles + 1).map((file) => compress(file, options, file.name)));
}

export async function recordVideo({ maxSide, onCompressionProgress }: VideoOptions): Promise<PickedMedia[]> {
  const { openViewfinder } = await import("#/platform/media/browserViewfinder");
  const video = await openViewfinder({ takes: "video", maxSide });
  if (!video) return [];
  onCompressionProgress?.(100);
  const { content, width, height } = video;
  const type = content.type.split(";")[0] || "video/webm";
  return [
    { uri: keepBrowserFile(content), name: `video.${type.slice("video/".length)}`, type, width, height },
  ];
}
