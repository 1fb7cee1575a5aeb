import { useApolloClient } from "@apollo/client/react";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { getCorrectionId } from "#/data/store/corrections";
import { type WorkOrderTimeDraft, workOrderTimeForm } from "#/data/store/workOrderTimeForm";
import { formatDuration2 } from "#/i18n/durations";
import { i18n } from "#/i18n/i18n";
import { convertCurrencyToDbFormat, showCents } from "#/i18n/money";
import { Analytics } from "#/outside/Analytics";
import { useDraft } from "#/ui/entities/useDraft";
import { type MergedQuery, useMergedDraft } from "#/ui/entities/useMergedDraft";
import type { IWorkOrderTimeListItemFragment } from "#/workorders/shared/time/WorkOrderTimeListItem.generated";
import { readDuration, toDurationFields } from "#/workorders/shared/time/DurationFields";
import type { IWorkOrderTimeListByWorkOrderQuery } from "#/workorders/shared/time/overview/WorkOrderTimeListByWorkOrderQuery.generated";
import { type TimeSheetResult, WorkOrderTimeSheet } from "#/workorders/shared/time/WorkOrderTimeSheet";
import { EditWorkOrderTimeDocument } from "#/workorders/shared/time/EditWorkOrderTime.generated";
import { UserHourlyRatesQueryDocument } from "#/workorders/shared/time/UserHourlyRatesQuery.generated";

interface Props {
  time: IWorkOrderTimeListItemFragment;
  /** The list that holds it. */
  query: MergedQuery<IWorkOrderTimeListByWorkOrderQuery>;
  onEdited: () => unknown;
  onClose: () => void;
}

const toForm = (time: IWorkOrderTimeListItemFragment) => ({
  type: time.type,
  userId: time.user?.id,
  description: time.description?.text ?? "",
  // 0 is a rate, too: an empty field shows the person's own one.
  hourlyRate: typeof time.hourlyRate === "number" ? showCents(time.hourlyRate) : "",
  ...toDurationFields(time.duration),
});

const joinDuration = ({ hours = "", minutes = "" }: WorkOrderTimeDraft) => ({
  duration: formatDuration2(i18n, readDuration({ hours, minutes })),
});

export function WorkOrderTimeSheetEditContainer({ time, query, onEdited, onClose }: Props) {
  const { id: workOrderTimeId } = time;
  const workOrderId = query.data?.workOrder?.id;
  const formId = getCorrectionId(workOrderId, workOrderTimeId);
  const client = useApolloClient();
  const { saveDraft, ...draft } = useDraft(workOrderTimeForm, formId);
  const [edit] = useZLMutation(EditWorkOrderTimeDocument);
  const { form, onChangeForm, sendMerged } = useMergedDraft<
    WorkOrderTimeDraft,
    IWorkOrderTimeListByWorkOrderQuery
  >(
    draft,
    query,
    ({ workOrder }) => {
      const latest = workOrder?.timeInfo?.trackedTimes?.data.find(({ id }) => id === workOrderTimeId);
      return latest && toForm(latest);
    },
    joinDuration,
  );

  /** An empty field shows the person's own rate. Stored without one, the work would cost nothing. */
  async function getRate({ hourlyRate, userId: id = 0 }: TimeSheetResult) {
    if (typeof hourlyRate === "number") return convertCurrencyToDbFormat(hourlyRate);
    const { data } = await client.query({ query: UserHourlyRatesQueryDocument, variables: { id } });
    const ownRate = data?.user?.hourlyRate;
    // If no answer comes, what has arrived would pass for somebody else's.
    if (ownRate) draft.onChangeForm({ hourlyRate: showCents(ownRate) });
    return ownRate;
  }

  async function submit(result: TimeSheetResult) {
    const { duration, type, userId } = result;
    const pending = sendMerged(async (changes) => {
      const keepsRate =
        result.hourlyRate === undefined || (changes.hourlyRate ?? changes.userId) === undefined;
      const workOrderTime = {
        duration: (changes.hours ?? changes.minutes) === undefined ? undefined : duration,
        type: changes.type,
        description: changes.description,
        userId: changes.userId,
        hourlyRate: keepsRate ? undefined : await getRate(result),
      };
      const input = { workOrderTimeId, workOrderTime };
      return edit({ variables: { input, filters: { userId }, timeSummariesFilters: { type } } });
    });
    const saved = await saveDraft(runSingleMutation(pending, { addsTo: workOrderId }));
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
      defaultForm={toForm(time)}
      onChange={onChangeForm}
      onSubmit={submit}
      onClose={onClose}
    />
  );
}
