import { getGplProcedureUid, removeGplProcedureUid, setGplProcedureUid } from "#/data/storage/appValues";
import { getGplImportProcedure } from "#/layouts/procedures";
import { setOnboardingRoot } from "#/layouts/roots";

/** The import that was shown last. If it has failed it stays stored, and is offered at the next start, not before. */
let offeredUid: string | undefined;

/** Keeps an import that is on screen for the next start, until the service has answered or the person has declined. */
export async function rememberGplImport(uid: string): Promise<void> {
  offeredUid = uid;
  await setGplProcedureUid(uid);
}

export async function forgetGplImport(): Promise<void> {
  await removeGplProcedureUid();
  offeredUid = undefined;
}

/** Goes on with the import of a library's procedure whose link was opened before anybody was signed in. */
export async function checkForGplProcedureUid(): Promise<void> {
  const gplProcedureUid = await getGplProcedureUid();
  if (gplProcedureUid && gplProcedureUid !== offeredUid)
    void setOnboardingRoot(getGplImportProcedure({ gplProcedureUid }));
}
