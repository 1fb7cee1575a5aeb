import { Colors } from "#/theme/Colors";
import { ArrowUpIcon } from "#/ui/icons/ArrowUpIcon";
import { CalendarIconV2 } from "#/ui/icons/CalendarIconV2";
import { ClockIcon } from "#/ui/icons/ClockIcon";
import { DoneCheckmarkIcon } from "#/ui/icons/DoneCheckmarkIcon";
import { RequestIconV2 } from "#/ui/icons/RequestIconV2";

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
