import { CombinedGraphQLErrors, type ErrorLike } from "@apollo/client";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { useTexts } from "#/i18n/entityLabels";
import { showAlert } from "#/platform/controls/showAlert";

interface Answer {
  data?: { workOrder?: { form?: { id: number; title: string; lastFilledAt?: string | null } | null } | null };
  error?: ErrorLike;
}

/**
 * Gives the question before a procedure takes the place of one that a colleague has attached meanwhile. One with answers
 * stays, and so does one that the service has failed to read.
 */
export function useMayReplaceProcedure() {
  const { t, labels } = useTexts();

  return async function mayReplace(read: () => Promise<Answer>, agreedId?: number): Promise<boolean> {
    const { data, error } = await read();
    const isUnread =
      CombinedGraphQLErrors.is(error) && error.errors.some(({ path }) => path?.includes("form"));
    if (error && (!data || isUnread)) {
      showErrorAlert(logErrorAndGetMessage(error, "workOrderForm::attach"));
      return false;
    }
    const attached = data?.workOrder?.form;
    if (!attached) return true;
    const words = { procedure: labels.procedure.toLowerCase() };
    if (attached.lastFilledAt) {
      showErrorAlert(t("work-orders-form::procedureCannotBeRemoved", words));
      return false;
    }
    if (attached.id === agreedId) return true;
    return new Promise((resolve) =>
      showAlert(attached.title, t("work-orders-form::confirmDetachProcedure", words), [
        { text: t("actions.cancel"), style: "cancel", onPress: () => resolve(false) },
        {
          text: t("actions.remove"),
          style: "destructive",
          // Somebody may have answered in it, or attached another one, while the question stood there.
          onPress: () => resolve(mayReplace(read, attached.id)),
        },
      ]),
    );
  };
}
