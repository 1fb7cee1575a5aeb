import { Overtaken } from "#/data/errors/errorKinds";
import { i18n } from "#/i18n/i18n";
import { quoteString2 } from "#/i18n/quotes";

/**
 * The answer to an edit of what somebody has finished or decided meanwhile. The service would only say that the person
 * isn't allowed to.
 */
export const refuseInStatus = (name: string, status: string) => ({
  error: new Overtaken(
    i18n.t("notSavedYet"),
    i18n.t("notEditableInStatus", { entityName: quoteString2(i18n, name), status }),
  ),
});
