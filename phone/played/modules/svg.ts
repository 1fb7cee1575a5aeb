import type { Player } from "../Player";

interface Size {
  width: number;
  height: number;
}

/** What the file of each drawing holds, whatever was drawn. */
export const DRAWING = Buffer.from("A drawing");

/** In pixels. A drawing lies in the memory several times: as a bitmap, as a PNG and as a text. */
const LONGEST_SIDE = 2048;

export const svg: Player = ({ clock, device }) => ({
  modules: {
    RNSVGRenderableModule: {},
    RNSVGSvgViewModule: {
      toDataURL(_tag: number, { width, height }: Size, answer: (base64: string) => void) {
        if (Math.max(width, height) > LONGEST_SIDE)
          device.faults.add(`No memory for a drawing of ${width} × ${height}.`);
        clock.after(0, () => answer(DRAWING.toString("base64")));
      },
    },
  },
});
