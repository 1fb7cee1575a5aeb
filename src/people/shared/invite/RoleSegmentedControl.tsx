import { IOrganizationRole } from "#/data/schema.generated";
import { useTranslation } from "#/i18n/i18n";
import { getOrgReadableRole, getSelectableRoles } from "#/people/shared/roles";
import { SegmentedControl } from "#/ui/controls/SegmentedControl";

interface Props {
  role: IOrganizationRole;
  /** Decides which roles are offered. */
  currentUserRole: IOrganizationRole | null;
  theme?: "default" | "gray";
  onRoleChange: (role: IOrganizationRole) => void;
}

export function RoleSegmentedControl({ role, currentUserRole, theme, onRoleChange }: Props) {
  const { i18n } = useTranslation();
  const roles = getSelectableRoles(currentUserRole);
  return (
    <SegmentedControl
      theme={theme}
      values={roles.map((offered) => getOrgReadableRole(i18n, offered))}
      selectedIndex={roles.indexOf(role)}
      onTabPress={(index) => onRoleChange(roles[index] ?? role)}
    />
  );
}
