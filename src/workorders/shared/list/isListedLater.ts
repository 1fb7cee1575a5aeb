import { isFuture } from "date-fns";
import { IWorkOrderStatus } from "#/data/schema.generated";

/** The service lists what is to be done from its start date on. */
export const isListedLater = ({
  status,
  startDate,
}: {
  status: IWorkOrderStatus;
  startDate?: string | null;
}): boolean => status !== IWorkOrderStatus.Done && !!startDate && isFuture(startDate);
