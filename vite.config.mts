import { fileURLToPath } from "node:url";
import react from "@vitejs/plugin-react";
import { defineConfig, type Plugin } from "vite";

const src = fileURLToPath(new URL("src", import.meta.url));

/** Left alone by the React Compiler: they hold no state, and remembering their shapes would double their code. */
const DRAWINGS = /\/(icons|illustrations|carousel\/pictures)\//;

/** In the app's own code a missing export is a mistake, such as a shape that the browser's drawings don't know yet. */
const refuseMissingExports: Plugin = {
  name: "refuse-missing-exports",
  onLog(_level, { code, message }) {
    if (code === "SHIMMED_EXPORT" && !message.includes("node_modules")) this.error(message);
  },
};

/** What a start needs, in pieces that a browser reads side by side. The first one that fits takes a module. */
const START = [
  { name: "react", test: /node_modules.(react|react-dom|scheduler)[\\/]/ },
  { name: "views", test: /node_modules.react-native-web/ },
  { name: "libraries", test: /node_modules/ },
  { name: "start" },
];

/** What a signed-in start needs next, each with all that it imports: it would else come in many small files. */
const SIGNED_IN = [
  { name: "service", test: /\/connectToGraphQL\.ts$/ },
  {
    name: "tabs",
    test: /\/(screens\/screens|startFollowing|WorkOrdersTabScreen|WorkOrderSearchTopBar)\.tsx?$/,
  },
  { name: "overview", test: /OverviewContainer\.tsx|SettingsTopBar\.tsx/ },
];

const AT_ONCE = ["react", "views", "libraries", ...SIGNED_IN.map(({ name }) => name)];

/** Where most of a piece runs at once, Chromium is told so: it then compiles it as it arrives, not call by call. */
const compileAhead: Plugin = {
  name: "compile-ahead",
  generateBundle: {
    // It counts only as a file's first line, and Vite writes there too.
    order: "post",
    handler(_options, bundle) {
      for (const file of Object.values(bundle))
        if (file.type === "chunk" && (file.isEntry || AT_ONCE.includes(file.name)))
          file.code = `//# allFunctionsCalledOnLoad\n${file.code}`;
    },
  },
};

/** The app in the browser. Phones get theirs from Metro, which knows native code. */
export default defineConfig(({ mode }) => {
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith("EXPO_PUBLIC_"));
  return {
    plugins: [
      react({ compiler: true, exclude: [/node_modules/, DRAWINGS] }),
      refuseMissingExports,
      compileAhead,
    ],
    resolve: {
      alias: [
        { find: /^#\//, replacement: `${src}/` },
        { find: /^react-native$/, replacement: "react-native-web" },
        { find: /^react-native-svg$/, replacement: `${src}/platform/controls/svg.web.tsx` },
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
            groups: [...START.map((group) => ({ ...group, tags: ["$initial" as const] })), ...SIGNED_IN],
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
