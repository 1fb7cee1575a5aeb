import { mkdirSync, readFileSync, renameSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { prepareZXingModule, writeBarcode } from "zxing-wasm/full";
import { test as base } from "../fixture";

prepareZXingModule({
  overrides: {
    wasmBinary: new Uint8Array(readFileSync(require.resolve("zxing-wasm/full/zxing_full.wasm"))).buffer,
  },
});

type Format = "QRCode" | "EAN13" | "Code128" | "UPCA" | "UPCE";

const WIDTH = 1280;
const HEIGHT = 960;
/** Where the scanning area lies in the picture, and how much of it a label fills. */
const LABEL = { centerX: 640, centerY: 435, side: 260, barHeight: 120 };
const WHITE = 235;
const BLACK = 16;
const COLORLESS = 128;

/** The brightness of each pixel. */
async function drawLabel(format: Format, text: string): Promise<Buffer> {
  const { symbol } = await writeBarcode(text, { format });
  const scale = Math.floor(LABEL.side / symbol.width);
  const width = scale * symbol.width;
  const height = format === "QRCode" ? width : LABEL.barHeight;
  const left = LABEL.centerX - Math.round(width / 2);
  const top = LABEL.centerY - Math.round(height / 2);
  const picture = Buffer.alloc(WIDTH * HEIGHT, WHITE);
  for (let y = 0; y < height; y++) {
    const row = Math.floor((y / height) * symbol.height) * symbol.width;
    for (let x = 0; x < width; x++) {
      if (symbol.data[row + Math.floor(x / scale)] === 0) picture[(top + y) * WIDTH + left + x] = BLACK;
    }
  }
  return picture;
}

/** A film of one frame, which Chromium repeats. It is replaced whole: a camera that is closing may still read the last. */
function writeFilm(path: string, picture: Buffer): void {
  const header = Buffer.from(`YUV4MPEG2 W${WIDTH} H${HEIGHT} F10:1 Ip A1:1 C420jpeg\nFRAME\n`);
  const colors = Buffer.alloc((WIDTH * HEIGHT) / 2, COLORLESS);
  writeFileSync(`${path}.next`, Buffer.concat([header, picture, colors]));
  renameSync(`${path}.next`, path);
}

interface Camera {
  /** What the camera sees from its next opening on. */
  holdUp: (format: Format, text: string) => Promise<void>;
}

/** Journeys in a browser whose camera plays a file: the page gets its stream as from a real one. */
export const test = base.extend<{ camera: Camera }, { film: string }>({
  film: [
    // oxlint-disable-next-line no-empty-pattern -- Playwright reads the pattern for what the fixture needs.
    async ({}, provide, { project, workerIndex }) => {
      mkdirSync(project.outputDir, { recursive: true });
      const path = join(project.outputDir, `camera-${workerIndex}.y4m`);
      writeFilm(path, Buffer.alloc(WIDTH * HEIGHT, WHITE));
      await provide(path);
    },
    { scope: "worker" },
  ],
  launchOptions: [
    ({ launchOptions, film }, provide) =>
      provide({
        ...launchOptions,
        args: [...(launchOptions.args ?? []), `--use-file-for-fake-video-capture=${film}`],
      }),
    { scope: "worker" },
  ],
  camera: ({ film }, provide) =>
    provide({ holdUp: async (format, text) => writeFilm(film, await drawLabel(format, text)) }),
});
