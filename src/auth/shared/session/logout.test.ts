import { afterAll, beforeAll, beforeEach, expect, test, vi } from "vitest";
import { completeSignIn } from "#/auth/shared/session/completeSignIn";
import { logout } from "#/auth/shared/session/logout";
import { getGraphQLClient } from "#/data/graphql/client";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { apiFetch } from "#/data/rest/apiFetch";
import { connectToService, signInAnew } from "#/data/serviceForTests";
import { IReportingPeriodUnit } from "#/data/schema.generated";
import type { AuthResponse } from "#/data/storage/AuthUser";
import { getGplProcedureUid } from "#/data/storage/appValues";
import { getBackend } from "#/data/storage/backend";
import { getAuthToken } from "#/data/storage/sessionValues";
import { updateMessageInput } from "#/data/store/messageInput";
import { store } from "#/data/store/store";
import { getCurrentRootHandlerName } from "#/layouts/roots";
import { routeInApp } from "#/layouts/routing/routeInApp";
import { unsentWork } from "#/offline/shared/unsentWork";
import { logger } from "#/outside/logger";
import type { AlertButton } from "#/platform/controls/showAlert";
import { keepBrowserFile, getBrowserFileAddress } from "#/platform/files/browserFiles";
import { getTree, subscribeToTree, treeShown } from "#/platform/navigation/navigation";
import { timeoutPromise } from "#/platform/runtime/timeoutPromise";
import { rememberGplImport } from "#/procedures/shared/checkForGplProcedureUid";
import { AuthUserProviderQueryDocument } from "#/session/AuthUserProviderQuery.generated";
import { downloadWorkOrderList } from "#/workorders/list/export/downloadWorkOrderList";
import type { Service } from "../../../../service/startService";

const showAlert = vi.hoisted(() => vi.fn<(title: string, text: string, buttons: AlertButton[]) => void>());
vi.mock("#/platform/controls/showAlert", () => ({ showAlert, dismissAlerts: () => {} }));

let service: Service;
let answer: AuthResponse;

const hasUnsentWork = (value: boolean) => vi.spyOn(unsentWork, "exists").mockResolvedValue(value);

async function answerQuestion(style: AlertButton["style"]): Promise<void> {
  await vi.waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1));
  const [, , buttons] = showAlert.mock.calls[0] ?? [];
  buttons?.find((button) => button.style === style)?.onPress?.();
}

beforeAll(async () => {
  service = await connectToService();
  // Nothing draws the roots here, so the test says that they are shown.
  subscribeToTree(() => queueMicrotask(treeShown));
});
afterAll(() => service.stop());
beforeEach(async () => {
  await logout("test", { isAutomatic: true });
  await signInAnew(service);
  const data = { credential: service.people.member, code: service.code };
  answer = await apiFetch<AuthResponse>("code/verify", { method: "POST", data });
  await completeSignIn(answer);
  hasUnsentWork(false);
  vi.clearAllMocks();
});

const drafts = { WORK_ORDER1: { content: "Half a" } };
const write = () =>
  store.dispatch(updateMessageInput({ parentId: "WORK_ORDER1", message: drafts.WORK_ORDER1 }));

async function getDraftsOf(id: number) {
  await completeSignIn({ ...answer, user: { ...answer.user, id } });
  return store.getState().messageInput;
}

test("asks once before unsent work is lost, and then leaves nothing of it", async () => {
  write();
  vi.mocked(unsentWork.exists).mockRestore();
  // A session that was refused once may go on.
  service.control.fail("AuthUserProviderQuery", { how: "status", status: 401 });
  const client = await getGraphQLClient();
  await expect(client.query({ query: AuthUserProviderQueryDocument })).rejects.toThrow("401");
  await client.query({ query: AuthUserProviderQueryDocument });
  const taps = [logout("test"), logout("test")];
  await answerQuestion("cancel");
  await Promise.all(taps);
  expect(await getAuthToken()).toBe(answer.token.key);
  expect(store.getState().messageInput).toEqual(drafts);

  showAlert.mockClear();
  const leaving = logout("test");
  await answerQuestion("destructive");
  await leaving;
  expect(await getAuthToken()).toBeNull();
  expect(JSON.stringify(localStorage)).not.toContain("Half a");
  expect(await getDraftsOf(answer.user.id)).toEqual({});
});

function signOutAfter(change: Promise<{ data?: object }>): Promise<void> {
  void runSingleMutation(change, { onError: null });
  return logout("test");
}

async function change() {
  await timeoutPromise(50);
  return { data: { done: { token: await getAuthToken() } } };
}

test("a change under way arrives before the sign-out, or the person is asked", async () => {
  const staying = signOutAfter(Promise.reject(new Error("Network request failed")));
  await answerQuestion("cancel");
  await staying;
  expect(showAlert.mock.lastCall?.[1]).toContain("will be lost");

  // "Done" waits for the last answer to a procedure.
  showAlert.mockClear();
  const first = change();
  const second = first.then(() => runSingleMutation(change()));
  const leaving = signOutAfter(first);
  await answerQuestion("destructive");
  await leaving;
  expect(await second).toMatchObject({ data: { token: answer.token.key } });
  expect(await getAuthToken()).toBeNull();
  expect(showAlert.mock.lastCall?.[1]).not.toContain("will be lost");
});

test("keeps unsent work without a question once the service has ended the session", async () => {
  write();
  vi.mocked(unsentWork.exists).mockRestore();
  const headers = { authorization: `Bearer ${answer.token.key}` };
  await apiFetch("/auth/logout", { method: "POST", headers });
  const client = await getGraphQLClient();
  // Only the last change shows it.
  await signOutAfter(client.query({ query: AuthUserProviderQueryDocument }));
  expect(showAlert).not.toHaveBeenCalled();
  expect(await getDraftsOf(answer.user.id)).toEqual(drafts);
});

test("the next sign-in waits until the sign-out is over", async () => {
  void logout("test", { isAutomatic: true });
  await completeSignIn(answer);
  expect(await getAuthToken()).toBe(answer.token.key);
});

test("after an automatic sign-out, drafts are there for their author and for nobody else", async () => {
  const { id } = answer.user;
  hasUnsentWork(true);
  write();
  expect(await getDraftsOf(id)).toEqual(drafts);
  await logout("test", { isAutomatic: true });
  expect(showAlert).not.toHaveBeenCalled();
  expect(await getDraftsOf(id + 1)).toEqual({});
  expect(await getDraftsOf(id)).toEqual(drafts);
});

test("takes the person out of error reports, and deletes picked files", async () => {
  const setUser = vi.spyOn(logger, "setUser");
  const file = keepBrowserFile(new Blob(["a"]));
  await logout("test", { isAutomatic: true });
  expect(setUser).toHaveBeenLastCalledWith(null);
  expect(getBrowserFileAddress(file)).toBeUndefined();
});

test("tells the next person nothing about what the last one still waited for", async () => {
  service.control.fail("DownloadReportingWorkOrderListQuery", { how: "hang" });
  const report = downloadWorkOrderList({
    organizationIds: [1],
    params: { period: { from: "2026-12-01", to: "2026-12-02", unit: IReportingPeriodUnit.Daily } },
  });
  await vi.waitFor(() =>
    expect(service.control.received.requests.at(-1)?.operations[0]?.name).toMatch(/^Download/),
  );
  await logout("test", { isAutomatic: true });
  service.control.release();
  await report;
  expect(showAlert).not.toHaveBeenCalled();
});

test("forgets the links that the person has followed", async () => {
  routeInApp({ type: "GPL_IMPORT_PROCEDURE", gpl_procedure_uid: "u-1" });
  await vi.waitFor(() => expect(getCurrentRootHandlerName()).toBe("ONBOARDING"));
  await rememberGplImport("u-1");
  await logout("test", { isAutomatic: true });
  expect(await getGplProcedureUid()).toBeNull();
});

test("opens the sign-in even if the device's storage fails", async () => {
  const { values } = getBackend();
  vi.spyOn(values, "getItem").mockRejectedValue(new Error("The disk is broken."));
  const { root } = getTree();
  await logout("test", { isAutomatic: true });
  expect(getTree().root).not.toBe(root);
});
