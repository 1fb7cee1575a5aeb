import { useRef, useState } from "react";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import type { IOnboardingStep } from "#/data/schema.generated";
import { useTexts } from "#/i18n/entityLabels";
import { AdConversation } from "#/outside/AdConversation";
import { Analytics } from "#/outside/Analytics";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useCreateWorkOrder } from "#/workorders/shared/form/useCreateWorkOrder";
import { useEditWorkOrderMutation } from "#/workorders/shared/form/useEditWorkOrderMutation";

interface Draft {
  attempt?: unknown;
  /** The work order that was made from the field. */
  workOrderId?: number;
}

/** Creates a work order from just a title. `input` holds the props of the title's field. */
export function useCreateFromTitle(fromOnboarding: IOnboardingStep, submitEvent: string) {
  const { t, labels } = useTexts();
  const { user, organization } = useAuthUserRole();
  const [draft, setDraft] = useState<Draft>({});
  const createWorkOrder = useCreateWorkOrder({ form: draft, onChangeForm: setDraft });
  const editWorkOrder = useEditWorkOrderMutation();
  const [title, setTitle] = useState("");
  const [errorText, setErrorText] = useState("");
  /** Empty once the person has replaced it: the next title may begin with the same words. */
  const sentTitle = useRef("");

  /**
   * Resolves to the new work order's id, or to undefined after a failure, which it shows. Until the field is cleared,
   * another title is that work order's new one.
   */
  async function create(): Promise<number | undefined> {
    if (!title.trim()) {
      setErrorText(t("errors.title", { entity: labels.workOrder.toLowerCase() }));
      return undefined;
    }
    sentTitle.current = title;
    Analytics.trackEvent(submitEvent);
    const workOrder = { title };
    const { workOrderId } = draft;
    if (workOrderId) {
      const pending = editWorkOrder({ variables: { input: { workOrderId, workOrder } } });
      const edit = await runSingleMutation(pending);
      return edit.success ? workOrderId : undefined;
    }
    const pending = createWorkOrder({ workOrder, organizationId: organization?.id });
    const run = await runSingleMutation(pending, {
      requires: "workOrder",
    });
    if (!run.success) return undefined;
    setDraft({ workOrderId: run.data.workOrder?.id });
    Analytics.trackMutation("workorder.create", { fromOnboarding });
    void AdConversation.trackAdConversionWorkOrderCreation({ userId: user?.id ?? 0 });
    return run.data.workOrder?.id;
  }

  return {
    create,
    /** Removes the title that was sent from the field, but keeps what has been typed since. */
    clear() {
      setDraft({});
      const { length } = sentTitle.current;
      setTitle((typed) => typed.slice(length));
    },
    input: {
      value: title,
      errorText,
      onChangeText(text: string) {
        setErrorText("");
        if (!text.startsWith(sentTitle.current)) sentTitle.current = "";
        setTitle(text);
      },
    },
  };
}
