// Makes the types and documents of all .graphql files. Takes seconds, so it runs only when one of them changed.
import { execFileSync } from "node:child_process";
import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { root } from "./root.mjs";

const STAMP = join(root, "node_modules/.cache/generate");

export function generate() {
  const sources = ["codegen.mjs", "scripts/cacheRules.mjs", "api/schema.graphql", ...findFiles(".graphql")];
  const hash = createHash("sha256");
  for (const file of sources) hash.update(file).update(readFileSync(join(root, file)));
  const made = hash.digest("hex");
  const outputs = [
    "src/data/schema.generated.ts",
    "src/data/graphql/cacheRules.generated.ts",
    ...findFiles(".graphql").map((file) => file.replace(/graphql$/, "generated.ts")),
  ];
  const isFresh =
    existsSync(STAMP) &&
    readFileSync(STAMP, "utf8") === made &&
    outputs.every((file) => existsSync(join(root, file)));
  if (isFresh) return;
  // What a moved or removed file has left behind would still compile, here alone.
  for (const file of findFiles(".generated.ts")) if (!outputs.includes(file)) rmSync(join(root, file));
  execFileSync("npx", ["graphql-codegen", "--config", "codegen.mjs", "--errors-only"], {
    cwd: root,
    stdio: "inherit",
  });
  mkdirSync(join(STAMP, ".."), { recursive: true });
  writeFileSync(STAMP, made);
}

const findFiles = (ending) =>
  readdirSync(join(root, "src"), { recursive: true })
    .filter((file) => file.endsWith(ending))
    .map((file) => join("src", file))
    .toSorted();

if (process.argv[1] === import.meta.filename) generate();
