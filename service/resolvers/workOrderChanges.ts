import type {
  IMutationArchiveWorkOrderArgs,
  IMutationAttachWorkOrderFormArgs,
  IMutationCancelWorkOrderArgs,
  IMutationChangeWorkOrderStatusArgs,
  IMutationCreateCorrectiveActionArgs,
  IMutationCreateWorkOrderArgs,
  IMutationDetachWorkOrderFormArgs,
  IMutationEditWorkOrderArgs,
} from "#/data/schema.generated";
import type { Context } from "../Context";
import { correctiveAction } from "../rules/correctiveAction";
import { newWorkOrder } from "../data/newWorkOrder";
import type { WorkOrderRow } from "../data/rows";
import { ownForm } from "../rules/formInput";
import { NOT_ALLOWED, everybody, mutation, refuse } from "../graphql/mutation";
import { fields, type Resolvers } from "../graphql/resolvers";
import { archived, created, memberIds, own, title } from "../rules/input";
import { attachProcedure, checkRequired, workOrderPatch } from "../rules/workOrderInput";
import { workOrderRights } from "../rules/workOrderRights";
import { changeStatus, nextSeqId } from "../rules/workOrderStatus";
import { visibleWorkOrders } from "../rules/workOrders";
import { addMessage } from "../changes/addMessage";
import { saveTemplate } from "./procedures";

type Right = Exclude<keyof ReturnType<typeof workOrderRights>, "canCreateTime">;

/** The work order, on which the person must have this right. */
export function ownWorkOrder(context: Context, id: number | null | undefined, right?: Right): WorkOrderRow {
  const { db, userId } = context;
  const row = own(context, db.workOrders, id);
  const isVisible = visibleWorkOrders(db, userId, row.organizationId)(row);
  if (!isVisible || (right && !workOrderRights(context, row)[right])) refuse(NOT_ALLOWED);
  return row;
}

/** Tells of a procedure that came, went or was exchanged. */
function noteProcedure({ db, userId }: Context, before: WorkOrderRow, after: WorkOrderRow): void {
  const old = db.forms.get(before.formId);
  const current = db.forms.get(after.formId);
  addMessage(db, {
    organizationId: after.organizationId,
    type: "SystemWorkOrderFormChangedMessage",
    parentType: "WORK_ORDER",
    parentId: after.id,
    authorId: userId,
    createdAt: after.updatedAt,
    extra: {
      old: old?.id ?? null,
      new: current?.id ?? null,
      oldTitle: old?.title ?? null,
      newTitle: current?.title ?? null,
      fieldCount: current?.rows.filter(({ type }) => type !== "HEADER").length ?? 0,
    },
  });
}

const FIRST_STEPS = ["SetAsset", "SetLocation", "SetAssignees", "SetDueDate"];

export const workOrderChangeResolvers: Resolvers = {
  WorkOrder: fields<WorkOrderRow>({
    correctiveActionDraft: (row, _, context) => correctiveAction(context, row),
  }),

  Mutation: fields<unknown>({
    createWorkOrder: mutation(
      ({ workOrders }) => workOrders.create,
      ({ input }: IMutationCreateWorkOrderArgs, context) => {
        const { db, userId, rights } = context;
        const values = input.workOrder ?? {};
        const request = input.workRequestId ? own(context, db.workRequests, input.workRequestId) : null;
        if (request && !rights.workRequests.approve) refuse(NOT_ALLOWED);
        if (request && request.requestStatus !== "PENDING")
          refuse("Somebody has decided about this request already.");
        const [requesterId = null] = input.requesterId
          ? memberIds(context, "requesterId")([input.requesterId])
          : [];
        const base = created(context);
        let workOrder = db.workOrders.write(
          newWorkOrder({
            ...base,
            seqId: nextSeqId(context),
            title: title(values.title, "title"),
            status: values.status ?? "OPEN",
            ...workOrderPatch(context, values),
            requesterId: request ? request.creatorId : requesterId,
            requestedAt: request ? request.createdAt : null,
            correctiveActionForId: input.correctiveActionForId
              ? own(context, db.workOrders, input.correctiveActionForId).id
              : null,
          }),
        );
        if (input.workOrderForm) {
          const form = attachProcedure(context, workOrder, input.workOrderForm);
          workOrder = db.workOrders.update(workOrder, { formId: form.id });
          if (input.saveFormAsTemplate && rights.procedureTemplates.create) saveTemplate(context, form);
        }
        if (workOrder.recurrence) workOrder = db.workOrders.update(workOrder, { chainId: workOrder.id });
        checkRequired(context, workOrder);
        if (request) {
          const { id: workOrderId, createdAt: updatedAt } = workOrder;
          db.workRequests.update(request, {
            requestStatus: "APPROVED",
            reviewerId: userId,
            workOrderId,
            updatedAt,
          });
        }
        const isFirst = db.workOrders.of(workOrder.organizationId).length === 1;
        const steps = isFirst ? FIRST_STEPS : [];
        return {
          workOrder,
          successInstanceModalActions: steps.map((action) => ({ action, isComplete: false })),
        };
      },
    ),
    editWorkOrder: mutation(everybody, ({ input }: IMutationEditWorkOrderArgs, context) => {
      const { db } = context;
      const before = ownWorkOrder(context, input.workOrderId, "canEdit");
      const [requesterId] = input.requesterId ? memberIds(context, "requesterId")([input.requesterId]) : [];
      const patch = workOrderPatch(context, input.workOrder ?? {}, before);
      const edited = db.workOrders.update(before, {
        ...patch,
        ...(requesterId && { requesterId }),
        ...(patch.recurrence && { chainId: before.chainId ?? before.id }),
        updatedAt: context.now(),
      });
      const status = input.workOrder?.status;
      return { workOrder: status ? changeStatus(context, edited, status) : edited };
    }),
    archiveWorkOrder: mutation(
      everybody,
      ({ workOrderId, archive }: IMutationArchiveWorkOrderArgs, context) => {
        const before = ownWorkOrder(context, workOrderId, "canArchive");
        return { workOrder: context.db.workOrders.update(before, archived(context, archive)) };
      },
    ),
    cancelWorkOrder: mutation(everybody, ({ workOrderId }: IMutationCancelWorkOrderArgs, context) => {
      const before = ownWorkOrder(context, workOrderId, "canCancel");
      return { workOrder: changeStatus(context, before, "DONE", before.recurrence ? "SKIPPED" : "CANCELED") };
    }),
    changeWorkOrderStatus: mutation(everybody, ({ input }: IMutationChangeWorkOrderStatusArgs, context) => {
      const before = ownWorkOrder(context, input.workOrderId, "canChangeStatus");
      const workOrder = changeStatus(context, before, input.status);
      const failed =
        context.db.forms.get(workOrder.formId)?.rows.filter(({ value }) => value === "FAIL").length ?? 0;
      // One finding is described by hand; several are listed by the service.
      const action = failed > 1 ? "CA_PROMPT_FOR_AUTO" : "CA_PROMPT_FOR_MANUAL";
      return { workOrder, actions: input.status === "DONE" && failed > 0 ? [{ action }] : [] };
    }),
    createCorrectiveAction: mutation(
      ({ workOrders }) => workOrders.create,
      ({ input }: IMutationCreateCorrectiveActionArgs, context) => {
        const { db } = context;
        const inspected = ownWorkOrder(context, input.workOrderId);
        const { workOrderDraft: draft, procedureDraft } = correctiveAction(context, inspected);
        const base = created(context);
        const workOrder = db.workOrders.write(
          newWorkOrder({
            ...base,
            seqId: nextSeqId(context),
            title: draft.title,
            description: draft.description,
            priority: draft.priority,
            locationId: inspected.locationId,
            assetId: inspected.assetId,
            assigneeIds: inspected.assigneeIds,
            teamIds: inspected.teamIds,
            correctiveActionForId: inspected.id,
          }),
        );
        if (procedureDraft.rows.length === 0) return { workOrder };
        const form = attachProcedure(context, workOrder, {
          title: procedureDraft.title,
          description: procedureDraft.description,
          rows: procedureDraft.rows.map(({ label }) => ({ label, type: null })),
        });
        return { workOrder: db.workOrders.update(workOrder, { formId: form.id }) };
      },
    ),
    attachWorkOrderForm: mutation(everybody, ({ input }: IMutationAttachWorkOrderFormArgs, context) => {
      const { db, rights } = context;
      const before = ownWorkOrder(context, input.workOrderId, "canEditProcedure");
      const form = attachProcedure(context, before, input.workOrderForm ?? {});
      if (input.saveAsTemplate && rights.procedureTemplates.create) saveTemplate(context, form);
      const workOrder = db.workOrders.update(before, { formId: form.id, updatedAt: context.now() });
      noteProcedure(context, before, workOrder);
      return { workOrder };
    }),
    detachWorkOrderForm: mutation(everybody, ({ input }: IMutationDetachWorkOrderFormArgs, context) => {
      const form = ownForm(context, input.workOrderFormId);
      const before = ownWorkOrder(context, form.workOrderId, "canEditProcedure");
      if (form.lastFilledAt) refuse("The procedure has been filled in already.");
      const workOrder = context.db.workOrders.update(before, { formId: null, updatedAt: context.now() });
      noteProcedure(context, before, workOrder);
      return { workOrder };
    }),
  }),
};
