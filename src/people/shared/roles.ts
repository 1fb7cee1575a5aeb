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

/** Limited visibility is no role but a member's missing right to see all work orders. */
export function getUserReadableRole(i18n: I18n, user?: UserWithRole | null): string {
  const role = user?.role ?? Member;
  const viewAll = user?.permissions?.workOrderViewAll?.value ?? IEntityPermissionValue.Deny;
  const text = getOrgReadableRole(i18n, role);
  return role === Member && viewAll === IEntityPermissionValue.Deny
    ? `${text} (${i18n.t("users-profile::permissions.limitedVisibility")})`
    : text;
}

/** Only administrators make administrators. */
export const getSelectableRoles = (grantingRole?: IOrganizationRole | null): IOrganizationRole[] =>
  userRoleList.filter((role) => role !== Admin || grantingRole === Admin);

/** Without the entry that cancels. */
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
