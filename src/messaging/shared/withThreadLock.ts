import { withLock } from "#/platform/storage/withLock";

/** Whoever sends a thread's pending messages takes turns: they arrive in order, and none is under way twice. */
export const withThreadLock = <Result>(formId: string, work: () => Promise<Result>): Promise<Result> =>
  withLock(`messages:${formId}`, work);
