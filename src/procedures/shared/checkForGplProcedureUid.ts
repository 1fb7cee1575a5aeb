import { getGplProcedureUid, removeGplProcedureUid } from "#/data/storage/appValues";
import { getGplImportProcedure } from "#/layouts/procedures";
import { navigation } from "#/platform/navigation/navigation";

/** Goes on with the import of a library's procedure whose link was opened before anybody was signed in. */
export async function checkForGplProcedureUid(): Promise<void> {
  const gplProcedureUid = await getGplProcedureUid();
  if (!gplProcedureUid) return;
  // An import that can't be finished must not come back at each start.
  await removeGplProcedureUid();
  void navigation.setRoot(getGplImportProcedure({ gplProcedureUid }));
}
