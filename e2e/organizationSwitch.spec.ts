import { expect, signIn, test } from "./fixture";
import { tab, text } from "./support/find";

test("a switch that takes too long is given up", async ({ page, service }) => {
  await signIn(page, service, service.people.admin);
  await expect(tab(page, "Work Orders")).toBeVisible();

  await page.clock.install();
  await service.control("fail", { name: "OrganizationSwitchQuery", how: "hang", times: 5 });
  await page.goto("/?type=ASSETS&organizationId=2");
  await expect(text(page, "Switching Organization…")).toBeVisible();
  const cancel = text(page, "Taking too long? Tap here to cancel");
  await expect(cancel).toBeHidden();
  await page.clock.runFor(10_000);
  await cancel.click();
  await expect(tab(page, "Work Orders")).toBeVisible();
  const getOrganizationAsked = async () => {
    const { requests } = await service.getReceived();
    return requests.findLast(({ path }) => path === "/api/graphql")?.headers["x-organization-id"];
  };
  await expect.poll(getOrganizationAsked).toBe("1");
  await service.control("release");
});

test("a switch opens what was asked for there", async ({ page, service }) => {
  await signIn(page, service, service.people.admin);
  await expect(tab(page, "Work Orders")).toBeVisible();
  await page.goto("/?type=ASSETS&organizationId=2");
  // The clinic's own word for assets.
  await expect(page.getByLabel("Devices", { exact: true })).toHaveAttribute("aria-selected", "true");

  // Its words are known sooner than the texts that name everything else.
  await page.reload();
  await expect(text(page, "Requests Pending Approval")).toBeVisible();
});
