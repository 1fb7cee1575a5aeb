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

/** A work order of nothing but a title. `input` goes to the field. */
export function useCreateFromTitle(fromOnboarding: IOnboardingStep, submitEvent: string) {
  const { t } = useTranslation();
  const { workOrder } = useEntityLabels();
  const { user, organization } = useAuthUserRole();
  const createWorkOrder = useCreateWorkOrderMutation();
  const [title, setTitle] = useState("");
  const [errorText, setErrorText] = useState("");

  /** The new work order's id; nothing after a failure, which it tells. */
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
    /** Takes the title that was sent out of the field. What has been typed since stays. */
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
