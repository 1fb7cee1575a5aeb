import { afterEach, expect, test } from "vitest";
import { setCurrentEndpoints } from "#/config/endpoints";
import {
  initImgix,
  isImgixUrl,
  makeSizedPictureUrl,
  makeUserPictureUrl,
  resizePicture,
  resizePictureExact,
} from "#/config/imageUrls";

afterEach(() => {
  setCurrentEndpoints();
  initImgix();
});

test("picture addresses carry the size in pixels", () => {
  setCurrentEndpoints({ imgix: "https://img.test" });
  initImgix();
  expect(makeUserPictureUrl({ fileId: "abc", size: 256 })).toBe(
    "https://img.test/abc?fit=facearea&facepad=1.66&w=256&h=256",
  );
  expect(makeSizedPictureUrl({ fileId: "abc", size: 512 })).toBe("https://img.test/abc?w=512&h=512");
  expect(resizePictureExact("https://img.test/abc", { width: 100, height: 50, fixedRatio: 2.625 })).toBe(
    "https://img.test/abc?w=263&h=131",
  );
  expect(resizePicture("https://img.test/abc?a=1", 16, 3)).toBe("https://img.test/abc?a=1&w=48&h=48");
  expect(resizePicture("file:///abc.jpg", 16)).toBe("file:///abc.jpg");
  expect(isImgixUrl("https://img.test/abc")).toBe(true);
  expect(isImgixUrl("https://elsewhere.test/abc")).toBe(false);
});
