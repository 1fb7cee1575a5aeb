// `node scripts/gallery.mjs`: parts of the kit in their states, in the browser, without the app around it.
import { join } from "node:path";
import { build, createServer } from "vite";
import { generate } from "./generate.mjs";
import { root } from "./root.mjs";

await generate();

const ENTRY = "src/ui/gallery/index.tsx";
const page = `<!doctype html>
<html lang="en">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width, initial-scale=1" />
  <title>Gallery</title>
  <style>html, body, #root { height: 100%; margin: 0 } #root { display: flex }</style>
  <div id="root"></div>
  <script type="module" src="/${ENTRY}"></script>
</html>`;

const indexPage = {
  name: "index-page",
  configureServer: (server) => () =>
    server.middlewares.use((request, response, next) => {
      response.setHeader("content-type", "text/html");
      server.transformIndexHtml(request.originalUrl, page).then((html) => response.end(html), next);
    }),
};

const shared = {
  configFile: "vite.config.mts",
  root,
  appType: "custom",
  logLevel: "error",
};

export async function startGallery({ port = 4410 } = {}) {
  const server = await createServer({
    ...shared,
    cacheDir: "node_modules/.cache/gallery",
    plugins: [indexPage],
    optimizeDeps: { entries: [ENTRY] },
    server: { port },
  });
  await server.listen();
  return server;
}

/** As fast as the app itself, for measurements: all code of one page. */
export async function buildPage(file) {
  const { output } = await build({
    ...shared,
    build: { write: false, rolldownOptions: { input: join(root, file), output: { codeSplitting: false } } },
  });
  return output[0].code;
}

if (process.argv[1] === import.meta.filename) {
  const server = await startGallery();
  console.log(`The gallery: ${server.resolvedUrls.local[0]}`);
}
