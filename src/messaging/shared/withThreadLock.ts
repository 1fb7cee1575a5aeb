import { withLock } from "#/platform/storage/withLock";

/** Only one at a time sends a thread's pending messages: they arrive in order, and none is sent twice at once. */
export const withThreadLock = <Result>(formId: string, work: () => Promise<Result>): Promise<Result> =>
  withLock(`messages:${formId}`, work);
