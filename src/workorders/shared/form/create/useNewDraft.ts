import { equal } from "@wry/equality";
import { startOfDay } from "date-fns";
import { toPickedUser } from "#/data/pickedEntities";
import { NEW_FORM_ID } from "#/data/store/createFormSlice";
import { workOrderForm } from "#/data/store/workOrderForm";
import { useTexts } from "#/i18n/entityLabels";
import type { ScreenProps } from "#/layouts/screens";
import { useAtThisMoment } from "#/platform/device/useAtThisMoment";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useRequiredFields } from "#/session/requiredFields";
import { useDraft } from "#/ui/entities/useDraft";
import { askAboutDraft } from "#/ui/feedback/askAboutDraft";
import { getNewWorkOrder } from "#/workorders/shared/form/create/getNewWorkOrder";

type Options = Pick<ScreenProps["screens.workorder.create"], "defaultData" | "draft" | "formId">;

/** The draft of the new work order. `onContinue` is called if the person goes on with an earlier one. */
export function useNewDraft(
  { defaultData = {}, draft: prepared, formId = NEW_FORM_ID }: Options,
  onContinue: () => void,
) {
  const { t, labels } = useTexts();
  const { user, isMember } = useAuthUserRole();
  const me = user
    ? toPickedUser({ id: user.id, firstName: user.firstName, lastName: user.lastName, img: user.img })
    : undefined;
  const today = useAtThisMoment((now) => startOfDay(now).toISOString());
  const needsDueDate = useRequiredFields().workOrder.includes("dueDate");
  const draft = useDraft(workOrderForm, formId, {
    start: prepared ? { ...prepared, base: prepared } : getNewWorkOrder(defaultData, me),
    outlivesForm: true,
    onUnfinished: (startOver) =>
      askAboutDraft(startOver, {
        question: t("work-orders-form::draft", { workOrder: labels.workOrder.toLowerCase() }),
        tag: "WorkOrderCreate",
        onContinue() {
          // The proposed day may be past by now.
          const { dueDate, base } = draft.form;
          if (prepared && equal(dueDate, base?.dueDate))
            draft.onChangeForm({ dueDate: prepared.dueDate, base: { ...base, dueDate: prepared.dueDate } });
          onContinue();
        },
      }),
  });

  // Members are assigned to their own work orders, and a date that must be given begins with today. That is only shown,
  // not stored: an untouched form leaves no draft, and another day has another date.
  const form = { ...draft.form };
  if (isMember && me) form.assignees ??= [me];
  if (needsDueDate && form.dueDate === undefined) form.dueDate = { date: today, isFullDay: true };
  return { ...draft, form };
}
