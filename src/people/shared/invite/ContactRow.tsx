import type { InviteFormUser } from "#/data/store/inviteForm";
import { useTranslation } from "#/i18n/i18n";
import { getFullName } from "#/i18n/names";
import type { PhoneContact } from "#/platform/device/PhoneContact";
import { UserAvatar } from "#/ui/avatars/UserAvatar";
import { CheckMark } from "#/ui/controls/CheckBox";
import { EntityRowTexts } from "#/ui/lists/EntityRowTexts";
import { ListRow } from "#/ui/rows/ListRow";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  contact: PhoneContact;
  /** Absent unless the contact is chosen. */
  invitee?: InviteFormUser;
  onPress: () => void;
}

export function ContactRow({ contact, invitee, onPress }: Props) {
  const { t } = useTranslation();
  const offered =
    contact.phoneNumbers.length > 1 ? t("users-list::chooseContacts.pickNumber") : contact.phoneNumber;
  return (
    <ListRow
      role="checkbox"
      aria-checked={!!invitee}
      leftIcon={<UserAvatar src={contact.img} size={48} />}
      body={
        <EntityRowTexts text={getFullName(contact)}>
          <ThemedText color="textSupporting" size="Small">
            {invitee?.phoneNumber ?? offered}
            {!!invitee?.errorText && <ThemedText color="error"> – {invitee.errorText}</ThemedText>}
          </ThemedText>
        </EntityRowTexts>
      }
      rightIcon={invitee ? <CheckMark isChecked size={24} /> : null}
      onPress={onPress}
    />
  );
}
