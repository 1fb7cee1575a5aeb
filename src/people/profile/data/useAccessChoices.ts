import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { saveInTurn } from "#/data/graphql/late/sendInTurn";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import {
  IEntityPermissionOriginTypes,
  IEntityPermissionValue,
  IOrganizationRole,
} from "#/data/schema.generated";
import { useTexts } from "#/i18n/entityLabels";
import { getFullName } from "#/i18n/names";
import { EditUserPermissionsDocument } from "#/people/profile/data/EditUserPermissions.generated";
import { EditUserRoleDocument } from "#/people/profile/data/EditUserRole.generated";
import type { Profile } from "#/people/profile/data/Profile";
import { getOrgReadableRole, userRoleList } from "#/people/shared/roles";
import { showAlert } from "#/platform/controls/showAlert";
import { isPermissionAllowed } from "#/session/organizationPermissions";
import { type Action, useActions } from "#/ui/sheets/useActions";

const { Allow, Deny, NotSet } = IEntityPermissionValue;

/** The sheets in which an administrator changes somebody's role and permissions. */
export function useAccessChoices(user: Profile, organizationId: number) {
  const { t, i18n, labels } = useTexts();
  const showActions = useActions();
  const editPermissions = saveInTurn(useZLMutation(EditUserPermissionsDocument));
  const editRole = saveInTurn(useZLMutation(EditUserRoleDocument));
  const membership = { userId: user.id, organizationId };

  // The current one takes back a choice that is still being saved.
  const toOption = (label: string, isCurrent: boolean, onPress: () => void): Action => ({
    text: isCurrent ? t("users-profile::labelCurrent", { label }) : label,
    onPress,
  });

  function onPickPermissions() {
    const own = user.permissions?.workOrderViewAll;
    const current = own?.origin?.type === IEntityPermissionOriginTypes.User ? own.value : NotSet;
    const full = t("users-profile::permissions.fullVisibility");
    const limited = t("users-profile::permissions.limitedVisibility");
    const valueLabel = isPermissionAllowed(user.parentPermissions?.workOrderViewAll?.value) ? full : limited;
    const offer = (workOrderViewAll: IEntityPermissionValue, label: string) =>
      toOption(label, workOrderViewAll === current, () => {
        const input = { ...membership, permissions: { workOrderViewAll } };
        void runSingleMutation(editPermissions({ variables: { input } }));
      });
    showActions(
      [
        offer(NotSet, t("users-profile::permissions.defaultLabel", { valueLabel })),
        offer(Allow, full),
        offer(Deny, limited),
      ],
      t("users-profile::permissions.workOrderVisibility", labels),
    );
  }

  const saveRole = (role: IOrganizationRole) =>
    void runSingleMutation(editRole({ variables: { input: { ...membership, role } } }));

  function confirmRole(role: IOrganizationRole) {
    const { question, action, style } = getRoleChange(user.role, role);
    const words = {
      userName: getFullName(user),
      newRole: getOrgReadableRole(i18n, role).toLowerCase(),
    };
    showAlert(t("titles.confirm"), t(`users-profile::alerts.${question}`, words), [
      { text: t("actions.cancel"), style: "cancel" },
      {
        text: t(`users-profile::actions.${action}`),
        style,
        onPress: () => saveRole(role),
      },
    ]);
  }

  const onPickRole = () =>
    showActions(
      userRoleList.map((role) =>
        toOption(getOrgReadableRole(i18n, role), role === user.role, () =>
          role === user.role ? saveRole(role) : confirmRole(role),
        ),
      ),
      t("users-profile::actions.changeRole"),
    );

  return { onPickPermissions, onPickRole };
}

function getRoleChange(from: Profile["role"], to: IOrganizationRole) {
  if (from === IOrganizationRole.Admin)
    return { question: "wantToDemote", action: "demote", style: "destructive" } as const;
  if (to === IOrganizationRole.Admin)
    return { question: "wantToPromote", action: "promote", style: "default" } as const;
  return { question: "wantToChange", action: "change", style: "default" } as const;
}
