import { useState } from "react";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import type { IOnboardingStep } from "#/data/schema.generated";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { AdConversation } from "#/outside/AdConversation";
import { Analytics } from "#/outside/Analytics";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useCreateWorkOrderMutation } from "#/workorders/shared/form/useCreateWorkOrderMutation";

/** Creates a work order from just a title. `input` holds the props of the title's field. */
export function useCreateFromTitle(fromOnboarding: IOnboardingStep, submitEvent: string) {
  const { t } = useTranslation();
  const { workOrder } = useEntityLabels();
  const { user, organization } = useAuthUserRole();
  const createWorkOrder = useCreateWorkOrderMutation();
  const [title, setTitle] = useState("");
  const [errorText, setErrorText] = useState("");

  /** Resolves to the new work order's id, or to undefined after a failure, which it shows. */
  async function create(): Promise<number | undefined> {
    if (!title.trim()) {
      setErrorText(t("errors.title", { entity: workOrder.toLocaleLowerCase() }));
      return undefined;
    }
    Analytics.trackEvent(submitEvent);
    const run = await runSingleMutation(
      "Onboarding::WorkOrderTitleContainer",
      "Submit",
      createWorkOrder({ variables: { input: { workOrder: { title }, organizationId: organization?.id } } }),
      { requires: "workOrder", onError: showErrorAlert },
    );
    if (!run.success) return undefined;
    Analytics.trackMutation("workorder.create", { fromOnboarding });
    void AdConversation.trackAdConversionWorkOrderCreation({ userId: user?.id ?? 0 });
    return run.data.workOrder?.id;
  }

  return {
    create,
    /** Removes the title that was sent from the field, but keeps what has been typed since. */
    clear: () => setTitle((typed) => (typed.startsWith(title) ? typed.slice(title.length) : typed)),
    input: {
      value: title,
      errorText,
      onChangeText(text: string) {
        setErrorText("");
        setTitle(text);
      },
    },
  };
}
