// Pictures of the kit's gallery, and a list of what is too small to touch. See src/ui/gallery/index.tsx.
import { mkdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { parseArgs } from "node:util";
import { chromium } from "@playwright/test";
import { startGallery } from "./gallery.mjs";
import { findBrowser } from "./install.mjs";

const { positionals, values } = parseArgs({
  allowPositionals: true,
  options: { long: { type: "boolean" }, large: { type: "boolean" }, phone: { type: "boolean" } },
});
const [folder = "build/gallery", ...wanted] = positionals;
const families = readFileSync("src/ui/gallery/families.ts", "utf8").matchAll(/^ {2}(\w+): /gm);
const chosen = wanted.length ? wanted : Array.from(families, ([, name]) => name);
const sizes = {
  phone: { width: 412, height: 915 },
  ...(!values.phone && { tablet: { width: 800, height: 1280 } }),
};

/** Runs in the page. The system's font size and other languages do the same to every text. */
function stretchTexts({ long, large }) {
  const texts = [];
  const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (walker.nextNode()) if (walker.currentNode.data.trim()) texts.push(walker.currentNode);
  const elements = new Map(
    texts.map(({ parentElement }) => [parentElement, getComputedStyle(parentElement)]),
  );
  const scaled = Array.from(elements, ([element, { fontSize, lineHeight }]) => [
    element,
    fontSize,
    lineHeight,
  ]);
  if (large)
    for (const [element, fontSize, lineHeight] of scaled) {
      element.style.fontSize = `${parseFloat(fontSize) * 1.3}px`;
      if (lineHeight !== "normal") element.style.lineHeight = `${parseFloat(lineHeight) * 1.3}px`;
    }
  if (long)
    for (const text of texts) {
      if (/[a-z]/.test(text.data)) text.data += ` ${text.data}`.slice(0, Math.ceil(text.length * 0.4));
    }
}

/** Runs in the page. */
function findSmallTargets() {
  const roles = ["button", "link", "checkbox", "radio", "switch", "tab"];
  const targets = Array.from(document.querySelectorAll(roles.map((role) => `[role=${role}]`).join()));
  // A link in the midst of a text is as high as its line.
  const blocks = targets.filter((target) => getComputedStyle(target).display !== "inline");
  return Array.from(blocks, (target) => {
    const boxes = [target, ...target.children].map((element) => element.getBoundingClientRect());
    const width = Math.max(...boxes.map(({ right }) => right)) - Math.min(...boxes.map(({ left }) => left));
    const height = Math.max(...boxes.map(({ bottom }) => bottom)) - Math.min(...boxes.map(({ top }) => top));
    const name = target.ariaLabel || target.textContent || "(no name)";
    return { name, width, height };
  })
    .filter(({ name, width, height }) => name === "(no name)" || Math.min(width, height) < 43.5)
    .map(({ name, width, height }) => `${name}: ${Math.round(width)} x ${Math.round(height)}`);
}

/** A long page becomes columns side by side, or nobody could read the picture. */
async function layInColumns(page, picture, path) {
  const { width, height } = page.viewportSize();
  const columnHeight = Math.max(1100, Math.ceil((height * width) / 1600 / 10) * 10);
  const columns = Array.from({ length: Math.ceil(height / columnHeight) }, (_, index) => {
    const position = `0 -${index * columnHeight}px / ${width}px ${height}px`;
    const source = `url(data:image/png;base64,${picture.toString("base64")})`;
    return `<div style='width: ${width}px; background: ${source} ${position} no-repeat'></div>`;
  });
  const total = columns.length * (width + 16) - 16;
  await page.setViewportSize({ width: total, height: Math.min(height, columnHeight) });
  await page.setContent(
    `<body style="margin: 0; height: 100vh; display: flex; gap: 16px; background: #35393B">${columns.join("")}`,
  );
  await page.screenshot({ path, scale: "css" });
}

const gallery = await startGallery();
const browser = await chromium.launch({ executablePath: findBrowser(), args: ["--no-sandbox"] });
mkdirSync(folder, { recursive: true });
for (const family of chosen) {
  for (const [device, viewport] of Object.entries(sizes)) {
    const page = await browser.newPage({ viewport, deviceScaleFactor: 2 });
    page.on("pageerror", (error) => console.log(family, error.message));
    page.on("console", (message) => message.type() === "error" && console.log(family, message.text()));
    await page.goto(`${gallery.resolvedUrls.local[0]}?family=${family}`);
    await page.getByRole("heading").first().waitFor();
    await page.waitForLoadState("networkidle");
    if (device === "phone") {
      const small = await page.evaluate(findSmallTargets);
      if (small.length) console.log(`${family}: too small to touch, or nameless:\n  ${small.join("\n  ")}`);
    }
    await page.evaluate(stretchTexts, values);
    // The page scrolls inside, so the window takes the height of its content; lists on it keep theirs.
    const height = await page.evaluate(() => {
      const elements = Array.from(document.querySelectorAll("*"));
      return elements.find((element) => getComputedStyle(element).overflowY === "auto").scrollHeight;
    });
    await page.setViewportSize({ width: viewport.width, height: Math.max(viewport.height, height) });
    const picture = await page.screenshot();
    const path = join(folder, `${family}-${device}.png`);
    await layInColumns(page, picture, path);
    console.log(path);
    await page.close();
  }
}
await browser.close();
await gallery.close();
process.exit();
