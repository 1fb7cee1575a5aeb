/*
 * Lays out offline files at the places used by earlier builds, person 17's in the shared folder
 * and person 18's in a kept one, and checks that both get their own work back. The migration runs
 * as 17, then the session changes to 18 and back. Pending records are read through the same
 * functions as in the app, whose paths depend on the person that the persistor has open.
 */
import { expect, test, vi } from "vitest";
import { persistor, store } from "#/data/store/store";
import { getPendingWorkOrder } from "#/offline/files/pendingFiles";
import { files, offlineFolder } from "#/offline/offlineFolderForTests";
import { migrateOfflineData } from "#/offline/files/migrateOfflineData";
import { personalWork } from "#/offline/shared/personalWork";

vi.mock("#/platform/files/offlineFolder", () => import("#/offline/offlineFolderForTests"));

/**
 * The folder has to come first, because the in-memory write throws without a parent.
 */
async function put(path: string, content: object): Promise<void> {
  const whole = `${offlineFolder.documentsPath}/${path}`;
  await offlineFolder.makeFolder(whole.slice(0, whole.lastIndexOf("/")));
  await offlineFolder.writeText(whole, JSON.stringify(content));
}

test("what build 1000 has stored stays with its people, signed in or not", async () => {
  await put("zl_offline/1/wo_pending/7/work_order.json", { status: "DONE" });
  const message = { localId: "a", content: "Mine", createdAt: "", status: "PRISTINE" };
  await put("zl_offline_kept/18/1700000000000/comments.json", [
    { organizationId: 1, parentId: "WORK_ORDER9", message },
  ]);
  await put("zl_offline_kept/18/1700000000000/stopwatches.json", [{ workOrderTimeForm: { workOrderId: 9 } }]);
  await put("zl_offline_kept/18/1700000000000/drafts.json", { partForm: { new: { name: "Belt" } } });
  // Kept work orders lie directly under their organization, so 1/9 has to end up as 1/wo_pending/9
  // in the folder of person 18.
  await put("zl_offline_kept/18/1700000000000/1/9/work_order.json", { status: "ON_HOLD" });

  // Without a signed-in user no migration is due, and without a person in the persistor the shared
  // folder stays where it is.
  localStorage.setItem("authUser", JSON.stringify({ user: { id: 17 } }));
  await persistor.open(17);
  await migrateOfflineData();
  expect(await getPendingWorkOrder(1, 7)).toEqual({ status: "DONE" });

  await personalWork.close({ isKept: true });
  await personalWork.open(18);
  expect(await getPendingWorkOrder(1, 7)).toBeNull();
  expect(await getPendingWorkOrder(1, 9)).toEqual({ status: "ON_HOLD" });
  expect(store.getState()).toMatchObject({
    pendingMessagesV2: { 1: { WORK_ORDER9: [message] } },
    stopwatch: { 9: {} },
    partForm: { new: { name: "Belt" } },
  });
  // The trailing slash leaves out the entry of the folder 18 itself, which may remain; only what
  // lay in it must be gone.
  expect([...files.keys()].filter((path) => path.includes("kept/18/"))).toEqual([]);

  await personalWork.close({ isKept: true });
  await personalWork.open(17);
  expect(store.getState().partForm).toEqual({});
  expect(await getPendingWorkOrder(1, 7)).toEqual({ status: "DONE" });
});
