import { StyleSheet } from "react-native";
import type { ReactNode } from "react";
import { useTranslation } from "#/i18n/i18n";
import { InviteMembersButton } from "#/settings/invite/InviteMembersButton";
import { SettingsPage } from "#/settings/layout/SettingsPage";
import { SettingsSection } from "#/settings/layout/SettingsSection";
import { FeatureSection } from "#/settings/more/FeatureSection";
import type { FeatureName } from "#/settings/more/getFeatureNames";
import { PauseNotificationsButton } from "#/settings/notifications/PauseNotificationsButton";
import { SettingsFooter } from "#/settings/layout/SettingsFooter";
import { baseUnit } from "#/theme/Dimensions";
import { UserAvatar } from "#/ui/avatars/UserAvatar";
import { ActionSectionRow } from "#/ui/rows/ActionSectionRow";

interface Props {
  organization: { name?: string | null; img?: string | null };
  isRequester: boolean;
  features: readonly FeatureName[];
  intercomNotifCount: number;
  banner: ReactNode;
  onGoToOrganization: () => void;
  onGoToInvite?: () => void;
  onOpenFeature: (feature: FeatureName) => void;
  onRefetch: () => Promise<unknown>;
  /** The sections for developers. */
  children: ReactNode;
}

export function SettingsView({
  organization,
  isRequester,
  features,
  intercomNotifCount,
  banner,
  onGoToOrganization,
  onGoToInvite,
  onOpenFeature,
  onRefetch,
  children,
}: Props) {
  const { t } = useTranslation();
  return (
    <SettingsPage banner={banner} onRefetch={onRefetch}>
      <SettingsSection>
        <ActionSectionRow
          minHeight={96}
          left={<UserAvatar src={organization.img} size={64} styles={styles.picture} />}
          text={organization.name ?? ""}
          subText={t("organization-settings::actions.viewSettings")}
          onPress={onGoToOrganization}
        />
      </SettingsSection>
      {onGoToInvite && <InviteMembersButton onGoToInvite={onGoToInvite} />}
      <PauseNotificationsButton />
      <FeatureSection features={features} showTitle={!isRequester} onOpen={onOpenFeature} />
      {children}
      <SettingsFooter showContactSupport showVersion intercomNotifCount={intercomNotifCount} />
    </SettingsPage>
  );
}

const styles = StyleSheet.create({ picture: { marginRight: 2 * baseUnit } });
