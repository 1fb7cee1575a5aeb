import { expect, type Service, test } from "./fixture";

async function invite(service: Service, input: object): Promise<string> {
  const answer = await service.control("act", {
    email: service.people.admin,
    query: `mutation Invite($input: CreateInviteLinkInput!) {
      createInviteLink(input: $input) { inviteLink { url } }
    }`,
    variables: { input },
  });
  const { data } = answer as { data: { createInviteLink: { inviteLink: { url: string } } } };
  return new URL(data.createInviteLink.inviteLink.url).search;
}

async function getOpenWorkOrderId(service: Service): Promise<number | undefined> {
  const ids = Array.from({ length: 3000 }, (_, id) => id);
  const answer = await service.control("act", {
    email: service.people.admin,
    query: "query Find($ids: [Int!]!) { workOrders(ids: $ids) { id status } }",
    variables: { ids },
  });
  const { data } = answer as { data: { workOrders: { id: number; status: string }[] } };
  return data.workOrders.find(({ status }) => status === "OPEN")?.id;
}

test("a shared work order asks its visitor to sign up", async ({ page, service }) => {
  const workOrderId = await getOpenWorkOrderId(service);
  await page.goto(`/${await invite(service, { type: "WORK_ORDER_INVITE_LINK", workOrderId })}`);
  await expect(page.getByText(/has assigned you the following work order in Tidewater Group/)).toBeVisible();
  await page.getByRole("button", { name: "View Work Order" }).click();

  const sheet = page.getByRole("dialog");
  for (const touched of [
    page.getByRole("radio", { name: "Done" }),
    page.getByRole("tab", { name: "Comments" }),
    page.getByText("View assignees"),
    page.getByRole("button", { name: "Start Timer" }),
    page.getByRole("button", { name: "Edit" }),
  ]) {
    await touched.click();
    await expect(sheet).toContainText("sign up to the Tidewater Group team.");
    await sheet.getByRole("button", { name: "Close" }).click();
    await expect(sheet).toBeHidden();
  }
  await page.getByText("More Info").click();
  await sheet.getByRole("button", { name: "Sign Up", exact: true }).click();
  await expect(page.getByText("Join Tidewater Group and get your work done!")).toBeVisible();

  await page.getByRole("button", { name: "Support" }).click();
  await page.getByRole("button", { name: "Ignore Invite Link" }).click();
  await expect(page.getByRole("button", { name: "Try for Free" })).toBeVisible();
  await page.reload();
  await expect(page.getByRole("button", { name: "Try for Free" })).toBeVisible();
});

test("an invitation leads into its organization", async ({ page, service }) => {
  await page.goto(`/${await invite(service, { type: "ORGANIZATION_INVITE_LINK", role: "MEMBER" })}`);
  await expect(page.getByText("Amelia Hart has invited you to join Tidewater Group")).toBeVisible();
  // It waits on this device until somebody has signed in.
  await page.reload();
  await page.getByRole("button", { name: "Get Started!" }).click();
  await page.getByPlaceholder("What is your full name?").fill("Ingrid");
  await page.getByRole("button", { name: "Next" }).click();
  await page.getByText("Sign up using your email address instead").click();
  await page.getByPlaceholder("What’s your work email address?").fill("ingrid@lakeside.example");
  await page.getByRole("button", { name: "Sign Up", exact: true }).click();
  await page.getByRole("textbox", { name: /We just sent a code/ }).fill(service.code);
  // She has an account: she only changes into the other organization.
  await expect(page.getByText("Switching Organization…")).toBeVisible();
  await expect(page.getByRole("tab", { name: "Work Orders" })).toBeVisible();
});

test("a link that is no longer good says so", async ({ page }) => {
  await page.goto("/?type=WORK_ORDER_INVITE_LINK&token=x&organization_id=1&work_order_snapshot_uuid=gone");
  await expect(page.getByRole("alertdialog")).toContainText("This invite link is no longer valid.");
});
