// Makes the types and documents of all .graphql files. Takes seconds, so it runs only when one of them changed.
import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { alone } from "./alone.mjs";
import { stopWith } from "./root.mjs";
import { run } from "./run.mjs";

const STAMP = "node_modules/.cache/generate";

/** Whatever builds the code does this first. */
export const generate = () => alone("build/generate.lock", generateAlone);

async function generateAlone() {
  const sources = ["codegen.mjs", "scripts/cacheRules.mjs", "api/schema.graphql", ...findFiles(".graphql")];
  const hash = createHash("sha256");
  for (const file of sources) hash.update(file).update(readFileSync(file));
  const made = hash.digest("hex");
  const outputs = [
    "src/data/schema.generated.ts",
    "src/data/graphql/cacheRules.generated.ts",
    ...findFiles(".graphql").map((file) => file.replace(/graphql$/, "generated.ts")),
  ];
  const isFresh =
    existsSync(STAMP) && readFileSync(STAMP, "utf8") === made && outputs.every((file) => existsSync(file));
  if (isFresh) return;
  // What a moved or removed file has left behind would still compile, here alone.
  for (const file of findFiles(".generated.ts")) if (!outputs.includes(file)) rmSync(file);
  const { code, output } = await run("graphql-codegen", ["--config", "codegen.mjs", "--errors-only"]);
  if (code !== 0)
    stopWith(`${output}\nThe types of the .graphql files couldn't be made: see the message above.`);
  mkdirSync(join(STAMP, ".."), { recursive: true });
  writeFileSync(STAMP, made);
}

const findFiles = (ending) =>
  readdirSync("src", { recursive: true })
    .filter((file) => file.endsWith(ending))
    .map((file) => join("src", file))
    .toSorted();

if (process.argv[1] === import.meta.filename) await generate();
