/*
 * Lists the person's organizations in sorted order, marks the current one and shows the unread
 * count of each. Data comes in through props, except for the counts, which are read from the
 * settings in the store. A tap closes the sheet and reports the chosen id, and the caller does the
 * switching.
 */
import { type ListedOrganization, OrganizationRow } from "#/auth/organization/OrganizationRow";
import { OrganizationSheetTitle } from "#/auth/organization/OrganizationSheetTitle";
import { sortOrganizations } from "#/auth/organization/sortOrganizations";
import { useSettingsConnector } from "#/data/store/settings";
import { useTranslation } from "#/i18n/i18n";
import { OptionsSheet } from "#/ui/sheets/OptionsSheet";

interface Props {
  /** The current one. */
  organization: ListedOrganization | null;
  organizations: readonly ListedOrganization[];
  show: boolean;
  onClose: () => void;
  onSwitchOrganization: (organizationId: number) => void;
}

export function OrganizationSwitcherSheet({
  organization,
  organizations,
  show,
  onClose,
  onSwitchOrganization,
}: Props) {
  const { t } = useTranslation();
  const { organizationsUnreads } = useSettingsConnector().settings;
  // Without a current organization the comparison is with undefined, so no row is selected. An
  // organization that has no entry among the counts gets 0.
  const renderRow = (option: ListedOrganization, _index: number, onCloseSheet: () => Promise<void>) => (
    <OrganizationRow
      organization={option}
      isSelected={option.id === organization?.id}
      notificationsCount={organizationsUnreads[option.id] ?? 0}
      nameSize="Big"
      onPress={() => {
        // Not awaited: the switch is reported at once, while the sheet is still closing.
        void onCloseSheet();
        onSwitchOrganization(option.id);
      }}
    />
  );
  return (
    <OptionsSheet
      options={sortOrganizations(organizations)}
      getId={({ id }) => id}
      show={show}
      onClose={onClose}
      components={{
        Header: (
          <OrganizationSheetTitle size="Medium" weight="Medium">
            {t("organization-settings::actions.switchOrganization")}
          </OrganizationSheetTitle>
        ),
        Row: renderRow,
      }}
    />
  );
}
