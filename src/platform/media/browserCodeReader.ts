/// <reference types="vite/client" />
import { prepareZXingModule, readBarcodes, type ReadResult } from "zxing-wasm/reader";
import decoderAddress from "zxing-wasm/reader/zxing_reader.wasm?url";
import type { CodeRead } from "./CodeCamera.tsx";

// Left to itself the package fetches its decoder from another host.
const overrides = { locateFile: () => decoderAddress };

/** This reader gives every article number 13 digits. Phones give what is printed under the bars. */
function getPrintedText({ format, text, extra }: ReadResult): string {
  if (format === "UPCE") return JSON.parse(extra || "{}").UPCE ?? text;
  return (format === "EAN13" || format === "UPCA") && /^0\d{12}$/.test(text) ? text.slice(1) : text;
}

/** Gives a function that finds a code in what a video shows at the moment. The video covers its element. */
export function makeCodeReader(): (video: HTMLVideoElement) => Promise<CodeRead | undefined> {
  prepareZXingModule({ overrides });
  const canvas = document.createElement("canvas");
  const context = canvas.getContext("2d", { willReadFrequently: true });

  return async (video) => {
    const { videoWidth, videoHeight, clientWidth, clientHeight } = video;
    if (!context || videoWidth === 0 || clientWidth === 0) return undefined;
    const scale = Math.max(clientWidth / videoWidth, clientHeight / videoHeight);
    // Only what the person sees of the picture.
    canvas.width = clientWidth / scale;
    canvas.height = clientHeight / scale;
    context.drawImage(video, (canvas.width - videoWidth) / 2, (canvas.height - videoHeight) / 2);

    const picture = context.getImageData(0, 0, canvas.width, canvas.height);
    const [found] = await readBarcodes(picture, { maxNumberOfSymbols: 1, textMode: "Plain" });
    if (!found) return undefined;
    const { bottomLeft, topLeft, topRight, bottomRight } = found.position;
    return {
      data: getPrintedText(found),
      type: found.format,
      corners: [bottomLeft, topLeft, topRight, bottomRight].map(({ x, y }) => ({
        x: x * scale,
        y: y * scale,
      })),
    };
  };
}
