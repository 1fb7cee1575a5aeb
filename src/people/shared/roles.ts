import { IEntityPermissionValue, IOrganizationRole, ITeamRole } from "#/data/schema.generated";
import type { EntityLabels } from "#/i18n/entityLabels";
import { type I18n, ObjectCount } from "#/i18n/i18n";

const { Admin, Member, Requester } = IOrganizationRole;

export const userRoleList: readonly IOrganizationRole[] = [Admin, Member, Requester];

export function getOrgReadableRole({ t }: I18n, role?: IOrganizationRole | null): string {
  if (role === Admin) return t("orgRoles.admin");
  return role === Requester ? t("orgRoles.requester", { count: ObjectCount.ONE }) : t("orgRoles.member");
}

interface UserWithRole {
  role?: IOrganizationRole | null;
  permissions?: { workOrderViewAll?: { value?: IEntityPermissionValue | null } | null } | null;
}

/** Limited visibility isn't a role of its own, but that of a member who may not see all work orders. */
export function getUserReadableRole(i18n: I18n, user?: UserWithRole | null): string {
  const role = user?.role ?? Member;
  const viewAll = user?.permissions?.workOrderViewAll?.value ?? IEntityPermissionValue.Deny;
  const text = getOrgReadableRole(i18n, role);
  return role === Member && viewAll === IEntityPermissionValue.Deny
    ? `${text} (${i18n.t("users-profile::permissions.limitedVisibility")})`
    : text;
}

/** The roles that somebody can give to others: only administrators can make administrators. */
export const getSelectableRoles = (grantingRole?: IOrganizationRole | null): IOrganizationRole[] =>
  userRoleList.filter((role) => role !== Admin || grantingRole === Admin);

/** The entries of an action sheet that asks for a role, without "Cancel". */
export const getActionSheetRoleActions = (
  i18n: I18n,
  grantingRole: IOrganizationRole | null | undefined,
  onSelect: (role: IOrganizationRole) => void,
) =>
  getSelectableRoles(grantingRole).map((role) => ({
    label: getOrgReadableRole(i18n, role),
    onPress: () => onSelect(role),
  }));

export const getReadableTeamRole = ({ t }: I18n, labels: EntityLabels): Record<ITeamRole, string> => ({
  [ITeamRole.Admin]: t("teams-list::teamAdministrator", labels),
  [ITeamRole.Member]: t("orgRoles.member"),
});
