import type { MutationRun } from "#/data/graphql/runSingleMutation";

type Fill = Promise<MutationRun<unknown>>;

/** Each with its work order. They outlive the procedure's screen, and the details must know of them too. */
const fills = new Map<Fill, number>();

export function trackFill(workOrderId: number, fill: Fill): Fill {
  fills.set(fill, workOrderId);
  return fill.finally(() => fills.delete(fill));
}

/** The rows that were sent and aren't answered yet. */
export const getFillsUnderWay = (workOrderId: number): Fill[] =>
  [...fills].filter(([, id]) => id === workOrderId).map(([fill]) => fill);
