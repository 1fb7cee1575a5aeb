import { File, Paths } from "expo-file-system";
import { ImageManipulator, SaveFormat } from "expo-image-manipulator";
import { replaceLocalFile } from "#/platform/files/localFiles";
import { fitInside } from "#/platform/media/fitInside";

/** In pixels. The system shows a larger picture at this size, and has no memory for a larger drawing. */
const LONGEST_SIDE = 2048;

/** A line in the picture's own pixels. */
export interface Stroke {
  color: string;
  width: number;
  /** In the notation of SVG paths. */
  path: string;
}

export interface Drawing {
  /** The picture's file; the drawing becomes part of it. */
  uri: string;
  width: number;
  height: number;
  strokes: readonly Stroke[];
  /** The drawing as it is on screen, picture and strokes: phones have no other canvas to copy it from. */
  svg: { toDataURL: (callback: (base64: string) => void, options: object) => void };
}

export async function drawIntoPicture({ uri, width, height, svg }: Drawing): Promise<void> {
  const size = fitInside({ width, height }, { maxWidth: LONGEST_SIDE, maxHeight: LONGEST_SIDE });
  const base64 = await new Promise<string>((resolve) => svg.toDataURL(resolve, size));
  const drawn = new File(Paths.cache, `drawing_${Date.now()}.png`);
  try {
    drawn.write(base64, { encoding: "base64" });
    const picture = await ImageManipulator.manipulate(drawn.uri).renderAsync();
    const format = /\.png$/i.test(uri) ? SaveFormat.PNG : SaveFormat.JPEG;
    const saved = new File((await picture.saveAsync({ format, compress: 0.9 })).uri);
    await replaceLocalFile(uri, saved);
    saved.delete();
  } finally {
    if (drawn.exists) drawn.delete();
  }
}
