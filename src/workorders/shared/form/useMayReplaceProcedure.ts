import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { useTexts } from "#/i18n/entityLabels";
import { showAlert } from "#/platform/controls/showAlert";

interface Attached {
  lastFilledAt?: string | null;
}

/**
 * Gives the question before a procedure takes the place of one that a colleague has attached meanwhile. One with answers
 * stays.
 */
export function useMayReplaceProcedure() {
  const { t, labels } = useTexts();

  return async (attached: Attached | null | undefined): Promise<boolean> => {
    if (!attached) return true;
    const words = { procedure: labels.procedure.toLocaleLowerCase() };
    if (attached.lastFilledAt) {
      showErrorAlert(t("work-orders-form::procedureCannotBeRemoved", words));
      return false;
    }
    return new Promise((resolve) =>
      showAlert(t("titles.confirm"), t("work-orders-form::confirmDetachProcedure", words), [
        { text: t("actions.cancel"), style: "cancel", onPress: () => resolve(false) },
        { text: t("actions.remove"), style: "destructive", onPress: () => resolve(true) },
      ]),
    );
  };
}
