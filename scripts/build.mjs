// Builds of the app, each made anew only when something that goes into it changed.
import { createHash } from "node:crypto";
import { existsSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { alone } from "./alone.mjs";
import { EXPO_ENVIRONMENT } from "./expo.mjs";
import { generate } from "./generate.mjs";
import { root } from "./root.mjs";
import { run } from "./run.mjs";

/** Set for the sample service, which receives what goes to the outside services. */
export const SAMPLE_KEYS = {
  EXPO_PUBLIC_ANALYTICS_KEY: "sample",
  EXPO_PUBLIC_ERROR_REPORTING_KEY: "sample",
  EXPO_PUBLIC_ERROR_REPORTING_ENVIRONMENT: "development",
};

const SOURCES = [
  "src",
  "assets",
  "public",
  "index.html",
  "vite.config.mts",
  "app.config.ts",
  "package-lock.json",
  "scripts/build.mjs",
];

function hashSources() {
  const hash = createHash("sha256");
  const add = (path) => {
    if (!existsSync(path)) return;
    if (statSync(path).isDirectory()) {
      for (const name of readdirSync(path).toSorted()) add(join(path, name));
    } else if (!/\.test\.tsx?$/.test(path)) {
      hash.update(path.slice(root.length)).update(readFileSync(path));
    }
  };
  for (const source of SOURCES) add(join(root, source));
  return hash.digest("hex");
}

/** The played phone's app follows links: of which domain, it reads in its manifest. */
const LINK_KEYS = {
  EXPO_PUBLIC_DEEP_LINKS_KEY: "sample",
  EXPO_PUBLIC_DEEP_LINKS_HOST: "links.zelmorant.example",
};

async function writeManifest(folder) {
  const { output } = await run("expo", ["config", "--type", "introspect", "--json"], {
    environment: { ...EXPO_ENVIRONMENT, ...LINK_KEYS },
  });
  const { _internal } = JSON.parse(output.slice(output.indexOf("{"), output.lastIndexOf("}") + 1));
  writeFileSync(join(folder, "manifest.json"), JSON.stringify(_internal.modResults.android.manifest));
}

/** Set where several builds are made from one working tree at once. */
const BUILDS = process.env.BUILD_DIR || join(root, "build");

const EXPORT = ["expo", "export", "--platform", "android"];

/** Each takes its folder as one more argument. */
const COMMANDS = {
  web: ["vite", "build", "--bypass-lock", "--emptyOutDir", "--outDir"],
  android: [...EXPORT, "--output-dir"],
  // For the played phone: as text, which Node can run, and with React's warnings.
  phone: [...EXPORT, "--dev", "--no-bytecode", "--no-minify", "--output-dir"],
};

/** Resolves the folder of the build for "web", "android" or "phone". */
export const build = (platform) => alone(join(BUILDS, `${platform}.lock`), () => buildAlone(platform));

async function buildAlone(platform) {
  await generate();
  const folder = join(BUILDS, platform);
  const stamp = join(BUILDS, `${platform}.made`);
  const sources = hashSources();
  if (existsSync(stamp) && readFileSync(stamp, "utf8") === sources) return folder;
  rmSync(folder, { recursive: true, force: true });
  const [command, ...args] = COMMANDS[platform];
  const { code, output } = await run(command, [...args, folder], {
    environment: {
      ...EXPO_ENVIRONMENT,
      // The played phone gives the bundle its keys as it starts, so that a journey can do without them.
      ...(platform !== "phone" && SAMPLE_KEYS),
    },
  });
  if (code !== 0) throw new Error(`The build for ${platform} failed:\n${output}`);
  if (platform === "phone") await writeManifest(folder);
  writeFileSync(stamp, sources);
  return folder;
}
