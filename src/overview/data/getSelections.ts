import { endOfDay, startOfDay, subDays } from "date-fns";
import { IWorkOrderPriority, type IWorkOrderQueryFilters, IWorkOrderStatus } from "#/data/schema.generated";

const { Open, InProgress, OnHold, Done } = IWorkOrderStatus;
const notDone = { statuses: [Done] };
const select = (filters: IWorkOrderQueryFilters) => ({ filters });

interface Viewer {
  userId: number;
  teamIds: number[];
  /** The team that is chosen on the to-do list. */
  selectedTeamId?: number;
  /** Any moment of the day, by the device's clock. */
  today: number;
}

/** Which work orders each figure and card stands for. Its sheet asks with the same variables, and so lists what was counted. */
export function getSelections({ userId, teamIds, selectedTeamId, today }: Viewer) {
  const getStart = (daysAgo: number) => startOfDay(subDays(today, daysAgo)).toISOString();
  const end = endOfDay(today).toISOString();
  return {
    assignedToMe: select({ assignees: [userId], not: notDone }),
    selectedTeam: select({
      ...(selectedTeamId === undefined ? { userIdsInTeams: [userId] } : { teams: [selectedTeamId] }),
      not: notDone,
    }),
    everythingElse: select({
      statuses: [Open, InProgress, OnHold],
      not: { assignees: [userId], ...(teamIds.length > 0 && { teams: teamIds }) },
    }),
    dueToday: select({ dueDateInterval: [getStart(0), end], not: notDone }),
    highPriority: select({ priorities: [IWorkOrderPriority.High], not: notDone }),
    overdue: select({ isOverdue: true, not: notDone }),
    // Eight days: on a Monday, the week begins with the Monday before.
    completed: { ...select({ statuses: [Done] }), dateRange: { from: getStart(7), to: end } },
  };
}
