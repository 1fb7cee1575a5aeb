import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { DRAWN_SCREENS, expect, test } from "./fixture";

/** A spinner is all that it has. Each start with a token and no stored person passes it. */
const LOADER = "screens.authuserloader";

test("every screen has shown its content on the phone", async ({ phone }, { project: { outputDir } }) => {
  const drawn = readdirSync(outputDir, { recursive: true, encoding: "utf8" })
    .filter((path) => path.endsWith(DRAWN_SCREENS))
    .flatMap((path) => readFileSync(join(outputDir, path), "utf8").split("\n"));
  phone.start();
  await phone.see("Log In");
  const names = Object.keys(Object(phone.app.require("src/app/screens/screens.ts").screens));

  expect(
    names.filter((name) => name !== LOADER && !drawn.includes(name)),
    "Screens that nothing has drawn: open each in its area's file in phone/walk",
  ).toEqual([]);
});
