import { IWorkOrderStatus } from "#/data/schema.generated";

/** The service doesn't list open work orders before their start date. */
export const isListedLater = ({
  status,
  startDate,
}: {
  status: IWorkOrderStatus;
  startDate?: string | null;
}): boolean => status !== IWorkOrderStatus.Done && !!startDate && new Date(startDate) > new Date();
