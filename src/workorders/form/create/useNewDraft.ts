import { startOfToday } from "date-fns";
import { useEffect } from "react";
import { toPickedUser } from "#/data/pickedEntities";
import { NEW_FORM_ID } from "#/data/store/createFormSlice";
import { useWorkOrderForm } from "#/data/store/workOrderForm";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import type { ScreenProps } from "#/layouts/screens";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useRequiredFields } from "#/session/requiredFields";
import { askAboutDraft } from "#/ui/feedback/askAboutDraft";
import { useDidMount } from "#/ui/hooks/useDidMount";
import { useMemoizedCallback } from "#/ui/hooks/useMemoizedCallback";
import { getDefaultChanges } from "#/workorders/form/create/getDefaultChanges";
import { REPLACED_FORM_ID } from "#/workorders/shared/form/useOpenPreparedWorkOrder";

type Options = Pick<ScreenProps["screens.workorder.create"], "defaultData" | "skipDraftPopup">;

/** The draft of the new work order. If there is an unfinished one, asks whether to go on with it. */
export function useNewDraft({ defaultData, skipDraftPopup }: Options) {
  const { t } = useTranslation();
  const labels = useEntityLabels();
  const { user, isMember } = useAuthUserRole();
  const me = user
    ? toPickedUser({ id: user.id, firstName: user.firstName, lastName: user.lastName, img: user.img })
    : undefined;
  const { form: stored = {}, onChangeForm } = useWorkOrderForm(NEW_FORM_ID);
  const replaced = useWorkOrderForm(REPLACED_FORM_ID);
  const needsDueDate = useRequiredFields().workOrder.includes("dueDate");

  const proposeDueDate = useMemoizedCallback(() => {
    const dueDate = { date: startOfToday().toISOString(), isFullDay: true };
    if (needsDueDate) onChangeForm((old) => (old.dueDate ? {} : { dueDate }));
  });
  // The form may open before the organization's required fields are known.
  useEffect(() => {
    if (needsDueDate) proposeDueDate();
  }, [needsDueDate, proposeDueDate]);

  function applyDefaults() {
    if (defaultData && Object.values(defaultData).some(Boolean))
      onChangeForm((old) => getDefaultChanges(old, defaultData, me));
  }

  function startOver() {
    onChangeForm(null);
    applyDefaults();
    proposeDueDate();
  }

  useDidMount(() => {
    const isUntouched = Object.keys(stored).length === 0;
    const unfinished = isUntouched ? replaced.form : stored;
    if (skipDraftPopup || !unfinished) return applyDefaults();
    if (isUntouched) {
      onChangeForm(unfinished);
      replaced.onChangeForm(null);
    }
    const question = t("work-orders-form::draft", { workOrder: labels.workOrder.toLocaleLowerCase() });
    askAboutDraft("WorkOrderCreate", question, startOver);
  });

  // Members are assigned to their own work orders. That is only shown, not stored: an untouched form leaves no draft.
  const form = isMember && me && !stored.assignees ? { ...stored, assignees: [me] } : stored;
  return { form, onChangeForm };
}
