import { Overtaken } from "#/data/errors/errorKinds";
import { archiveSuccess2 } from "#/i18n/archiving";
import { i18n } from "#/i18n/i18n";

/**
 * The answer to an edit of what somebody has deleted meanwhile. The service would take it, or only say that the person
 * isn't allowed to.
 */
export const refuseDeleted = (name: string) => ({
  error: new Overtaken(i18n.t("notSavedYet"), archiveSuccess2(i18n, name, true)),
});
