/*
 * Playwright tests of the first screen a start leads to, given what is already in the browser's
 * store. The session tests take a real session from the service, turn it into stored text with
 * `makeAuthUser` and open the app with it, so that a test can bend one detail, such as a missing
 * role, and leave the rest as the service knows it. The remaining tests watch the network during a
 * start: what is asked first, what is shown while an answer is pending, and which scripts are
 * fetched again.
 */
import type { AuthResponse } from "../src/data/storage/AuthUser";
import { expect, getSession, openWith, signIn, test } from "./fixture";
import { buttonWith, getTop, heading, tab, text } from "./support/find";
import { openAsNewcomer } from "./support/onboardingSteps";
import { openTab } from "./support/screen";
import { ask, startWorkstation } from "./support/service";

/** What the app stores about the person who is signed in. */
function makeAuthUser(
  { user, organization }: AuthResponse,
  changes: { messaging?: string; role?: null } = {},
) {
  const permissions = { messaging: { value: changes.messaging ?? "ALLOW" } };
  // `in` tells a role that was passed as null from one that was left out: `{ role: null }` clears
  // the role, while `{}` keeps the organization's own. The user's role below is taken from the
  // result, so the two agree. Without an organization it is undefined, and `JSON.stringify` drops
  // it.
  const current = organization && "role" in changes ? { ...organization, role: changes.role } : organization;
  return JSON.stringify({ organization: current, user: { ...user, role: current?.role, permissions } });
}

/** A name may follow the number of what is new. */
const MEMBER_TABS = [/Overview$/, /Work Orders$/, /Assets$/, /Messages$/, /More$/];

test.describe("the stored session decides what opens first", () => {
  test("nothing: the sign-in", async ({ page }) => {
    await page.goto("/");
    await expect(buttonWith(page, "Log In")).toBeVisible();
  });

  test("a shared device: the list of its people", async ({ page, service }) => {
    await openWith(page, { authTokenOrganization: await startWorkstation(service) });
    await expect(heading(page, "Tidewater Group")).toBeVisible();
  });

  test("a shared device with a personal session: the same, once that is over", async ({ page, service }) => {
    const session = await getSession(service, service.people.member);
    await openWith(page, {
      authTokenOrganization: await startWorkstation(service),
      authToken: session.token.key,
    });
    await expect(heading(page, "Tidewater Group")).toBeVisible();
    const { requests } = await service.getReceived();
    // This is read once, without polling, so it relies on the logout having been sent before the
    // list of people appears.
    expect(requests.map(({ path }) => path)).toContain("/api/auth/logout");
  });

  test("a token alone: the person's tabs, once they are known", async ({ page, service }) => {
    await signIn(page, service, service.people.member);
    // An array makes `toHaveText` check the number of tabs and their order too, so an extra tab
    // fails as well as a missing one.
    await expect(page.getByRole("tab")).toHaveText(MEMBER_TABS);
  });

  test("nobody's organization: the choice of one", async ({ page, service }) => {
    await openAsNewcomer(page, service);
    await expect(text(page, "Create New Organization")).toBeVisible();
    await page.reload();
    await expect(text(page, "Create New Organization")).toBeVisible();
  });

  test("an organization without a role: whatever the service knows by now", async ({ page, service }) => {
    const session = await getSession(service, service.people.member);
    // The role is missing from the stored copy alone; the service still has it. The member's tabs
    // can therefore appear only if the app asks again instead of trusting its store.
    await openWith(page, { authToken: session.token.key, authUser: makeAuthUser(session, { role: null }) });
    await expect(page.getByRole("tab")).toHaveText(MEMBER_TABS);
  });

  test("a whole session: the tab used last, also while an invitation waits", async ({ page, service }) => {
    const session = await getSession(service, service.people.member);
    const inviteLinkData = JSON.stringify({ type: "ORGANIZATION_INVITE_LINK", token: "unanswered" });
    await openWith(page, { authToken: session.token.key, authUser: makeAuthUser(session), inviteLinkData });
    await openTab(page, "Messages");
    // Messages is expected after the reload although More was opened later: More doesn't count as
    // the tab to come back to.
    await openTab(page, "More");
    await page.reload();
    await expect(tab(page, "Messages")).toHaveAttribute("aria-selected", "true");
  });

  test("a session that has ended since: word of it, and the way to a new one", async ({ page, service }) => {
    const session = await getSession(service, service.people.member);
    // The stored person is complete and only the token is wrong, so the app learns from the
    // service's answer, not from its store, that the session is over.
    await openWith(page, { authToken: "ended", authUser: makeAuthUser(session) });
    await expect(text(page, "Your session has expired, please sign in again.")).toBeVisible();
    await buttonWith(page, "Sign Out").click();
    await expect(buttonWith(page, "Log In")).toBeVisible();
  });

  test("a requester who may write no messages: their requests alone", async ({ page, service }) => {
    const session = await getSession(service, service.people.requester);
    const authUser = makeAuthUser(session, { messaging: "DENY" });
    await openWith(page, { authToken: session.token.key, authUser });
    await expect(page.getByRole("tab")).toHaveText(["My Requests", "More"]);
  });
});

test("somebody removed from their only organization sees no failure before the choice of another", async ({
  page,
  service,
}) => {
  // The session has to be taken before the removal. The stored copy then still names the
  // organization, which is the outdated state this start is about.
  const session = await getSession(service, service.people.member);
  const remove =
    "mutation ($userId: Int!) { removeUserFromOrganization(input: { userId: $userId }) { success } }";
  await ask(service, remove, { userId: session.user.id });
  await service.control("fail", { name: "AuthUserProviderQuery", how: "hang" });
  // Listening starts before the page opens, or the request could pass unnoticed. `postData()` is
  // null for requests without a body, hence the `?.`. Once the request is known to hang, the
  // progress bar can be checked without a race, and `release` lets the answer through.
  const isAsking = page.waitForRequest((sent) => !!sent.postData()?.includes("AuthUserProviderQuery"));
  await openWith(page, {
    authToken: session.token.key,
    authUser: makeAuthUser(session),
    previousTabId: JSON.stringify("TAB_WORK_ORDERS"),
  });
  await isAsking;
  await expect(getTop(page).getByRole("progressbar")).toBeVisible();
  await service.control("release");
  await expect(text(page, "Create New Organization")).toBeVisible();
});

test("a signed-in start asks for the work orders first, and for what the device knows after them", async ({
  page,
  service,
}) => {
  const session = await getSession(service, service.people.member);
  // One entry for each GraphQL request, holding the names of the operations it carries. A request
  // may have a single operation or a batch as its body; wrapping it in an array and flattening
  // gives a list in both cases.
  const rounds: string[][] = [];
  page.on("request", (request) => {
    if (!request.url().endsWith("/graphql")) return;
    const operations: { operationName: string }[] = [request.postDataJSON()].flat();
    rounds.push(operations.map(({ operationName }) => operationName));
  });
  await openWith(page, {
    authToken: session.token.key,
    authUser: makeAuthUser(session),
    previousTabId: JSON.stringify("TAB_WORK_ORDERS"),
  });
  const known = ["AuthUserProviderQuery", "OrganizationFlagsProviderQuery", "UserUnreadsQuery"];
  // The first request is left out, so these three must come in later ones, in whatever order and
  // among others. Polling gives them time to arrive; by then `rounds[0]` is settled, and the two
  // checks below need no waiting.
  await expect.poll(() => rounds.slice(1).flat()).toEqual(expect.arrayContaining(known));
  expect(rounds[0]).toContain("WorkOrderListQuery");
  expect(rounds[0]?.length).toBeLessThan(5);
});

test("a later start fetches no code again", async ({ page }) => {
  async function start(): Promise<string[]> {
    await page.goto("/");
    await buttonWith(page, "Log In").click();
    await expect(page.getByRole("textbox")).toBeVisible();
    return page.evaluate(() =>
      performance
        .getEntriesByType("resource")
        .filter((entry) => entry instanceof PerformanceResourceTiming && entry.transferSize > 0)
        .map(({ name }) => new URL(name).pathname)
        .filter((path) => path.endsWith(".js")),
    );
  }
  // More code is fetched in the background: only what had arrived the first time counts.
  const first = await start();
  // With an empty first list the comparison below would succeed without having compared a thing.
  expect(first).not.toEqual([]);
  expect((await start()).filter((path) => first.includes(path))).toEqual([]);
});
