/*
 * Turns entries of the change log into GraphQL subscription events. The events helper wraps a
 * function that maps one change to a list of payloads: an empty list sends nothing, and several
 * payloads send several events under the same name. Those functions pick the rows that fit the
 * arguments and apply the visibility rules while handling the change, so each change is judged by
 * the data at that moment. messageUpserted uses stream directly, since it checks access before any
 * change arrives.
 */
import type { IUserMessageParentInput } from "#/data/schema.generated";
import { GraphQLError } from "graphql";
import { type Context, membershipOf } from "../Context";
import { stream } from "../changes/stream";
import type { Change } from "../data/ChangeLog";
import type { Entry } from "../data/Table";
import type { WorkOrderFormRow } from "../data/rows";
import { fields, type Resolvers } from "../graphql/resolvers";
import { rightsOf } from "../rules/rights";
import { visibleRequest } from "../rules/workRequests";
import { visibleWorkOrders } from "../rules/workOrders";
import { parentOf } from "./messageThreads";

interface InOrganization {
  organizationId: number;
}

/** The name under which the event goes out with what it carries, for every change that matters to the subscriber. */
const events =
  <Args>(name: string, toPayloads: (change: Change, args: Args, context: Context) => readonly object[]) =>
  (_: unknown, args: Args, context: Context) =>
    stream(context.world.changes, (change) =>
      toPayloads(change, args, context).map((payload) => ({ [name]: payload })),
    );

/**
 * Visibility is worked out for each row's own organization, because one change isn't tied to the
 * subscriber's. The state after the change decides, so a row that has just become hidden from the
 * person isn't sent.
 */
function changedWorkOrders({ workOrders }: Change, { db, userId }: Context) {
  return workOrders
    .map(({ after }) => after)
    .filter((row) => visibleWorkOrders(db, userId, row.organizationId)(row));
}

/** Whether the work order changed, or its times and costs, which count into its totals. */
const isTouched = ({ workOrders, times, expenditures }: Change, id: number) =>
  workOrders.some(({ after }) => after.id === id) ||
  [...times, ...expenditures].some(({ after }) => after.workOrderId === id);

const changedRequests = ({ workRequests }: Change, context: Context) =>
  workRequests.map(({ after }) => after).filter((row) => visibleRequest(context, row));

/** Organizations whose counts may have changed for the person. */
function touchedOrganizations(change: Change, { db, userId }: Context) {
  // Read markers and memberships count only if they are the person's own, as somebody else's
  // reading doesn't alter this person's counts. The Set makes one event per organization: a change
  // with a message and two work orders in organization 3 reports 3 once.
  const rows = [
    ...change.workOrders,
    ...change.workRequests,
    ...change.conversations,
    ...change.messages,
    ...change.readMarkers.filter(({ after }) => after.userId === userId),
    ...change.memberships.filter(({ after }) => after.userId === userId),
  ].map(({ after }) => after.organizationId);
  return db.organizations.many([...new Set(rows)].filter((id) => membershipOf(db, userId, id)));
}

/**
 * Decides between two subscriptions. Filling in answers also changes the form, so without this
 * test hasOtherProcedure would report a new procedure for every answer, while workOrderFormFilled
 * sends only for these operations.
 */
const isFilling = ({ operation }: Change) =>
  operation === "fillWorkOrderFormRow" || operation === "syncWorkOrderFields";

/** Whether the work order's procedure itself changed, not only the answers in it. */
const hasOtherProcedure = (change: Change, workOrderId: number) =>
  (!isFilling(change) && change.forms.some(({ after }) => after.workOrderId === workOrderId)) ||
  change.workOrders.some(({ before, after }) => after.id === workOrderId && before?.formId !== after.formId);

/**
 * Compares fields by object identity, not by content, so it relies on untouched fields staying the
 * same objects from before to after. Going from [a, b, c] to [a, b2, c] yields b2 alone; copying
 * all fields on an update would report all three. Without a before, every field counts as filled.
 */
const filledFields = ({ before, after }: Entry<WorkOrderFormRow>) =>
  after.rows.filter((field) => !before?.rows.includes(field));

export const subscriptionResolvers: Resolvers = {
  Subscription: fields<unknown>({
    workOrderUpserted: events("workOrderUpserted", (change, { organizationId }: InOrganization, context) =>
      changedWorkOrders(change, context)
        .filter((row) => row.organizationId === organizationId)
        .map((workOrder) => ({ workOrder })),
    ),
    workOrderUpdated: events("workOrderUpdated", (change, { id }: { id: number }, context) =>
      isTouched(change, id) && maySeeWorkOrder(context, id)
        ? [{ workOrder: context.db.workOrders.get(id) }]
        : [],
    ),
    workOrderFormUpdated: events("workOrderFormUpdated", (change, { id }: { id: number }, context) =>
      hasOtherProcedure(change, id) && maySeeWorkOrder(context, id)
        ? [{ workOrder: context.db.workOrders.get(id) }]
        : [],
    ),
    workOrderFormFilled: events(
      "workOrderFormFilled",
      (change, { workOrderId }: { workOrderId: number }, context) =>
        isFilling(change) && maySeeWorkOrder(context, workOrderId)
          ? change.forms
              .filter(({ after }) => after.workOrderId === workOrderId)
              .flatMap(filledFields)
              .map((row) => ({ row }))
          : [],
    ),
    workRequestUpserted: events(
      "workRequestUpserted",
      (change, { organizationId }: InOrganization, context) =>
        changedRequests(change, context)
          .filter((row) => row.organizationId === organizationId)
          .map((workRequest) => ({ workRequest })),
    ),
    workRequestUpdated: events("workRequestUpdated", (change, { id }: { id: number }, context) =>
      changedRequests(change, context)
        .filter((row) => row.id === id)
        .map((workRequest) => ({ workRequest })),
    ),
    conversationUpserted: events(
      "conversationUpserted",
      (change, { organizationId }: InOrganization, { userId }) =>
        change.conversations
          .map(({ after }) => after)
          .filter((row) => row.organizationId === organizationId && row.participantIds.includes(userId))
          .map((conversation) => ({ conversation })),
    ),
    // An unreadable parent fails with an error when subscribing, where the other subscriptions
    // would just stay silent. Events then carry only messages whose parent type and id both match.
    messageUpserted: (_: unknown, { parent }: { parent: IUserMessageParentInput }, context) => {
      if (!mayRead(context, parent)) throw new GraphQLError("You can't read these messages.");
      return stream(context.world.changes, ({ messages }) =>
        messages
          .filter(({ after }) => after.parentType === parent.type && after.parentId === parent.id)
          .map(({ after }) => ({ messageUpserted: { message: after, parent: parentOf(context, after) } })),
      );
    },
    activityStreamMessageUpserted: events(
      "activityStreamMessageUpserted",
      (change, { organizationId }: InOrganization, { db, userId }) => {
        const isVisible = visibleWorkOrders(db, userId, organizationId);
        return change.messages
          .map(({ after }) => after)
          .filter((message) => {
            // Messages outside work orders get undefined here. The organization comparison then
            // fails first, so isVisible is never called without a work order.
            const workOrder =
              message.parentType === "WORK_ORDER" ? db.workOrders.get(message.parentId) : undefined;
            return workOrder?.organizationId === organizationId && isVisible(workOrder);
          })
          .map((message) => ({ message }));
      },
    ),
    organizationUpdated: events("organizationUpdated", (change, _: unknown, context) =>
      touchedOrganizations(change, context).map((organization) => ({ organization })),
    ),
  }),
};

function mayRead(context: Context, { id, type }: IUserMessageParentInput): boolean {
  const { db, userId } = context;
  // A conversation that doesn't exist counts as unreadable, the same as one the person takes no
  // part in.
  if (type === "CONVERSATION") return db.conversations.get(id)?.participantIds.includes(userId) ?? false;
  if (type === "PART")
    return rightsOf(membershipOf(db, userId, db.parts.get(id)?.organizationId ?? null)).parts.view;
  // Every type besides CONVERSATION and PART ends up here, with the id taken as a work order's.
  return maySeeWorkOrder(context, id);
}

function maySeeWorkOrder({ db, userId }: Context, id: number): boolean {
  const workOrder = db.workOrders.get(id);
  return workOrder !== undefined && visibleWorkOrders(db, userId, workOrder.organizationId)(workOrder);
}
