// @vitest-environment node
import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { fileURLToPath } from "node:url";
import { expect, test } from "vitest";

const source = fileURLToPath(new URL("../../../", import.meta.url));

/** What else keeps them from being done twice, or makes that harmless. */
const OTHERS = {
  CreateInviteLink: "a link that nobody has does nothing",
  CreateOrganization: "the person's organizations are asked for after a failure",
  CreateUserMessage: "the outbox names each message",
  CreateUsers: "the service knows people by their address",
  CreateWorkOrderTime: "`getUnlogged` asks for what has arrived",
};

test("everything else is created through createOnce", () => {
  const files = readdirSync(source, { recursive: true, encoding: "utf8" }).filter(
    (file) => /\.tsx?$/.test(file) && !/generated|test/.test(file),
  );
  // A creation is recognised by the name of its document, such as `CreateUsersDocument`. A file
  // that calls `createOnce(` counts as covered as a whole.
  const found = files.flatMap((file) => {
    const text = readFileSync(join(source, file), "utf8");
    const created = [...text.matchAll(/\b(Create\w+)Document\b/g)].map(([, name]) => name);
    return text.includes("createOnce(") ? [] : created;
  });
  // Must match exactly: a new creation fails until it has its reason, an entry that no file uses
  // any more fails too, and the keys of `OTHERS` have to stay in sorted order.
  expect([...new Set(found)].toSorted()).toEqual(Object.keys(OTHERS));
});
