import { File, Paths } from "expo-file-system";
import { ImageManipulator, SaveFormat } from "expo-image-manipulator";
import type { Drawing } from "#/platform/media/drawIntoPicture";

export interface BareDrawing extends Omit<Drawing, "uri"> {
  /** Saves it a quarter turn clockwise. */
  isTurned: boolean;
}

/** Saves lines on white as a PNG in the app's cache, which needs no permission. Gives the file's address. */
export async function saveDrawing({ width, height, svg, isTurned }: BareDrawing): Promise<string> {
  const base64 = await new Promise<string>((resolve) => svg.toDataURL(resolve, { width, height }));
  const drawn = new File(Paths.cache, `drawing_${Date.now()}.png`);
  try {
    drawn.write(base64, { encoding: "base64" });
    const picture = await ImageManipulator.manipulate(drawn.uri)
      .resize({ width, height })
      .rotate(isTurned ? 90 : 0)
      .renderAsync();
    return (await picture.saveAsync({ format: SaveFormat.PNG })).uri;
  } finally {
    if (drawn.exists) drawn.delete();
  }
}
