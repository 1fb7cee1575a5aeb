import { expect, test } from "vitest";
import { getGplProcedureUid } from "#/data/storage/appValues";
import { switchToEphemeralStorage } from "#/data/storage/backend";
import { setAuthToken } from "#/data/storage/sessionValues";
import { setLoaderRoot } from "#/layouts/roots";
import { routeGplProcedureImport } from "#/layouts/routing/routeInApp";
import { getTree } from "#/platform/navigation/navigation";
import { isTabs } from "#/platform/navigation/tree";
import { checkForGplProcedureUid, rememberGplImport } from "#/procedures/shared/checkForGplProcedureUid";

switchToEphemeralStorage();

/** Its promise waits for a screen, and there is none here. */
async function followLink() {
  void routeGplProcedureImport({ type: "GPL_IMPORT_PROCEDURE", gpl_procedure_uid: "u-1" });
  await new Promise((resolve) => setTimeout(resolve));
}

/** What the first tab opens when it is shown. */
async function showTabs() {
  void setLoaderRoot();
  await checkForGplProcedureUid();
  const { root } = getTree();
  return root && !isTabs(root) ? root.screens.at(-1)?.passProps : undefined;
}

test("an import waits for the sign-in, and doesn't take over again once it was on screen", async () => {
  await followLink();
  await setAuthToken("session");
  expect(await showTabs()).toEqual({ gplProcedureUid: "u-1" });

  await rememberGplImport("u-1");
  expect(await showTabs()).toBeUndefined();
  expect(await getGplProcedureUid()).toBe("u-1");
});
