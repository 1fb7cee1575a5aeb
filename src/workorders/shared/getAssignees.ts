/*
 * Joins the people and the teams of a work order, which come as two lists, into one list of
 * assignees. A missing list counts as empty, and without myId the people keep their order.
 */
import { type Assignee, type PickedUser, toPickedTeam, toPickedUser } from "#/data/pickedEntities";
import type { PickedTeam } from "#/layouts/props/entities";

interface Assigned {
  assignees?: readonly Omit<PickedUser, "__typename">[] | null;
  teams?: readonly Omit<PickedTeam, "__typename">[] | null;
}

/** The person themselves first, then the other people, then the teams. */
export const getAssignees = ({ assignees, teams }: Assigned, myId: number | undefined): Assignee[] => [
  ...(assignees ?? []).toSorted((a, b) => Number(b.id === myId) - Number(a.id === myId)).map(toPickedUser),
  ...(teams ?? []).map(toPickedTeam),
];
