import { readBrowserFile, replaceBrowserFile } from "#/platform/files/browserFiles";
import type { Drawing, Stroke } from "./drawIntoPicture.ts";

export type { Drawing, Stroke };

export async function drawIntoPicture({ uri, width, height, strokes }: Drawing): Promise<void> {
  const file = await readBrowserFile(uri);
  const picture = await createImageBitmap(file);
  const canvas = document.createElement("canvas");
  canvas.width = width;
  canvas.height = height;
  const context = canvas.getContext("2d");
  if (!context) throw new Error("The browser has no canvas left");
  context.drawImage(picture, 0, 0, width, height);
  picture.close();
  paintStrokes(context, strokes);
  const type = file.type === "image/png" ? "image/png" : "image/jpeg";
  const content = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, type, 0.9));
  if (!content) throw new Error("The browser could not save the picture");
  await replaceBrowserFile(uri, content);
}

export function paintStrokes(context: CanvasRenderingContext2D, strokes: readonly Stroke[]): void {
  context.lineCap = "round";
  context.lineJoin = "round";
  for (const stroke of strokes) {
    context.strokeStyle = stroke.color;
    context.lineWidth = stroke.width;
    context.stroke(new Path2D(stroke.path));
  }
}
