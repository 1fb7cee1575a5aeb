import { OrganizationRow } from "#/auth/organization/OrganizationRow";
import { OrganizationSheetTitle } from "#/auth/organization/OrganizationSheetTitle";
import { sortOrganizations } from "#/auth/organization/sortOrganizations";
import type { PossibleOrganization } from "#/auth/saml/samlRequests";
import type { Change } from "#/auth/saml/useChosenOrganizations";
import { OptionsSheet } from "#/ui/sheets/OptionsSheet";

interface Props {
  organizationsToJoin: readonly PossibleOrganization[];
  possibleOrganizations: readonly PossibleOrganization[];
  show: boolean;
  onClose: () => void;
  onPressOrganization: (organizationId: number, change: Change) => void;
}

export function JoinSsoOrganizationsSheet({
  organizationsToJoin,
  possibleOrganizations,
  show,
  onClose,
  onPressOrganization,
}: Props) {
  const renderRow = (option: PossibleOrganization) => {
    const isSelected = organizationsToJoin.some(({ id }) => id === option.id);
    return (
      <OrganizationRow
        allowToggle
        organization={option}
        isSelected={isSelected}
        nameSize="Normal"
        onPress={() => onPressOrganization(option.id, isSelected ? "REMOVE" : "ADD")}
      />
    );
  };
  return (
    <OptionsSheet
      options={sortOrganizations(possibleOrganizations)}
      getId={({ id }) => id}
      show={show}
      onClose={onClose}
      components={{
        Header: <OrganizationSheetTitle size="Normal">Organizations to join:</OrganizationSheetTitle>,
        Row: renderRow,
      }}
    />
  );
}
