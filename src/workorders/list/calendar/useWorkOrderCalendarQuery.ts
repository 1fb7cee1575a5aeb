import { endOfMonth, endOfWeek, startOfMonth, startOfWeek } from "date-fns";
import { useShownData } from "#/data/graphql/late/useShownData";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { IFirstDayOfWeek, type IWorkOrderQueryFilters } from "#/data/schema.generated";
import { WorkOrderCalendarQueryDocument } from "#/workorders/list/calendar/WorkOrderCalendarQuery.generated";

interface Options {
  /** Any moment of the month. */
  month: Date;
  firstDayOfWeek: IFirstDayOfWeek;
  filters: IWorkOrderQueryFilters;
}

/** The events of a month, and of the days before and after it that its first and last week include. */
export function useWorkOrderCalendarQuery({ month, firstDayOfWeek, filters }: Options) {
  const weekStartsOn = firstDayOfWeek === IFirstDayOfWeek.Sunday ? 0 : 1;
  const query = useZLQuery(WorkOrderCalendarQueryDocument, {
    variables: {
      from: startOfWeek(startOfMonth(month), { weekStartsOn }).toISOString(),
      to: endOfWeek(endOfMonth(month), { weekStartsOn }).toISOString(),
      filters,
    },
  });
  return { ...query, events: useShownData(query)?.me?.organization?.workOrderCalendar?.events };
}
