import { IWorkOrderStatus } from "#/data/schema.generated";

/** Once a work order is done, only administrators change its time and its costs. */
export const canModifyEntries = (isAdmin: boolean, status: IWorkOrderStatus): boolean =>
  isAdmin || status !== IWorkOrderStatus.Done;
