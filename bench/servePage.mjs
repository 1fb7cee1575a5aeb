import { once } from "node:events";
import { createServer } from "node:http";
import { buildPage } from "../scripts/gallery.mjs";

const PAGE = `<!doctype html><meta charset="utf-8">
  <style>html, body, #root { height: 100%; margin: 0 } #root { display: flex }</style>
  <div id="root"></div><script type="module" src="/code.js"></script>`;

/** Builds the file and serves it as a page of its own. */
export async function servePage(file) {
  const code = await buildPage(file);
  const server = createServer((request, response) => {
    const isCode = request.url === "/code.js";
    response.setHeader("content-type", isCode ? "text/javascript" : "text/html");
    response.end(isCode ? code : PAGE);
  }).listen(0);
  await once(server, "listening");
  return { url: `http://localhost:${server.address().port}`, close: () => server.close() };
}
