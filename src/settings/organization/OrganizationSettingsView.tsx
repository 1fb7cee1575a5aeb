import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { InviteMembersButton } from "#/settings/invite/InviteMembersButton";
import { PictureCard } from "#/settings/layout/PictureCard";
import { SettingsFooter } from "#/settings/layout/SettingsFooter";
import { SettingsPage } from "#/settings/layout/SettingsPage";
import { SettingsRows } from "#/settings/layout/SettingsRows";
import { SettingsSection } from "#/settings/layout/SettingsSection";
import { SignOutRow } from "#/settings/shared/SignOutRow";
import { CategoryIcon, TeamsIcon } from "#/ui/icons/entities";
import {
  AdvancedFeaturesIcon,
  ExportIcon,
  GeneralSettingsIcon,
  HistoryIcon,
  WorkstationIcon,
  ZelmorantIcon,
} from "#/ui/icons/settings";

/** A row whose handler is missing is left out. */
interface Props {
  organization: { name?: string | null; img?: string | null; usersCount?: number | null };
  teamsUsersLabel: string;
  onGoToOrganizationTeamsPeopleList?: () => void;
  onGoToOrganizationGeneralSettings?: () => void;
  onGoToOrganizationAdvancedSettings?: () => void;
  onGoToWorkstationMode?: () => void;
  onGoToTagList?: () => void;
  onGoToActivityStream?: () => void;
  onGoToExportData?: () => void;
  onGoToOrganizationEdit?: () => void;
  onGoToInvite?: () => void;
  onGoToDesktop: () => void;
  onLeaveOrganization: () => void;
  onRefetch: () => Promise<unknown>;
}

export function OrganizationSettingsView({ organization, teamsUsersLabel, ...on }: Props) {
  const { t } = useTranslation();
  const { categories } = useEntityLabels();
  const name = organization.name || t("organization-settings::labels.organization").toLowerCase();
  return (
    <SettingsPage onRefetch={on.onRefetch}>
      <PictureCard
        img={organization.img}
        name={organization.name ?? ""}
        subText={t("organization-settings::countMember", { count: organization.usersCount ?? 0 })}
        onEdit={on.onGoToOrganizationEdit}
      />
      {on.onGoToInvite && <InviteMembersButton onGoToInvite={on.onGoToInvite} />}
      <SettingsSection title={t("organization-settings::labels.organizationSettings")}>
        <SettingsRows
          rows={[
            { icon: TeamsIcon, text: teamsUsersLabel, onPress: on.onGoToOrganizationTeamsPeopleList },
            {
              icon: GeneralSettingsIcon,
              text: t("organization-settings::labels.generalSettings"),
              onPress: on.onGoToOrganizationGeneralSettings,
            },
            {
              icon: AdvancedFeaturesIcon,
              text: t("organization-settings::labels.advancedFeatures"),
              onPress: on.onGoToOrganizationAdvancedSettings,
            },
            {
              icon: WorkstationIcon,
              text: t("workstationMode::workstationMode"),
              onPress: on.onGoToWorkstationMode,
            },
            { icon: CategoryIcon, text: categories, onPress: on.onGoToTagList },
            {
              icon: HistoryIcon,
              text: t("organization-settings::labels.recentActivity"),
              onPress: on.onGoToActivityStream,
            },
            {
              icon: ExportIcon,
              text: t("organization-settings::labels.exportData"),
              onPress: on.onGoToExportData,
            },
          ]}
        />
      </SettingsSection>
      <SettingsSection>
        <SettingsRows
          rows={[
            {
              icon: ZelmorantIcon,
              text: t("actions.getDesktopApp"),
              chevron: null,
              onPress: on.onGoToDesktop,
            },
          ]}
        />
      </SettingsSection>
      <SettingsSection>
        <SignOutRow
          text={t("organization-settings::labels.quitOrganization", { organization: name })}
          onPress={on.onLeaveOrganization}
        />
      </SettingsSection>
      <SettingsFooter showContactSupport showVersion />
    </SettingsPage>
  );
}
