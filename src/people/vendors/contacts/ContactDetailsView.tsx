/*
 * Draws a vendor contact from a draft alone: a card with thumbnail, name and role, then a section
 * with email and phone. It runs no query and offers no editing or archiving, so whoever renders it
 * supplies the contact and such actions.
 */
import { StyleSheet, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import type { VendorContactDraft } from "#/layouts/props/people";
import { formatContactPhone } from "#/people/vendors/contacts/formatContactPhone";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { TeamThumbnail } from "#/ui/avatars/TeamThumbnail";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import { Spacer } from "#/ui/containers/Spacer";
import { EmailRow, PhoneRow } from "#/ui/rows/contactRows";
import { Section } from "#/ui/rows/Section";
import { ThemedText } from "#/ui/text/ThemedText";

export function ContactDetailsView({ contact }: { contact: VendorContactDraft }) {
  const { t } = useTranslation();
  const { name, role, color, email, phoneNumber } = contact;
  // `!!role` turns an empty role into false; a bare `role &&` would put the string itself into the
  // `View`, while React Native wants strings inside a text element. The phone is the last row, so
  // it leaves out its bottom border.
  return (
    <FormScrollView>
      <View style={styles.card}>
        <TeamThumbnail name={name ?? ""} color={color} size={88} />
        <ThemedText role="heading" color="textDefault" size="Huge" textAlign="center">
          {name}
        </ThemedText>
        {!!role && (
          <ThemedText color="textSupporting" size="Big" textAlign="center">
            {role}
          </ThemedText>
        )}
      </View>
      <Spacer />
      <Section title={t("vendors-contacts::contactInformation")}>
        <EmailRow email={email} />
        <PhoneRow phoneNumber={phoneNumber} content={formatContactPhone(contact)} showBottomBorder={false} />
      </Section>
    </FormScrollView>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: "center",
    gap: baseUnit,
    padding: 3 * baseUnit,
    backgroundColor: Colors.backgroundDefault,
  },
});
