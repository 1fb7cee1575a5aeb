/*
 * Runs the form for a new work order, from its draft to the screen that follows saving. Edits pass
 * through `change`, which also takes the meters out of a saved procedure when the asset is
 * swapped. Submitting turns the draft into an input, sends it and moves on to the details. If the
 * caller supplies `loadDraft`, the prepared draft is loaded again just before sending, and is
 * either merged with the person's edits or, on a clash, stored as the new base with an error.
 */
import { useRef } from "react";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import type { FormUpdate } from "#/data/store/createFormSlice";
import type { WorkOrderFormDraft } from "#/data/store/workOrderForm";
import { getOnboardingWorkOrderCreatedModal } from "#/layouts/onboarding";
import type { PropsOf } from "#/layouts/screens";
import { getWorkOrderDetails, getWorkOrderFieldsFormCreate } from "#/layouts/workOrders";
import { AdConversation } from "#/outside/AdConversation";
import { Analytics } from "#/outside/Analytics";
import { navigation } from "#/platform/navigation/navigation";
import { useAppearance } from "#/platform/navigation/useAppearance";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { findOvertaken } from "#/ui/entities/findOvertaken";
import { mergeChanges } from "#/ui/entities/mergeChanges";
import { describeCreateInput, getCreateInput } from "#/workorders/shared/form/create/getCreateInput";
import { useCreateWorkOrder } from "#/workorders/shared/form/useCreateWorkOrder";
import { useNewDraft } from "#/workorders/shared/form/create/useNewDraft";
import { WorkOrderFormContainer } from "#/workorders/shared/form/WorkOrderFormContainer";
import {
  checkIfTemplateContainsFormItemsWithoutSelectedMeter,
  withoutMeters,
} from "#/workorders/shared/form/procedureOfDraft";
import { showOnWorkOrdersTab } from "#/workorders/shared/form/showOnWorkOrdersTab";

type Props = PropsOf<"screens.workorder.create">;

/** Gives the details time to appear first. */
const SUCCESS_MODAL_DELAY_MS = 500;

export function WorkOrderCreateContainer({ componentId, onDone, loadDraft, ...options }: Props) {
  const { user, organization } = useAuthUserRole();
  // `goOnWithSteps` is hoisted but reads `form`, which is assigned by this very line, so it may
  // run only after the hook has returned.
  const { id: formId, formKey, form, onChangeForm, saveDraft } = useNewDraft(options, goOnWithSteps);
  // Begins as false with each mount, while `isComposing` is kept in the draft; the difference
  // tells a visit to the builder in this session from an earlier one.
  const hasComposed = useRef(false);
  const createWorkOrder = useCreateWorkOrder({ form, onChangeForm });

  async function create() {
    // Replaced in `send` by the merged input, so that the analytics below describe what was really
    // sent.
    let input = getCreateInput(form, organization?.id);
    /** Whoever asked may have corrected the request meanwhile: what the person has left as it was prepared follows it. */
    async function send() {
      const latest = await loadDraft?.();
      if (!latest) return createWorkOrder(input);
      // `base` is what the form was prepared with and must not be compared as if it were a field
      // of the draft.
      const { base = {}, ...mine } = form;
      const overtaken = findOvertaken(formKey, base, [mine], latest);
      if (overtaken) {
        // Nothing is created this time. With the newer base stored, the next press is compared
        // with what the person has now been told about.
        onChangeForm({ base: overtaken.base });
        return { error: overtaken.error };
      }
      // If the title was prepared as "Leak", left alone and since corrected to "Leak in hall", the
      // corrected one is sent.
      input = getCreateInput(mergeChanges(base, mine, latest), organization?.id);
      return createWorkOrder(input);
    }
    const saved = await saveDraft(runSingleMutation(send(), { requires: "workOrder" }));
    if (!saved) return;
    Analytics.trackMutation("workorder.create", describeCreateInput(input));
    void AdConversation.trackAdConversionWorkOrderCreation({ userId: user?.id ?? 0 });
    // The result matters only further down: a callback gets the work order even if the form was no
    // longer open, but no screen or modal is opened then.
    const wasOpen = await navigation.close(componentId);

    const { workOrder, successInstanceModalActions: actions } = saved;
    if (!workOrder) return;
    // A callback takes over all that follows, the modal included. Any other `onDone` is where the
    // details are pushed, and without one they open on the work orders tab.
    if (typeof onDone === "function") return onDone(workOrder);
    if (!wasOpen) return;
    if (onDone) void navigation.push(onDone, getWorkOrderDetails(workOrder.id));
    else showOnWorkOrdersTab(getWorkOrderDetails(workOrder.id));
    if (!actions?.length) return;
    const modal = getOnboardingWorkOrderCreatedModal({ actions, workOrderId: workOrder.id });
    setTimeout(() => void navigation.showModal(modal), SUCCESS_MODAL_DELAY_MS);
  }

  /** If the app ended while they were composed, the work order would be created without them. */
  function goOnWithSteps() {
    if (form.isComposing) goToFormBuilder();
  }

  function goToFormBuilder() {
    // Set before the builder opens, so that the next appearance of this screen may clear
    // `isComposing`.
    hasComposed.current = true;
    onChangeForm({ isComposing: true });
    void navigation.push(componentId, getWorkOrderFieldsFormCreate({ formId }));
  }

  useAppearance(componentId, {
    // At first it still asks about the draft, and the app may end again.
    onAppear: () => hasComposed.current && onChangeForm({ isComposing: undefined }),
  });

  const change = (update: FormUpdate<WorkOrderFormDraft>) =>
    onChangeForm((old) => {
      // Worked out from the old draft inside the update, since the draft of the last render may be
      // behind.
      const changes = typeof update === "function" ? update(old) : update;
      const { asset, inputForm } = old;
      // An `undefined` asset means that the update doesn't touch it, while `null` removes it and
      // counts as another. With asset 4 in the draft, `{ title }` and asset 4 again change nothing
      // else, but asset 5 or `null` takes out the meters.
      const isOtherAsset = asset && changes?.asset !== undefined && changes.asset?.id !== asset.id;
      // Copied with its procedure, whose readings would go to the meters of the former asset.
      return isOtherAsset && inputForm?.id ? { ...changes, inputForm: withoutMeters(inputForm) } : changes;
    });

  return (
    <WorkOrderFormContainer
      componentId={componentId}
      mode="create"
      form={form}
      canSelectRequester={!form.workRequestId}
      canEditProcedure
      onChange={change}
      onSubmit={create}
      onTemplateFormPick={(inputForm) => {
        // Stored first, because the builder is given just the draft's id and has to find the
        // procedure there.
        onChangeForm({ inputForm });
        if (checkIfTemplateContainsFormItemsWithoutSelectedMeter(inputForm)) goToFormBuilder();
      }}
      onGoToFormBuilder={goToFormBuilder}
      onDetachProcedure={() => onChangeForm({ inputForm: null, saveFormAsTemplate: undefined })}
    />
  );
}
