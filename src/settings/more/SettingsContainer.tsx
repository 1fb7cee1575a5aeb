import { useEffect } from "react";
import { WorkstationSignOutBanner } from "#/auth/shared/WorkstationSignOutBanner";
import { IVerifyUserEmailCampaign } from "#/data/schema.generated";
import { isEphemeralStorage } from "#/data/storage/backend";
import { getMeterList } from "#/layouts/meters";
import { getOrganizationSettings } from "#/layouts/organization";
import { getPartList } from "#/layouts/parts";
import { getFormTemplateList } from "#/layouts/procedures";
import { popToRootOnBottomTabTap } from "#/layouts/tabNavigation";
import { HOME_TAB_ID } from "#/layouts/tabs";
import { getVendorList } from "#/layouts/vendors";
import { getWorkRequestList } from "#/layouts/workRequests";
import { DemoModeBannerContainer } from "#/onboarding/shared/DemoModeBannerContainer";
import { FreezeWithSettings } from "#/ui/navigation/FreezeWithSettings";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useOrganizationExperimentals } from "#/session/organizationExperimentals";
import { useOrganizationFlags } from "#/session/organizationFlags";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { useWorkstationModeIsActive } from "#/session/workstationMode";
import { refetchSettings } from "#/session/refetchSettings";
import { BackendSwitcherSection } from "#/settings/developers/BackendSwitcherSection";
import { OnboardingDebugSection } from "#/settings/developers/OnboardingDebugSection";
import { useInviteMembers } from "#/settings/invite/useInviteMembers";
import { type FeatureName, getFeatureNames } from "#/settings/more/getFeatureNames";
import { SettingsView } from "#/settings/more/SettingsView";
import { useSupportChatCount } from "#/settings/shared/useSupportChatCount";
import { openDesktopLink } from "#/settings/openDesktopLink";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

const lists = {
  procedures: getFormTemplateList,
  requests: getWorkRequestList,
  partsInventory: getPartList,
  meters: getMeterList,
  vendors: getVendorList,
};

/** The More tab. Its badge counts unread support conversations, also while another tab is shown. */
export function SettingsContainer({ componentId }: ComponentProps) {
  const intercomNotifCount = useSupportChatCount();
  useEffect(() => popToRootOnBottomTabTap(HOME_TAB_ID.TAB_SETTINGS), []);
  return (
    <FreezeWithSettings componentId={componentId}>
      <Content componentId={componentId} intercomNotifCount={intercomNotifCount} />
    </FreezeWithSettings>
  );
}

function Content({ componentId, intercomNotifCount }: ComponentProps & { intercomNotifCount: number }) {
  const { user, organization, isRequester } = useAuthUserRole();
  const flags = useOrganizationFlags();
  const permissions = useOrganizationPermissions();
  const { backendSwitcher, onboardingFlows } = useOrganizationExperimentals();
  const isWorkstationMode = useWorkstationModeIsActive();
  const onGoToInvite = useInviteMembers(componentId);

  function openFeature(name: FeatureName) {
    if (name === "desktop") openDesktopLink(user?.email);
    else if (name === "reporting") openDesktopLink(user?.email, IVerifyUserEmailCampaign.SendReportingLink);
    else void navigation.push(componentId, lists[name]());
  }

  return (
    <StandardQueryHandlerContainer componentId={componentId} loading={false} refetch={refetchSettings}>
      {() =>
        user &&
        organization && (
          <SettingsView
            organization={organization}
            isRequester={isRequester}
            features={getFeatureNames({ isRequester, flags, permissions })}
            intercomNotifCount={intercomNotifCount}
            banner={
              isWorkstationMode ? (
                <WorkstationSignOutBanner source="SettingsContainer" />
              ) : (
                <DemoModeBannerContainer componentId={componentId} tutorial="genericTutorial" />
              )
            }
            onGoToOrganization={() => void navigation.push(componentId, getOrganizationSettings())}
            onGoToInvite={onGoToInvite}
            onOpenFeature={openFeature}
            onRefetch={refetchSettings}
          >
            {(backendSwitcher || isEphemeralStorage()) && <BackendSwitcherSection />}
            {onboardingFlows && <OnboardingDebugSection />}
          </SettingsView>
        )
      }
    </StandardQueryHandlerContainer>
  );
}
