import type { PickedTeam } from "#/data/pickedEntities";
import type { ListedWorkOrder } from "#/workorders/shared/rows/WorkOrderListRow";

export interface TeamChoice {
  selectedTeam?: PickedTeam;
  myTeamsCount: number;
  /** Absent while it isn't known. */
  orgTeamsCount?: number;
  onSetSelectedTeam: (team?: PickedTeam) => void;
}

/** One card of the to-do list. */
export type OverviewToDoOption = {
  loading: boolean;
  /** Why there is nothing to show. */
  error?: Error;
  hasMore: boolean;
  workOrders: readonly ListedWorkOrder[];
  workOrderCount: number;
  onRefetchQueries: () => void;
  onViewAll: () => void;
} & ({ optionKey: "me" | "other" } | ({ optionKey: "team" } & TeamChoice));
