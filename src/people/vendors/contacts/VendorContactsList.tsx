/*
 * Lists the contacts of a vendor, be it a stored one or one that is open in a form. A tap on a row
 * pushes the contact's details, and a button below the rows opens the form for a new contact.
 * `onSetContacts` marks the form case: both screens receive it, and it decides whether the details
 * get an id to load.
 */
import { Rows } from "#/ui/rows/Rows";
import { StyleSheet } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import type { VendorContactDraft } from "#/layouts/props/people";
import type { ScreenProps } from "#/layouts/screens";
import { getVendorContactDetails, getVendorContactsCreate } from "#/layouts/vendors";
import { formatContactPhone } from "#/people/vendors/contacts/formatContactPhone";
import { navigation } from "#/platform/navigation/navigation";
import { baseUnit } from "#/theme/Dimensions";
import { TeamThumbnail } from "#/ui/avatars/TeamThumbnail";
import { Touchable } from "#/ui/controls/Touchable";
import { EntityRowTexts } from "#/ui/lists/EntityRowTexts";
import { ActionSectionRow } from "#/ui/rows/ActionSectionRow";
import { Section } from "#/ui/rows/Section";
import { ThemedText } from "#/ui/text/ThemedText";

type DetailsProps = ScreenProps["screens.contact.details"];

/**
 * Picked from the props of the details screen, so that what is passed through keeps the types
 * which that screen expects.
 */
interface Props extends Pick<DetailsProps, "permissions" | "onEditContacts" | "onSetContacts"> {
  componentId: string;
  contacts: readonly VendorContactDraft[];
  /** Absent while the vendor is being created. */
  vendorId?: number;
  /**
   * Takes away the taps on the rows and the button for a new contact, whatever the permissions
   * say.
   */
  isVendorArchived?: boolean;
}

export function VendorContactsList({
  componentId,
  contacts,
  vendorId,
  isVendorArchived = false,
  ...details
}: Props) {
  const { t } = useTranslation();
  // Read from `details` rather than taken out of the props, because `details` is spread whole into
  // the details screen.
  const { permissions, onSetContacts } = details;

  function openContact(vendorContact: VendorContactDraft) {
    // In a vendor's form, the contact may have changes that aren't saved yet: the details must not load the stored one.
    const vendorContactId = onSetContacts ? undefined : vendorContact.id;
    // The contact itself is passed in both cases. A contact with id 5 opens with that id from a
    // stored vendor, but with an undefined id from a form, and then the details draw the object
    // given here.
    void navigation.push(
      componentId,
      getVendorContactDetails({ ...details, vendorContact, vendorContactId }),
    );
  }

  // A contact that has no id yet is keyed by its `localId`. For an archived vendor the chevron is
  // null; otherwise it is undefined, which leaves the choice to the row.
  return (
    <Section title={t("vendors-contacts::contactList")}>
      <Rows>
        {contacts.map((contact) => (
          <ActionSectionRow
            key={contact.id ?? contact.localId}
            left={
              <TeamThumbnail
                name={contact.name ?? ""}
                color={contact.color}
                size={56}
                style={styles.picture}
              />
            }
            body={<ContactTexts contact={contact} />}
            chevron={isVendorArchived ? null : undefined}
            onPress={isVendorArchived ? undefined : () => openContact(contact)}
          />
        ))}
      </Rows>
      {!isVendorArchived && permissions.canCreateContacts && (
        <Touchable
          style={styles.add}
          onPress={() =>
            void navigation.push(componentId, getVendorContactsCreate({ vendorId, onSetContacts }))
          }
        >
          <ThemedText color="textEmphasis" size="Normal">
            + {t("vendors-contacts::newContact")}
          </ThemedText>
        </Touchable>
      )}
    </Section>
  );
}

function ContactTexts({ contact }: { contact: VendorContactDraft }) {
  // Dropping the empty parts avoids a stray comma: with just an email, the line is that email
  // alone. With neither part it is an empty string, and the text below is left out.
  const line = [contact.email, formatContactPhone(contact)].filter(Boolean).join(", ");
  return (
    <EntityRowTexts text={contact.name ?? ""} subText={contact.role}>
      {line !== "" && (
        <ThemedText color="textSupporting" size="Small" numberOfLines={1}>
          {line}
        </ThemedText>
      )}
    </EntityRowTexts>
  );
}

const styles = StyleSheet.create({
  picture: { marginRight: 2 * baseUnit, marginVertical: 1.5 * baseUnit },
  add: { padding: 2 * baseUnit },
});
