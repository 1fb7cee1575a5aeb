import { takeCutOff } from "#/data/graphql/late/cutOff";
import { i18n } from "#/i18n/i18n";
import { showAlert } from "#/platform/controls/showAlert";

/** What the person was saving when the app ended may be lost, and only they know what it was. */
export function tellWhatWasCutOff(): void {
  const places = new Set(takeCutOff().map((place) => place ?? i18n.t("notSavedYet")));
  if (places.size > 0) showAlert([...places].join("; "), i18n.t("wasCutOff"));
}
