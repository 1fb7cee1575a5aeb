import { expect, test } from "vitest";
import { makeImgixUrl } from "#/config/imageUrls";
import { getDownload } from "#/ui/attachments/viewer/getDownload";
import { limitZoom, NO_ZOOM, zoomAt } from "#/ui/attachments/viewer/zoom";

const heic = makeImgixUrl({ fileId: "a.HEIC" });

test.each([
  [
    "https://pictures.example/a.jpeg?w=20",
    { extension: "jpeg", address: "https://pictures.example/a.jpeg?w=20" },
  ],
  ["https://pictures.example/a", { extension: "png", address: "https://pictures.example/a" }],
  [heic, { extension: "png", address: `${heic}?fm=png` }],
  [`${heic}?w=20`, { extension: "png", address: `${heic}?w=20&fm=png` }],
  ["https://pictures.example/a.heic", null],
])("%s is fetched for the album as %o", (address, expected) => {
  expect(getDownload(address)).toEqual(expected);
});

test("zooming keeps the point under the finger in place, and leaves no gap at the screen's edges", () => {
  const screen = { width: 400, height: 800 };
  const picture = { width: 400, height: 300 };
  const zoomed = zoomAt(NO_ZOOM, { x: 100, y: -50 }, 2);
  expect(zoomed).toEqual({ scale: 2, x: -100, y: 50 });
  // Even twice as high the picture doesn't fill the screen, so it can't be moved up or down.
  expect(limitZoom(zoomed, picture, screen)).toEqual({ scale: 2, x: -100, y: 0 });
  expect(limitZoom({ scale: 3, x: 900, y: 900 }, picture, screen)).toEqual({ scale: 3, x: 400, y: 50 });
  expect(limitZoom({ scale: 0.5, x: 10, y: 10 }, picture, screen)).toEqual({ scale: 1, x: 0, y: 0 });
});
