import { keepBrowserFile } from "#/platform/files/browserFiles";
import { paintStrokes } from "#/platform/media/drawIntoPicture.web";
import type { BareDrawing } from "./saveDrawing.ts";

export async function saveDrawing({ width, height, strokes, isTurned }: BareDrawing): Promise<string> {
  const canvas = document.createElement("canvas");
  canvas.width = isTurned ? height : width;
  canvas.height = isTurned ? width : height;
  const context = canvas.getContext("2d");
  if (!context) throw new Error("The browser has no canvas left");
  context.fillStyle = "white";
  context.fillRect(0, 0, canvas.width, canvas.height);
  if (isTurned) context.setTransform(0, 1, -1, 0, height, 0);
  paintStrokes(context, strokes);
  const content = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, "image/png"));
  if (!content) throw new Error("The browser could not save the picture");
  return keepBrowserFile(content);
}
