import type { Assignee } from "#/data/pickedEntities";
import { IEntityPermissionValue } from "#/data/schema.generated";
import type { MaybeAuthUser } from "#/session/AuthUserContext";

/** Whether somebody who sees only their own work orders hands this one over, be it assigned to them or to their team. */
export function losesSight(
  user: MaybeAuthUser["user"],
  before?: readonly Assignee[] | null,
  after?: readonly Assignee[] | null,
): boolean {
  const isMe = ({ __typename, id }: Assignee) => __typename === "User" && id === user?.id;
  const isGone = ({ __typename, id }: Assignee) =>
    !after?.some((other) => other.__typename === __typename && other.id === id);
  return (
    user?.permissions?.workOrderViewAll?.value === IEntityPermissionValue.Deny &&
    !!before?.some((former) => (former.__typename === "Team" || isMe(former)) && isGone(former)) &&
    !after?.some(isMe)
  );
}
