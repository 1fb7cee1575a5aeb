import { IConflictResolutionStrategy, type IWorkOrderSyncData } from "#/data/schema.generated";
import type { PendingWorkOrder } from "#/data/store/offlineData";
import { hasAnswer } from "#/offline/shared/rowAnswers";
import type { ServiceState } from "#/offline/sync/serviceState";

/** What was done on the spot wins over what others did meanwhile. */
const conflictResolution = IConflictResolutionStrategy.Force;

/**
 * Everything that is noted as sent, except the files of procedure rows, which are sent before: each part that can be sent
 * by itself. Of a row with files alone, such as a signature, the moment follows: the service has dated it by its arrival.
 * An answer beside them may be newer.
 */
export function toSyncData(
  workOrderId: number,
  { attempt, timeEntries = [], procedureData = {} }: PendingWorkOrder,
  { rows }: Pick<ServiceState, "rows">,
): IWorkOrderSyncData[] {
  return [
    ...Object.entries(procedureData).flatMap(([rowId, row]) => {
      const { filledAt: offlineFilledAt, cachedType, attempt: { sent: input = {} } = {} } = row;
      const formRow = { rowId: Number(rowId), input, offlineFilledAt, cachedType, conflictResolution };
      const hasNewFile = row.valueAttachmentsOperations?.some(({ upload }) => upload?.id !== undefined);
      const held = rows.get(Number(rowId));
      const isFilled = hasAnswer(input) || (hasNewFile && held && !held.value);
      return isFilled && !row.refusal ? { formRows: [formRow] } : [];
    }),
    ...timeEntries.map(({ duration, type, description, hourlyRate, startTime }) => {
      const workOrderTime = { workOrderId, duration, type, description, hourlyRate, startTime };
      return { times: [{ input: { workOrderTime }, conflictResolution }] };
    }),
    ...(attempt ? [{ status: attempt.sent }] : []),
  ];
}

const join = <Item>(lists: (readonly Item[] | null | undefined)[]): Item[] | undefined => {
  const items = lists.flatMap((list) => list ?? []);
  return items.length > 0 ? items : undefined;
};

export const joinSyncData = (parts: readonly IWorkOrderSyncData[]): IWorkOrderSyncData => ({
  offlineCachedAt: new Date().toISOString(),
  status: parts.find(({ status }) => status)?.status,
  statusConflictResolution: conflictResolution,
  times: join(parts.map(({ times }) => times)),
  formRows: join(parts.map(({ formRows }) => formRows)),
});
