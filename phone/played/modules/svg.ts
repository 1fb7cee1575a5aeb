import type { Player } from "../Player";

/** What the file of each drawing holds, whatever was drawn. */
export const DRAWING = Buffer.from("A drawing");

export const svg: Player = ({ clock }) => ({
  modules: {
    RNSVGRenderableModule: {},
    RNSVGSvgViewModule: {
      toDataURL: (_tag: number, _options: object, answer: (base64: string) => void) =>
        clock.after(0, () => answer(DRAWING.toString("base64"))),
    },
  },
});
