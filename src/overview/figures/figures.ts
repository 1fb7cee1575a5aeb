import { Colors } from "#/theme/Colors";
import { ArrowUpIcon, CalendarIconV2, ClockIcon } from "#/ui/icons/actions";
import { RequestIconV2 } from "#/ui/icons/entities";
import { DoneCheckmarkIcon } from "#/ui/icons/states";

/** The icon and title of each figure, on its tile and on its sheet. */
export const figures = {
  highPriority: {
    Icon: ArrowUpIcon,
    color: Colors.error,
    title: "workOrders::priorityHighWorkOrder",
    field: "highPriorityWOCount",
  },
  overdue: {
    Icon: ClockIcon,
    color: Colors.error,
    title: "workOrders::overdueWorkOrders",
    field: "overdueWOCount",
  },
  pendingRequests: {
    Icon: RequestIconV2,
    color: Colors.warning,
    title: "work-requests::status.pendingApprovalRequest",
    field: "pendingWRCount",
  },
  dueToday: {
    Icon: CalendarIconV2,
    color: Colors.accent,
    title: "workOrders::workOrdersDueToday",
    field: "dueTodayWOCount",
  },
  completed: {
    Icon: DoneCheckmarkIcon,
    color: Colors.success,
    title: "overview::completedThisWeek",
    field: "completedWOCount",
  },
} as const;
