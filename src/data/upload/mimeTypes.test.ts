import { expect, test } from "vitest";
import { isImageMime } from "#/data/upload/mimeTypes";

test.each([
  ["image/jpeg", true],
  ["IMAGE/HEIC", true],
  ["image/vnd.dwg", false],
  ["image/x-dxf", false],
  ["application/pdf", false],
  [null, false],
])("%s is a picture: %s", (mimeType, isPicture) => {
  expect(isImageMime(mimeType)).toBe(isPicture);
});
