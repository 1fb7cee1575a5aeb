import { readFileSync } from "node:fs";
import type { Page } from "@playwright/test";
import { prepareZXingModule, readBarcodes, writeBarcode } from "zxing-wasm/full";
import { expect, type Service, signIn, test } from "./fixture";
import { answer, getInSheet, getRow, getTop, goBack, pressInBar, see } from "./screen";

prepareZXingModule({
  overrides: {
    wasmBinary: new Uint8Array(readFileSync(require.resolve("zxing-wasm/full/zxing_full.wasm"))).buffer,
  },
});

type Format = "QRCode" | "EAN13" | "Code128" | "UPCA" | "UPCE";

/** From now on the camera sees this label, where the scanning area is. */
async function holdUp(page: Page, format: Format, text: string): Promise<void> {
  const { svg } = await writeBarcode(text, { format });
  await page.evaluate(async (drawing) => {
    const label = new Image();
    label.src = `data:image/svg+xml,${encodeURIComponent(drawing)}`;
    await label.decode();
    const canvas = Object.assign(document.createElement("canvas"), { width: 1280, height: 960 });
    const context = canvas.getContext("2d");
    const width = 280;
    const height = (width * label.height) / label.width;
    setInterval(() => {
      if (!context) return;
      context.fillStyle = "#fff";
      context.fillRect(0, 0, 1280, 960);
      context.drawImage(label, 640 - width / 2, 435 - height / 2, width, height);
    }, 100);
    navigator.mediaDevices.getUserMedia = async () => canvas.captureStream();
  }, svg);
}

async function openParts(page: Page, service: Service): Promise<void> {
  await signIn(page, service, service.people.admin);
  await page.getByRole("tab", { name: "More" }).click();
  await getRow(page, /Parts Inventory/).click();
}

async function scan(page: Page, format: Format, text: string): Promise<void> {
  await holdUp(page, format, text);
  await pressInBar(page, /Scan/);
}

test("a QR code, an EAN-13 and a Code 128 lead to what carries them", async ({ page, service }) => {
  const hosts = new Set<string>();
  page.on("request", (request) => hosts.add(new URL(request.url()).host));
  await openParts(page, service);
  for (const [format, code, button, name] of [
    ["QRCode", "P-4001", "See Part Details", "Ball Bearing 6204"],
    ["EAN13", "4006381333931", "See Part Details", "Work Gloves"],
    ["Code128", "TW-1000", "See Asset Details", "Conveyor 1"],
  ] as const) {
    await scan(page, format, code);
    await expect(getInSheet(page, button)).toBeVisible();
    await getInSheet(page, button).click();
    await expect(getTop(page).getByRole("heading", { name, level: 1 })).toBeVisible();
    await goBack(page);
  }
  expect([...hosts].filter(Boolean)).toEqual([new URL(service.url).host]);
});

test("an unknown article number is attached as it is printed, and shown as a code that reads", async ({
  page,
  service,
}) => {
  await openParts(page, service);
  await scan(page, "UPCE", "01234565");
  await expect(page.getByRole("dialog").getByText("01234565", { exact: true })).toBeVisible();
  await getInSheet(page, "New Part with code").click();
  await see(page, "01234565");
  await goBack(page);

  await scan(page, "UPCA", "036000291452");
  await getInSheet(page, "Attach code to existing Part").click();
  await expect(getTop(page).getByRole("radio", { name: /^Zip Ties/ })).toBeAttached();
  await getTop(page)
    .getByRole("radio", { name: /^Zip Ties/ })
    .click();
  await answer(page, "Attach");
  await see(page, "Barcode attached successfully!");
  await getRow(page, /^Zip Ties/).click();
  await getRow(page, /^QR\/Bar code/).click();
  await see(page, "Zelmorant");
  await expect.poll(async () => (await readBarcodes(await page.screenshot()))[0]?.text).toBe("036000291452");
});

test("a refused or missing camera is told in words", async ({ page, service }) => {
  await openParts(page, service);
  const failWith = (name: string) =>
    page.evaluate((reason) => {
      navigator.mediaDevices.getUserMedia = () => Promise.reject(new DOMException("No", reason));
    }, name);
  await failWith("NotAllowedError");
  await pressInBar(page, /Scan/);
  await see(page, "We need your permission to use your camera");
  await failWith("NotFoundError");
  await getRow(page, "Try Again").click();
  await see(page, "The camera isn’t available.");
  await getRow(page, "Close").click();
  await expect(getRow(page, /^V-Belt/)).toBeVisible();
});

test("the picker puts the asset's parts first, and picks by a scan", async ({ page, service }) => {
  await openParts(page, service);
  await scan(page, "QRCode", "TW-1000");
  await getInSheet(page, "New Work Order from Asset").click();
  await getRow(page, /^Parts/).click();
  await see(page, "Relevant Parts");
  await expect(getTop(page).getByRole("checkbox").first()).toContainText("V-Belt B68");
  await scan(page, "QRCode", "P-4002");
  await getInSheet(page, "Assign Part").click();
  await expect(getTop(page).getByRole("checkbox", { name: /^Carbon Filter/ })).toBeChecked();
  await pressInBar(page, /Scan/);
  await expect(getInSheet(page, "Remove Part")).toBeVisible();
});
