import type { MutationRun } from "#/data/graphql/runSingleMutation";

type Fill = Promise<MutationRun<unknown>>;

/** The work order of each. Kept here, as they outlive the procedure's screen, and the details have to wait for them. */
const fills = new Map<Fill, number>();

export function trackFill(workOrderId: number, fill: Fill): Fill {
  fills.set(fill, workOrderId);
  return fill.finally(() => fills.delete(fill));
}

/** The answers to a procedure that were sent and aren't saved yet. */
export const getFillsUnderWay = (workOrderId: number): Fill[] =>
  [...fills].filter(([, id]) => id === workOrderId).map(([fill]) => fill);
