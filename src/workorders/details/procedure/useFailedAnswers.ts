import { useEffect, useState } from "react";
import { getDelayedValues } from "#/workorders/details/procedure/DelayedValues";
import type { DetailedWorkOrder } from "#/workorders/shared/data/details/useWorkOrderDetailsQuery";

/** For all screens of a work order: forgets those of its failed answers that have arrived. */
export function useFailedAnswers({ id, form }: DetailedWorkOrder): void {
  const rows = form?.rows ?? [];
  const [delayedValues] = useState(() => getDelayedValues(id, rows));
  useEffect(() => delayedValues.forgetArrived(rows));
}
