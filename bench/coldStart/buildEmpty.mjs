import { join } from "node:path";
import { build as viteBuild } from "vite";
import { root } from "../../scripts/root.mjs";

/** The yardstick of every start. Resolves its folder. */
export async function buildEmpty() {
  const outDir = join(root, "build/empty");
  await viteBuild({
    configFile: join(root, "vite.config.mts"),
    root: join(root, "bench/coldStart"),
    build: { outDir, emptyOutDir: true },
    logLevel: "error",
  });
  return outDir;
}
