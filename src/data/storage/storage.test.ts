import { beforeEach, expect, test, vi } from "vitest";
import { IEntityPermissionValue } from "#/data/schema.generated";
import type { AuthResponse } from "#/data/storage/AuthUser";
import { getAuthUserFromAuthResponse } from "#/data/storage/getAuthUserFromAuthResponse";

const { secrets, report } = vi.hoisted(() => ({
  secrets: new Map<string, string>(),
  report: vi.fn<(error: unknown, context?: object) => void>(),
}));
vi.mock("#/outside/logger", () => ({ logger: { error: report } }));
vi.mock("#/platform/storage/protectedStore", () => ({
  protectedStore: {
    getItem: vi.fn<(key: string) => Promise<string | null>>(async (key) => secrets.get(key) ?? null),
    setItem: async (key: string, value: string) => void secrets.set(key, value),
    removeItem: async (key: string) => void secrets.delete(key),
  },
}));

/** The modules as a new start of the app loads them. */
async function start() {
  vi.resetModules();
  return {
    ...(await import("#/data/storage/sessionValues")),
    ...(await import("#/data/storage/appValues")),
    ...(await import("#/data/storage/backend")),
    ...(await import("#/platform/storage/protectedStore")),
  };
}

beforeEach(() => {
  localStorage.clear();
  secrets.clear();
  report.mockClear();
});

test("a read that a sign-out has overtaken doesn't bring the person back", async () => {
  localStorage.setItem("authUser", JSON.stringify({ user: { id: 7 } }));
  const app = await start();
  await app.getAuthUser();
  expect(app.peekAuthUser()?.user.id).toBe(7);

  await Promise.all([app.getAuthUser(), app.setAuthUser(null)]);
  expect(app.peekAuthUser()).toBeNull();
});

test("keeps tokens where nobody can read them, also those of an earlier version", async () => {
  localStorage.setItem("authToken", "old-session");
  localStorage.setItem("authTokenOrganization", "old-workstation");
  localStorage.setItem("authAuth", "old-uuid");
  const app = await start();

  expect(await app.getAuthTokenAndUserAndAuthTokenOrganization()).toEqual([
    "old-session",
    null,
    "old-workstation",
  ]);
  expect(await app.getOktaAuthTokenUuid()).toBe("old-uuid");
  await app.setAuthToken("new-session");
  expect(JSON.stringify({ ...localStorage })).not.toMatch(/session|workstation|uuid/);

  const next = await start();
  expect(await next.getAuthToken()).toBe("new-session");
  await next.setAuthToken("");
  expect(await next.getAuthToken()).toBeNull();
});

test("signing out right after an update leaves no old token behind", async () => {
  localStorage.setItem("authToken", "old-session");
  await (await start()).setAuthToken(null);
  expect(await (await start()).getAuthToken()).toBeNull();
});

test("shares one read of the token among those who ask meanwhile", async () => {
  secrets.set("authToken", "session");
  const { getAuthToken, protectedStore } = await start();
  vi.mocked(protectedStore.getItem).mockClear();
  await Promise.all(Array.from({ length: 10 }, () => getAuthToken()));
  expect(protectedStore.getItem).toHaveBeenCalledTimes(1);
  await getAuthToken();
  expect(protectedStore.getItem).toHaveBeenCalledTimes(2);
});

test("whoever asks after a sign-in gets the new token, also while an older read is under way", async () => {
  secrets.set("authToken", "old-session");
  const { getAuthToken, protectedStore, setAuthToken } = await start();
  vi.mocked(protectedStore.getItem).mockImplementationOnce(
    () => new Promise((resolve) => setTimeout(resolve, 10, "old-session")),
  );
  const older = getAuthToken();
  await setAuthToken("new-session");
  expect(await getAuthToken()).toBe("new-session");
  expect(await older).toBe("old-session");
});

test("reports a token that the device has lost", async () => {
  const { getAuthToken, setAuthToken } = await start();
  await setAuthToken("session");
  secrets.clear();
  expect(await getAuthToken()).toBeNull();
  await vi.waitFor(() => expect(report).toHaveBeenCalledExactlyOnceWith("Android Rehydration Bug"));
});

test("reads what is missing or damaged as nothing, and never reports the text", async () => {
  const app = await start();
  expect(await app.getVersionInformation()).toEqual({});
  expect(await app.getLastOfflineMigration()).toBe(181);
  localStorage.setItem("globalEntityCounts", JSON.stringify({ workOrdersCreated: 3 }));
  expect(await app.getGlobalEntityCounts()).toEqual({ organizationsCreated: 0, workOrdersCreated: 3 });

  await app.setAuthUser(null);
  expect(localStorage.getItem("authUser")).toBe("null");
  expect(await app.getAuthUser()).toBeNull();

  localStorage.setItem("authUser", "secret, not JSON");
  expect(await app.getAuthUser()).toBeNull();
  expect(report).toHaveBeenCalledExactlyOnceWith(expect.anything(), { from: "Storage::parseStorageObject" });
  expect(String(report.mock.calls[0]?.[0])).not.toContain("secret");
});

test("forgets everything with the process once storage is ephemeral", async () => {
  const app = await start();
  await app.setAuthToken("session");
  await app.setSelectedLanguage("fr-CA");
  app.switchToEphemeralStorage();
  expect([await app.getAuthToken(), await app.getSelectedLanguage()]).toEqual([null, null]);

  await app.setAuthToken("trial");
  expect(await app.getAuthToken()).toBe("trial");
  const next = await start();
  expect([await next.getAuthToken(), await next.getSelectedLanguage()]).toEqual(["session", "fr-CA"]);
});

test("makes the stored user of a sign-in's answer, without the token", () => {
  const answer: AuthResponse = {
    step: "AUTH",
    token: { key: "secret" },
    user: {
      id: 7,
      firstName: "Ann",
      img: null,
      permissions: { messaging: IEntityPermissionValue.Deny },
    },
    organization: null,
  };
  const authUser = getAuthUserFromAuthResponse(answer);
  expect(authUser.user).toMatchObject({
    id: 7,
    firstName: "Ann",
    img: "",
    authType: "NORMAL",
    customizations: { firstDayOfWeek: "MONDAY" },
    permissions: { messaging: { value: "DENY" } },
  });
  expect(JSON.stringify(authUser)).not.toContain("secret");
});
