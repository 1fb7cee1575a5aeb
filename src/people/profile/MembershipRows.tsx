import { IOrganizationRole } from "#/data/schema.generated";
import { useTranslation } from "#/i18n/i18n";
import type { Profile } from "#/people/profile/data/Profile";
import { useAccessChoices } from "#/people/profile/data/useAccessChoices";
import { useMembershipActions } from "#/people/profile/data/useMembershipActions";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { Spacer } from "#/ui/containers/Spacer";
import { Rows } from "#/ui/rows/Rows";
import { SectionRow } from "#/ui/rows/SectionRow";

interface Props {
  componentId: string;
  user: Profile;
  organizationId: number;
}

export function MembershipRows({ componentId, user, organizationId }: Props) {
  const { t } = useTranslation();
  const { user: me, isAdmin } = useAuthUserRole();
  const { onPickPermissions, onPickRole } = useAccessChoices(user, organizationId);
  const { onResendInvite, onRemove } = useMembershipActions(componentId, user, organizationId);
  if (!user.orgUser) return null;

  const rowsForAdmins = [
    !user.isActive && {
      label: t("users-profile::actions.resendInvite"),
      labelAccent: true,
      onPress: onResendInvite,
    },
    user.role === IOrganizationRole.Member && {
      label: t("users-profile::actions.editPermission"),
      onPress: onPickPermissions,
    },
    user.id !== me?.id && { label: t("users-profile::actions.changeRole"), onPress: onPickRole },
  ].filter((row) => row !== false);
  const rows = isAdmin ? rowsForAdmins : [];
  return (
    <>
      {rows.length > 0 && <Spacer.LegacyGray />}
      <Rows>
        {rows.map((row) => (
          <SectionRow key={row.label} {...row} labelFullWidth />
        ))}
      </Rows>
      {user.orgUser.canRemove && (
        <>
          <Spacer.LegacyGray />
          <SectionRow
            label={t("users-profile::actions.removeFromOrg")}
            labelDanger
            labelFullWidth
            chevronDanger
            onPress={onRemove}
          />
        </>
      )}
    </>
  );
}
