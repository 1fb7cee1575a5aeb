import { i18n } from "#/i18n/i18n";
import { showAlert } from "#/platform/controls/showAlert";

/**
 * The answer to what was sent was lost, and the person has changed the form since, or somebody has finished the work. Only
 * they know whether they mean the same thing or another one. Resolves to whether it is the same.
 */
export const askWhetherToReplace = (name: string): Promise<boolean> =>
  new Promise((resolve) =>
    showAlert(name, i18n.t("arrivedAfterAll"), [
      { text: i18n.t("actions.addAnother"), style: "cancel", onPress: () => resolve(false) },
      { text: i18n.t("actions.replace"), onPress: () => resolve(true) },
    ]),
  );
