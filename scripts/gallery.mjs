// `node scripts/gallery.mjs`: every part of the kit in all its states, in the browser, without the app around it.
import { join } from "node:path";
import { transformAsync } from "@babel/core";
import { build, createServer } from "vite";
import { root } from "./root.mjs";

const src = join(root, "src");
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

/** What the app's own bundler does to the code beyond taking the types out. */
const babel = {
  name: "babel",
  enforce: "pre",
  transform: async (code, id) => {
    if (!id.startsWith(src) || !/\.tsx?$/.test(id)) return null;
    const plugins = [
      ["@babel/plugin-syntax-typescript", { isTSX: id.endsWith("x") }],
      "babel-plugin-react-compiler",
      "react-native-worklets/plugin",
    ];
    return transformAsync(code, {
      filename: id,
      plugins,
      configFile: false,
      babelrc: false,
      sourceMaps: true,
    });
  },
};

const indexPage = {
  name: "index-page",
  configureServer: (server) => () =>
    server.middlewares.use((request, response, next) => {
      response.setHeader("content-type", "text/html");
      server.transformIndexHtml(request.originalUrl, page).then((html) => response.end(html), next);
    }),
};

const extensions = [".web.tsx", ".web.ts", ".web.js", ".tsx", ".ts", ".mjs", ".js", ".json"];

const makeConfig = (mode) => ({
  configFile: false,
  root,
  mode,
  appType: "custom",
  cacheDir: "node_modules/.cache/gallery",
  plugins: [babel, indexPage],
  resolve: {
    alias: [
      { find: /^#\//, replacement: `${src}/` },
      { find: /^react-native$/, replacement: "react-native-web" },
    ],
    extensions,
  },
  define: {
    __DEV__: String(mode === "development"),
    global: "globalThis",
    "process.env.NODE_ENV": JSON.stringify(mode),
    "process.env.EXPO_OS": '"web"',
  },
  logLevel: "error",
});

export async function startGallery({ port = 4410 } = {}) {
  const server = await createServer({
    ...makeConfig("development"),
    // Expo's packages come as TypeScript, whose types look like missing exports.
    optimizeDeps: {
      entries: [ENTRY],
      rolldownOptions: { resolve: { extensions }, shimMissingExports: true },
    },
    server: { port, strictPort: false },
  });
  await server.listen();
  return server;
}

/** As fast as the app itself, for measurements: all code of one page. */
export async function buildPage(file) {
  const { output } = await build({
    ...makeConfig("production"),
    build: { write: false, rolldownOptions: { input: join(root, file), shimMissingExports: true } },
  });
  return output[0].code;
}

if (process.argv[1] === import.meta.filename) {
  const server = await startGallery();
  server.printUrls();
}
