import { IWorkOrderStatus } from "#/data/schema.generated";

interface Startable {
  status: IWorkOrderStatus;
  startDate?: string | null;
}

/** The service doesn't list open work orders before their start date. */
export const isListedLater = ({ status, startDate }: Startable, now = new Date()): boolean =>
  status !== IWorkOrderStatus.Done && !!startDate && new Date(startDate) > now;
