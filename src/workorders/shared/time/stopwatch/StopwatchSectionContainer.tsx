import { useState } from "react";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { useStopwatchStates } from "#/data/store/stopwatch";
import { useEntityLabels } from "#/i18n/entityLabels";
import { getWorkOrderDetails } from "#/layouts/workOrders";
import { showAlert } from "#/platform/controls/showAlert";
import { navigation } from "#/platform/navigation/navigation";
import {
  StopwatchSectionItem,
  type TimedWorkOrder,
} from "#/workorders/shared/time/stopwatch/StopwatchSectionItem";
import { StopwatchSheet } from "#/workorders/shared/time/stopwatch/StopwatchSheet";
import { logStopwatch } from "#/workorders/shared/time/stopwatch/logStopwatch";
import { TimedWorkOrderQueryDocument } from "#/workorders/shared/time/stopwatch/TimedWorkOrderQuery.generated";
import { useSingleStopwatch } from "#/workorders/shared/time/stopwatch/useSingleStopwatch";

interface Props {
  componentId: string;
  /** Names the screen in reports. */
  from: string;
  /** The stopwatches take their titles from these, and ask the service for others. */
  workOrders: readonly TimedWorkOrder[];
}

/** All stopwatches of the device, above a list of work orders. Nothing while there is none. */
export function StopwatchSectionContainer(props: Props) {
  // In ascending order, as numeric keys always are.
  const workOrderIds = Object.keys(useStopwatchStates()).map(Number);
  const [selectedId, setSelectedId] = useState<number>();
  if (workOrderIds.length === 0) return null;
  return (
    <>
      {selectedId && <StopwatchSheet workOrderId={selectedId} onClose={() => setSelectedId(undefined)} />}
      {workOrderIds.map((id) => (
        <Row key={id} {...props} workOrderId={id} onTimePress={() => setSelectedId(id)} />
      ))}
    </>
  );
}

interface RowProps extends Props {
  workOrderId: number;
  onTimePress: () => void;
}

function Row({ componentId, from, workOrders, workOrderId, onTimePress }: RowProps) {
  const labels = useEntityLabels();
  const stopwatch = useSingleStopwatch(workOrderId);
  const listed = workOrders.find(({ id }) => id === workOrderId);
  const { organizationId } = stopwatch.stopwatchState;
  const { data } = useZLQuery(TimedWorkOrderQueryDocument, {
    variables: { id: workOrderId },
    // The person may have gone to another since.
    ...(organizationId && { context: { organizationId } }),
    fetchPolicy: "cache-first",
    skip: !!listed,
  });
  return (
    <StopwatchSectionItem
      source="WorkOrderListHeader"
      stopwatch={stopwatch}
      workOrder={listed ?? data?.workOrder ?? undefined}
      onWorkOrderPress={(id) => void navigation.push(componentId, getWorkOrderDetails(id))}
      onTimePress={onTimePress}
      onStopwatchStart={() => showAlert(`Please select a ${labels.workOrder} to start a timer`)}
      onStopwatchStop={() => logStopwatch(workOrderId, from)}
    />
  );
}
