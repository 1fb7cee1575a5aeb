import { type Context, membershipOf } from "../Context";
import type { Database } from "../data/Database";
import type { WorkOrderRow } from "../data/rows";
import { isThere } from "./isThere";
import { permissionsOf } from "./permissions";

/** Whoever was in a deleted team is in it no more. */
export const teamsOf = (db: Database, userId: number, organizationId: number) =>
  db.teams
    .many(db.teamsOfUser.get(userId).map(({ teamId }) => teamId))
    .filter((team) => team.organizationId === organizationId && isThere(team));

export const teamIdsOf = (db: Database, userId: number, organizationId: number): number[] =>
  teamsOf(db, userId, organizationId).map(({ id }) => id);

/** Whether somebody has to do with a work order: made it, asked for it, or is to do it, alone or in a team. */
export const isInvolved = (row: WorkOrderRow, userId: number, teamIds: readonly number[]): boolean =>
  row.creatorId === userId ||
  row.requesterId === userId ||
  row.assigneeIds.includes(userId) ||
  row.teamIds.some((id) => teamIds.includes(id));

/** Which of an organization's work orders a person may see. */
export function visibleWorkOrders(db: Database, userId: number, organizationId: number) {
  const membership = membershipOf(db, userId, organizationId);
  if (!membership) return () => false;
  if (permissionsOf(db, membership)?.workOrderViewAll.value === "ALLOW") return () => true;
  const teamIds = teamIdsOf(db, userId, organizationId);
  return (row: WorkOrderRow) => isInvolved(row, userId, teamIds);
}

/** What starts later is only in the calendar, and with its asset and the like. */
export const isListed = ({ status, startDate }: WorkOrderRow, now: string): boolean =>
  status === "DONE" || startDate === null || startDate <= now;

/** The work order, if the person may see it; one of another of their organizations redirects there. */
export function findWorkOrder(context: Context, id: number | null | undefined): WorkOrderRow | null {
  const row = context.find(context.db.workOrders, id);
  return row && visibleWorkOrders(context.db, context.userId, row.organizationId)(row) ? row : null;
}
