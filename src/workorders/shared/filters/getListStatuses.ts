import { IWorkOrderStatus } from "#/data/schema.generated";

const { Open, InProgress, OnHold, Done } = IWorkOrderStatus;
const openStatuses = [Open, InProgress, OnHold];

/** The to-do list never holds done work orders, the done list nothing else. */
export function getListStatuses(isTodoList: boolean, wanted?: readonly string[] | null): IWorkOrderStatus[] {
  if (!isTodoList) return [Done];
  const chosen = openStatuses.filter((status) => wanted?.includes(status));
  return chosen.length > 0 ? chosen : openStatuses;
}
