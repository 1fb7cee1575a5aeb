/*
 * Replays what a device gathered while offline onto one work order: form answers first, then
 * logged times, then comments, and the status last. The status conflict is checked before anything
 * is written, while a form conflict is checked row by row just ahead of its own write. The rules
 * called here do the writing, and they share the tables in the context.
 */
import type { IMutationSyncWorkOrderFieldsArgs } from "#/data/schema.generated";
import { fillField } from "../rules/fillForm";
import { everybody, mutation, refuse } from "../graphql/mutation";
import { fields, type Resolvers } from "../graphql/resolvers";
import { writeMessage } from "../rules/userMessages";
import { logTime } from "../rules/workOrderEntries";
import { changeStatus } from "../rules/workOrderStatus";
import { ownWorkOrder } from "./workOrderChanges";

export const syncResolvers: Resolvers = {
  Mutation: fields<unknown>({
    /** All of it or nothing: the device keeps its record until everything has arrived. */
    syncWorkOrderFields: mutation(
      everybody,
      ({ workOrderId, workOrderData: data }: IMutationSyncWorkOrderFieldsArgs, context) => {
        const { db } = context;
        const before = ownWorkOrder(context, workOrderId, "canChangeStatus");
        // Without a caching time from the device this is falsy, so no status conflict can be found
        // and the sent status goes through.
        const isNewer = data.offlineCachedAt && before.updatedAt > data.offlineCachedAt;
        if (data.status && data.statusConflictResolution === "ERROR" && isNewer) {
          refuse("Somebody else has changed this work order.", "status", data.status);
        }
        for (const { rowId, input, offlineFilledAt, cachedType, conflictResolution } of data.formRows ?? []) {
          const [form] = db.formsByField.get(rowId ?? 0);
          const field = form?.rows.find(({ id }) => id === rowId);
          // A field that went, or asks for something else now, has no use for the answer.
          if (!form || form.workOrderId !== workOrderId || (cachedType && field?.type !== cachedType))
            continue;
          // Both times must be known and the stored one strictly later; an answer filled at the
          // very same moment is written over.
          const isAnswered = field?.filledAt && offlineFilledAt && field.filledAt > offlineFilledAt;
          if (conflictResolution === "ERROR" && isAnswered)
            refuse("Somebody else has filled this in.", "formRows");
          fillField(context, form, rowId ?? 0, input ?? {}, offlineFilledAt ?? undefined);
        }
        for (const { input } of data.times ?? []) if (input) logTime(context, before, input.workOrderTime);
        for (const comment of data.comments ?? []) {
          writeMessage(context, "WORK_ORDER", db.workOrders.get(workOrderId) ?? before, comment);
        }
        // The steps above may have changed the stored work order, so it is read again; going on
        // from the earlier row could bring back old values.
        const current = db.workOrders.get(workOrderId) ?? before;
        if (data.status) changeStatus(context, current, data.status);
        else db.workOrders.update(current, { updatedAt: context.now() });
      },
    ),
  }),
};
