import { IEntityPermissionValue } from "#/data/schema.generated";
import type { OrganizationPermissions } from "#/data/store/contextCache";

/** Decides both whether people can be assigned and whether the form can require it. */
export const canListAssignees = ({ users, teams }: OrganizationPermissions): boolean =>
  [users?.list, teams?.list].some((right) => right !== IEntityPermissionValue.Deny);
