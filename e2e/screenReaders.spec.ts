import { readFileSync } from "node:fs";
import type { AxeResults, RunOptions } from "axe-core";
import { expect, signIn, test } from "./fixture";
import { buttonWith, getTop, tab } from "./support/find";

declare const axe: { run: (options: RunOptions) => Promise<AxeResults> };

const options: RunOptions = {
  resultTypes: ["violations"],
  rules: {
    // The colours are given.
    "color-contrast": { enabled: false },
    // A figure is read after its text, whatever stands first.
    "label-content-name-mismatch": { enabled: false },
    // Each screen is a named group around its landmarks.
    region: { enabled: false },
  },
};

/** What each role opens after its tabs. */
const ways = {
  admin: [/^Work Orders/, /^Order new carbon filters/, "Edit", /^Asset/],
  member: [/^Work Orders/, /^Coolant pump 3/, /^View Procedure/],
  requester: [/^My Requests/, "Create"],
} as const;

for (const role of ["admin", "member", "requester"] as const)
  test(`screen readers can tell what stands on the main screens of the role "${role}"`, async ({
    page,
    service,
  }) => {
    await signIn(page, service, service.people[role]);
    await tab(page, /^More/).waitFor();
    await page.evaluate(readFileSync(require.resolve("axe-core/axe.min.js"), "utf8"));

    const check = async () => {
      await buttonWith(getTop(page), /./).or(getTop(page).getByRole("checkbox")).first().waitFor();
      const { violations } = await page.evaluate((how) => axe.run(how), options);
      const found = violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
      expect.soft(found, await page.title()).toEqual([]);
    };
    for (const item of await page.getByRole("navigation").getByRole("tab").all()) {
      await item.click();
      await check();
    }
    for (const name of ways[role]) {
      await page.getByRole("tab", { name }).or(buttonWith(page, name)).last().click();
      await check();
    }
  });
