import { IWorkOrderStatus } from "#/data/schema.generated";

const { Open, InProgress, OnHold, Done } = IWorkOrderStatus;

/** The to-do list never asks for done work orders, the done list for nothing else. */
export function getListStatuses(
  isTodoList: boolean,
  wanted?: readonly IWorkOrderStatus[] | null,
): IWorkOrderStatus[] {
  if (!isTodoList) return [Done];
  const open = (wanted ?? []).filter((status) => status !== Done);
  return open.length > 0 ? open : [Open, InProgress, OnHold];
}
