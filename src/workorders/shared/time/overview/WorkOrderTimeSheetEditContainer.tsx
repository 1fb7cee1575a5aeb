import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { workOrderTimeForm } from "#/data/store/workOrderTimeForm";
import { convertCurrencyToDbFormat, showCents } from "#/i18n/money";
import { Analytics } from "#/outside/Analytics";
import { useDraft } from "#/ui/entities/useDraft";
import type { IWorkOrderTimeListItemFragment } from "#/workorders/shared/time/WorkOrderTimeListItem.generated";
import { type TimeSheetResult, WorkOrderTimeSheet } from "#/workorders/shared/time/WorkOrderTimeSheet";
import { EditWorkOrderTimeDocument } from "#/workorders/shared/time/EditWorkOrderTime.generated";

interface Props {
  time: IWorkOrderTimeListItemFragment;
  onEdited: () => unknown;
  onClose: () => void;
}

export function WorkOrderTimeSheetEditContainer({ time, onEdited, onClose }: Props) {
  const { id: workOrderTimeId, description, hourlyRate } = time;
  const { form, onChangeForm, saveDraft } = useDraft(workOrderTimeForm, `edit-${workOrderTimeId}`);
  const [edit] = useZLMutation(EditWorkOrderTimeDocument);

  async function submit({ duration, type, userId, hourlyRate: rate, ...rest }: TimeSheetResult) {
    // What stays as it was isn't sent: a colleague may have corrected it meanwhile.
    const workOrderTime = {
      ...rest,
      duration: duration === time.duration ? undefined : duration,
      type: form.type,
      userId: form.userId,
      hourlyRate: form.hourlyRate === undefined ? undefined : rate && convertCurrencyToDbFormat(rate),
    };
    const variables = {
      input: { workOrderTimeId, workOrderTime },
      filters: { userId },
      timeSummariesFilters: { type },
    };
    const saved = await saveDraft(runSingleMutation(edit({ variables })));
    if (saved) {
      Analytics.trackMutation("workOrderTime.edit", { workOrderTimeId });
      onEdited();
    }
    return !!saved;
  }

  return (
    <WorkOrderTimeSheet
      form={form}
      duration={time.duration}
      userId={time.user?.id}
      defaultForm={{
        type: time.type,
        description: description?.text ?? "",
        hourlyRate: hourlyRate ? showCents(hourlyRate) : "",
      }}
      onChange={onChangeForm}
      onSubmit={submit}
      onClose={onClose}
    />
  );
}
