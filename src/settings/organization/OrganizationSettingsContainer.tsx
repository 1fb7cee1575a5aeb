import { use } from "react";
import { getTagList } from "#/layouts/categories";
import {
  getActivityStream,
  getEditOrganization,
  getOrganizationSettingsAdvanced,
  getOrganizationSettingsGeneral,
  getOrganizationTeamsPeople,
} from "#/layouts/organization";
import { getExportData } from "#/layouts/workOrders";
import { getWorkstationModePage } from "#/layouts/workstation";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentLayout, ComponentProps } from "#/platform/navigation/types";
import { AuthUserRefetchContext, useAuthUserRole } from "#/session/AuthUserContext";
import { useOrganizationFlags } from "#/session/organizationFlags";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { useWorkstationModeIsActive, workstationModeWasStartedInCurrentOrg } from "#/session/workstationMode";
import { refetchSettings } from "#/session/refetchSettings";
import { useInviteMembers } from "#/settings/invite/useInviteMembers";
import { OrganizationSettingsView } from "#/settings/organization/OrganizationSettingsView";
import { useLeaveOrganization } from "#/settings/organization/useLeaveOrganization";
import { openDesktopLink } from "#/settings/openDesktopLink";
import { useTeamsUsersLabel } from "#/settings/shared/useTeamsUsersLabel";
import { useRefreshAfterChanges } from "#/ui/query/useRefreshAfterChanges";

export function OrganizationSettingsContainer({ componentId }: ComponentProps) {
  const { user, organization, isAdmin, isRequester } = useAuthUserRole();
  const permissions = useOrganizationPermissions();
  const { workstationModeModuleEnabled } = useOrganizationFlags();
  const isWorkstationMode = useWorkstationModeIsActive();
  const teamsUsersLabel = useTeamsUsersLabel(permissions);
  const onGoToInvite = useInviteMembers(componentId);
  const onLeaveOrganization = useLeaveOrganization();
  const refetchAuthUser = use(AuthUserRefetchContext);
  // Who was invited or removed counts among the members.
  useRefreshAfterChanges(componentId, () => void refetchAuthUser().catch(() => {}));
  if (!organization) return null;

  const goTo = (getLayout: () => ComponentLayout, isAllowed = true) =>
    isAllowed ? () => void navigation.push(componentId, getLayout()) : undefined;

  // Once shared, a device can be taken back though the module is off.
  const showsWorkstationMode =
    !!permissions.workstationMode?.view &&
    (isWorkstationMode
      ? workstationModeWasStartedInCurrentOrg(organization.id)
      : !!workstationModeModuleEnabled);

  return (
    <OrganizationSettingsView
      organization={organization}
      teamsUsersLabel={teamsUsersLabel}
      onGoToOrganizationTeamsPeopleList={goTo(getOrganizationTeamsPeople, teamsUsersLabel !== "")}
      onGoToOrganizationGeneralSettings={goTo(getOrganizationSettingsGeneral, isAdmin)}
      onGoToOrganizationAdvancedSettings={goTo(getOrganizationSettingsAdvanced, isAdmin)}
      onGoToWorkstationMode={goTo(getWorkstationModePage, showsWorkstationMode)}
      onGoToTagList={goTo(getTagList, !isRequester)}
      onGoToActivityStream={goTo(getActivityStream)}
      onGoToExportData={goTo(getExportData, isAdmin)}
      onGoToOrganizationEdit={goTo(getEditOrganization, isAdmin)}
      onGoToInvite={onGoToInvite}
      onGoToDesktop={() => openDesktopLink(user?.email)}
      onLeaveOrganization={onLeaveOrganization}
      onRefetch={refetchSettings}
    />
  );
}
