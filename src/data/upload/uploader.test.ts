import { afterAll, beforeAll, beforeEach, expect, onTestFinished, test, vi } from "vitest";
import { connectToService, signInAnew } from "#/data/serviceForTests";
import { getUploader, type OnProgress } from "#/data/upload/uploader";
import type { Service } from "../../../service/startService";

const report = vi.hoisted(() => vi.fn<(error: unknown, context: object) => void>());
vi.mock("#/outside/logger", () => ({ logger: { error: report }, makeDevLogger: () => () => {} }));

let service: Service;
beforeAll(async () => {
  service = await connectToService();
});
afterAll(() => service.stop());
beforeEach(async () => {
  await signInAnew(service);
  report.mockClear();
});

const picture = { uri: "", name: "Mé photo (1)--a.HEIC", blob: new Blob(["picture"]) };

test("sends a file to where the service wants it, and gives its address", async () => {
  const onProgress = vi.fn<OnProgress>();
  const { response } = await getUploader()(picture, onProgress);
  const result = await response;
  expect(result).toMatchObject({ fileName: "Mephoto1-a.HEIC", mimeType: "image/heic", fromBlob: true });
  const served = await fetch(result.originalUrl ?? "");
  expect(await served.text()).toBe("picture");
  expect(onProgress.mock.calls.slice(0, 2)).toEqual([
    [0, "SIGNING", picture],
    [10, "UPLOADING", picture],
  ]);
});

test("a failed transfer is reported once, without the signed address", async () => {
  service.control.fail("upload", { how: "status", status: 500 });
  const { response } = await getUploader()(picture);
  await expect(response).rejects.toThrow("Unable to upload file");
  expect(report).toHaveBeenCalledTimes(1);
  expect(JSON.stringify(report.mock.calls)).not.toContain("/uploads/");
});

test("a file whose address has run out gets a new one, once", async () => {
  service.control.fail("upload", { how: "status", status: 403 });
  const { response } = await getUploader()(picture);
  const { originalUrl } = await response;
  expect(await (await fetch(originalUrl ?? "")).text()).toBe("picture");

  service.control.fail("upload", { how: "status", status: 403 });
  service.control.fail("upload", { how: "status", status: 403 });
  const refused = await getUploader()(picture);
  await expect(refused.response).rejects.toMatchObject({ status: 403 });
});

test("a file that a slow line has held up isn't refused for good", async () => {
  const message = "<Code>RequestTimeout</Code>";
  service.control.fail("upload", { how: "status", status: 400, message });
  const { response } = await getUploader()(picture);
  await expect(response).rejects.toMatchObject({ status: 408 });
});

test("a transfer has failed once no file has moved for five minutes", async () => {
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout", "performance"] });
  onTestFinished(() => void vi.useRealTimers());
  service.control.fail("upload", { how: "hang" });
  const { response } = await getUploader()(picture);
  const onFailure = vi.fn<(error: unknown) => void>();
  response.catch(onFailure);
  await vi.advanceTimersByTimeAsync(290_000);
  const next = await getUploader()(picture);
  await next.response;
  await vi.advanceTimersByTimeAsync(290_000);
  expect(onFailure).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(10_000);
  expect(onFailure).toHaveBeenCalledWith(expect.objectContaining({ message: "Unable to upload file" }));
});

test("a name that the service refuses fails with that reason", async () => {
  const { response } = await getUploader()({ ...picture, name: "图片" });
  await expect(response).rejects.toThrow("Unable to upload file, invalid filename.");
});
