/*
 * Fits an organization into the general option row: it supplies the logo and a one-line name whose
 * colour shows the selection, and passes the remaining props on untouched.
 */
import { DEFAULT_ORG_LOGO } from "#/config/constants";
import { UserAvatar } from "#/ui/avatars/UserAvatar";
import { OptionRow } from "#/ui/sheets/OptionRow";
import { ThemedText } from "#/ui/text/ThemedText";

export interface ListedOrganization {
  id: number;
  name?: string | null;
  img?: string | null;
}

interface Props {
  organization: ListedOrganization;
  isSelected: boolean;
  /** Whether a selected row can be tapped too. */
  allowToggle?: boolean;
  /**
   * Goes straight to OptionRow, as do allowToggle and onPress.
   */
  notificationsCount?: number;
  nameSize: "Big" | "Normal";
  onPress: () => void;
}

/** A row of the sheets in which an organization is chosen. */
export function OrganizationRow({ organization, isSelected, nameSize, ...props }: Props) {
  const renderName = ({ name }: ListedOrganization) => (
    <ThemedText numberOfLines={1} size={nameSize} color={isSelected ? "textEmphasis" : "textDefault"}>
      {name}
    </ThemedText>
  );
  // The logo's fallback uses || rather than ??, so an empty address gets the default logo as well
  // as null does.
  return (
    <OptionRow
      {...props}
      option={organization}
      isSelected={isSelected}
      height={50}
      image={<UserAvatar src={organization.img || DEFAULT_ORG_LOGO} size={44} />}
      label={renderName}
    />
  );
}
