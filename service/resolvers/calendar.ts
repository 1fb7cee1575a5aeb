import type { IWorkOrderQueryFilters } from "#/data/schema.generated";
import type { Context } from "../Context";
import type { OrganizationRow, WorkOrderRow } from "../data/rows";
import { fields, type Resolvers } from "../graphql/resolvers";
import { filterWorkOrders } from "../lists/listWorkOrders";
import { nextDueDate } from "../rules/recurrence";
import { hasNext } from "../rules/workOrderStatus";

interface CalendarArgs {
  from: string;
  to: string;
  filters?: IWorkOrderQueryFilters | null;
}

/** No more planned ones of a single work order are listed, however short its rhythm: one for each hour of six weeks. */
const MOST_PLANNED = 42 * 24;

/** The future occurrences of a repeating work order, as they would be made if it were done now. */
function planned(context: Context, row: WorkOrderRow, from: string, to: string) {
  const { recurrence, dueDate, status } = row;
  if (!recurrence || !dueDate || status === "DONE" || hasNext(context, row)) return [];
  const events = [];
  let due = nextDueDate(recurrence, dueDate, context.world.clock.now());
  while (due.date <= to && events.length < MOST_PLANNED) {
    const workOrder = { ...row, dueDate: due };
    if (due.date >= from)
      events.push({ __typename: "WorkOrderCalendarPlannedWorkOrderEvent", date: due.date, workOrder });
    due = nextDueDate(recurrence, due);
  }
  return events;
}

export const calendarResolvers: Resolvers = {
  Organization: fields<OrganizationRow>({
    workOrderCalendar: ({ id }, args: CalendarArgs, context) => {
      const [from, to] = [args.from, args.to].map((time) => new Date(time).toISOString());
      const isWithin = (date: string | undefined) =>
        date !== undefined && from && to && date >= from && date <= to;
      const events = filterWorkOrders(context, id, { filters: args.filters }).flatMap((workOrder) => {
        const dates = [workOrder.createdAt, workOrder.dueDate?.date].filter(isWithin);
        return [
          ...dates.map((date) => ({ __typename: "WorkOrderCalendarWorkOrderEvent", date, workOrder })),
          ...planned(context, workOrder, from ?? "", to ?? ""),
        ];
      });
      return { events };
    },
  }),
};
