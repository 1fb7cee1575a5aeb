import { useState } from "react";
import { View } from "react-native";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { useTranslation } from "#/i18n/i18n";
import { getFullName } from "#/i18n/names";
import { makeConversationButton, makeGoToEditButton } from "#/layouts/buttons";
import { getProfileEdit } from "#/layouts/people";
import type { PropsOf } from "#/layouts/screens";
import { useOpenDirectMessage } from "#/messaging/shared/useOpenDirectMessage";
import { ProfileActivityTab } from "#/people/profile/activity/ProfileActivityTab";
import { ProfileQueryDocument } from "#/people/profile/data/ProfileQuery.generated";
import { MembershipRows } from "#/people/profile/MembershipRows";
import { ProfileFacts } from "#/people/profile/ProfileFacts";
import { ProfileFigures } from "#/people/profile/ProfileFigures";
import { ProfileHeader } from "#/people/profile/ProfileHeader";
import { useSubject } from "#/platform/navigation/HostScreen";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import { Spacer } from "#/ui/containers/Spacer";
import { TabSwitcher } from "#/ui/details/TabSwitcher";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";
import { DynamicNavigationButtons } from "#/ui/navigation/DynamicNavigationButtons";
import { ProvideDynamicNavigationButton } from "#/ui/navigation/ProvideDynamicNavigationButton";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

const ACTIVITY_TAB = 1;

export function ProfileContainer({ componentId, userId }: PropsOf<"screens.profile.view">) {
  const { t } = useTranslation();
  const { user: me, organization, isAdmin } = useAuthUserRole();
  const { data, ...request } = useZLQuery(ProfileQueryDocument, { variables: { id: userId } });
  const openDirectMessage = useOpenDirectMessage(componentId);
  const [currentTabIndex, setCurrentTabIndex] = useState(0);
  const user = data?.user;
  useSubject(user && getFullName(user));
  const organizationId = organization?.id ?? 0;
  const isActivityVisible = isAdmin || me?.id === userId;

  function renderContent() {
    if (!user) return null;
    const tabs = isActivityVisible && (
      <TabSwitcher
        tabs={[{ title: t("titles.profile") }, { title: t("titles.activity") }]}
        currentTabIndex={currentTabIndex}
        onTabChange={setCurrentTabIndex}
      />
    );
    if (tabs && currentTabIndex === ACTIVITY_TAB)
      return (
        <>
          {tabs}
          <ProfileActivityTab componentId={componentId} userId={userId} orgId={organizationId} />
        </>
      );
    return (
      <FormScrollView stickyHeaderIndices={[1]} refreshControl={<AsyncRefreshControl />}>
        <ProfileHeader user={user} />
        <View>{tabs}</View>
        {isActivityVisible && <ProfileFigures user={user} />}
        <ProfileFacts user={user} />
        <MembershipRows componentId={componentId} user={user} organizationId={organizationId} />
        <Spacer.LegacyGray />
      </FormScrollView>
    );
  }

  return (
    <ProvideDynamicNavigationButton
      componentId={componentId}
      id="GoToConversation"
      makeButton={makeConversationButton}
      show={!!user?.canCreateDM}
      onPress={() => openDirectMessage(userId)}
    >
      <ProvideDynamicNavigationButton
        componentId={componentId}
        id="GoToProfileEdit"
        makeButton={makeGoToEditButton}
        show={!!user?.canEdit}
        getLayout={() => getProfileEdit(userId, t("titles.profile"))}
      >
        <DynamicNavigationButtons componentId={componentId} />
        <StandardQueryHandlerContainer componentId={componentId} {...request}>
          {renderContent}
        </StandardQueryHandlerContainer>
      </ProvideDynamicNavigationButton>
    </ProvideDynamicNavigationButton>
  );
}
