import { useCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { workOrderTimeForm } from "#/data/store/workOrderTimeForm";
import { showNumber } from "#/i18n/numbers";
import { useDraft } from "#/ui/entities/useDraft";
import { getStopwatchFormId } from "#/workorders/shared/time/stopwatch/logStopwatch";
import { useSingleStopwatch } from "#/workorders/shared/time/stopwatch/useSingleStopwatch";
import { WorkOrderTimeSheet } from "#/workorders/shared/time/WorkOrderTimeSheet";

interface Props {
  workOrderId: number;
  onClose: () => void;
}

/** Changes the category and the rate of a stopwatch, which goes on meanwhile. */
export function StopwatchSheet({ workOrderId, onClose }: Props) {
  const stopwatch = useSingleStopwatch(workOrderId);
  const { form, onChangeForm, settle } = useDraft(workOrderTimeForm, getStopwatchFormId(workOrderId));
  const { workOrderTimeForm: described, organizationId } = stopwatch.stopwatchState;
  const { hourlyRate, ...held } = described;
  const currentId = useCurrentOrganizationId();
  return (
    <WorkOrderTimeSheet
      isStopwatch
      // Another organization has another currency, and other rights.
      hidesRate={!!organizationId && organizationId !== currentId}
      form={form}
      defaultForm={{
        ...held,
        hourlyRate: showNumber(hourlyRate),
      }}
      onChange={onChangeForm}
      onSubmit={async ({ duration: _duration, ...workOrderTimeForm }) => {
        stopwatch.update({ workOrderTimeForm });
        settle();
        return true;
      }}
      onClose={onClose}
    />
  );
}
