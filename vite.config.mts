import { fileURLToPath } from "node:url";
import react from "@vitejs/plugin-react";
import { defineConfig, type Plugin } from "vite";

const src = fileURLToPath(new URL("src", import.meta.url));

/** In the app's own code a missing export is a mistake, such as a shape that the browser's drawings don't know yet. */
const refuseMissingExports: Plugin = {
  name: "refuse-missing-exports",
  onLog(_level, { code, message }) {
    if (code === "SHIMMED_EXPORT" && !message.includes("node_modules")) this.error(message);
  },
};

/** The first screen's code comes along with the program's, which would ask for it only once it runs. */
const fetchFirstScreen: Plugin = {
  name: "fetch-first-screen",
  transformIndexHtml(_page, { bundle = {} }) {
    const kit = Object.values(bundle).find(({ name }) => name === "kit");
    if (!kit) return [];
    return [
      {
        tag: "link",
        attrs: { rel: "modulepreload", crossorigin: true, href: `/${kit.fileName}` },
        injectTo: "head",
      },
    ];
  },
};

/** The app in the browser. Phones get theirs from Metro, which knows native code. */
export default defineConfig(({ mode }) => {
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith("EXPO_PUBLIC_"));
  return {
    plugins: [react({ compiler: true }), refuseMissingExports, fetchFirstScreen],
    resolve: {
      alias: [
        { find: /^#\//, replacement: `${src}/` },
        { find: /^react-native$/, replacement: "react-native-web" },
        { find: /^react-native-svg$/, replacement: `${src}/platform/svg.web.tsx` },
      ],
      // A file for the browser comes before its sibling for phones.
      extensions: [".web.tsx", ".web.ts", ".web.js", ".tsx", ".ts", ".mjs", ".js", ".json"],
    },
    define: {
      __DEV__: String(mode === "development"),
      global: "globalThis",
      "process.env.NODE_ENV": JSON.stringify(mode),
      "process.env": JSON.stringify({ EXPO_OS: "web", ...Object.fromEntries(settings) }),
    },
    build: {
      // Browsers without it fetch the same files a little later.
      modulePreload: { polyfill: false },
      rolldownOptions: {
        // Expo's packages come as TypeScript, whose types look like missing exports.
        shimMissingExports: true,
        output: {
          codeSplitting: {
            groups: [
              { name: "start", tags: ["$initial"], priority: 1 },
              // What the first screen is made of comes in one piece, not in twenty. Most other screens need it too.
              { name: "kit", test: /AuthCarouselContainer/ },
            ],
          },
        },
      },
      chunkSizeWarningLimit: 1000,
    },
    optimizeDeps: {
      rolldownOptions: {
        resolve: { extensions: [".web.tsx", ".web.ts", ".web.js", ".tsx", ".ts", ".mjs", ".js", ".json"] },
        shimMissingExports: true,
      },
    },
  };
});
