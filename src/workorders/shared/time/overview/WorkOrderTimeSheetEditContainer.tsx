import { showMutationFailure } from "#/data/errors/showMutationFailure";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { useWorkOrderTimeFormConnector } from "#/data/store/workOrderTimeForm";
import { convertCurrencyToDbFormat, showCents } from "#/i18n/money";
import { Analytics } from "#/outside/Analytics";
import { EditWorkOrderTimeDocument } from "#/workorders/shared/time/EditWorkOrderTime.generated";
import type { IWorkOrderTimeListItemFragment } from "#/workorders/shared/time/WorkOrderTimeListItem.generated";
import { type TimeSheetResult, WorkOrderTimeSheet } from "#/workorders/shared/time/WorkOrderTimeSheet";

interface Props {
  time: IWorkOrderTimeListItemFragment;
  onEdited: () => unknown;
  onClose: () => void;
}

export function WorkOrderTimeSheetEditContainer({ time, onEdited, onClose }: Props) {
  const { id: workOrderTimeId, type, description, hourlyRate } = time;
  const { form, onChangeForm } = useWorkOrderTimeFormConnector(`edit-${workOrderTimeId}`);
  const [edit] = useZLMutation(EditWorkOrderTimeDocument);

  async function submit({ hourlyRate: rate, ...entry }: TimeSheetResult): Promise<boolean> {
    const workOrderTime = { ...entry, hourlyRate: rate && convertCurrencyToDbFormat(rate) };
    const variables = {
      input: { workOrderTimeId, workOrderTime },
      filters: { userId: entry.userId },
      timeSummariesFilters: { type: entry.type },
    };
    const run = await runSingleMutation(edit({ variables }));
    if (run.success) {
      Analytics.trackMutation("workOrderTime.edit", { workOrderTimeId });
      onEdited();
    } else showMutationFailure(run);
    return run.success;
  }

  return (
    <WorkOrderTimeSheet
      show
      form={form}
      duration={time.duration}
      userId={time.user?.id}
      defaultForm={{
        type,
        description: description?.text ?? "",
        hourlyRate: hourlyRate ? showCents(hourlyRate) : "",
      }}
      onChange={onChangeForm}
      onSubmit={submit}
      onClose={onClose}
    />
  );
}
