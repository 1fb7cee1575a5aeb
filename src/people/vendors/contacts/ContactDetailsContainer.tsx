/*
 * Shows one vendor contact with its email and phone, and offers to edit or archive it. With an id
 * the contact is queried, and the query handler wraps the content; without one, the draft from the
 * props is drawn directly. Both ways end in the same inner component, which also runs the archive
 * mutation, updates the cached lists and closes the screen afterwards.
 */
import { use } from "react";
import { StyleSheet, View } from "react-native";
import { updateCachedLists } from "#/data/graphql/cachedLists";
import { type MutationRun, runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { useTranslation } from "#/i18n/i18n";
import type { VendorContactDraft } from "#/layouts/props/people";
import type { PropsOf } from "#/layouts/screens";
import { getVendorContactsEdit } from "#/layouts/vendors";
import { ArchiveVendorContactDocument } from "#/people/vendors/contacts/ArchiveVendorContact.generated";
import { formatContactPhone } from "#/people/vendors/contacts/formatContactPhone";
import { VendorContactDetailsQueryDocument } from "#/people/vendors/contacts/VendorContactDetailsQuery.generated";
import { navigation } from "#/platform/navigation/navigation";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { TeamThumbnail } from "#/ui/avatars/TeamThumbnail";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import { Spacer } from "#/ui/containers/Spacer";
import { DetailsButtons } from "#/ui/entities/DetailsButtons";
import { useArchiveAction } from "#/ui/entities/useArchiveAction";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";
import { RefetchContext } from "#/ui/lists/useAsyncRefresh";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { EmailRow, PhoneRow } from "#/ui/rows/contactRows";
import { Rows } from "#/ui/rows/Rows";
import { Section } from "#/ui/rows/Section";
import { ThemedText } from "#/ui/text/ThemedText";

type Props = PropsOf<"screens.contact.details">;

export function ContactDetailsContainer({ vendorContactId, vendorContact, ...props }: Props) {
  // The 0 only fills the required variable: whenever it is used, `skip` holds the query back.
  const { data, ...request } = useZLQuery(VendorContactDetailsQueryDocument, {
    variables: { id: vendorContactId ?? 0 },
    skip: !vendorContactId,
  });
  // The two sources aren't mixed. With an id, the draft in the props is ignored even while the
  // answer is pending.
  const contact = vendorContactId ? data?.vendorContact : vendorContact;
  const content = contact && <LoadedContact {...props} contact={contact} />;
  // A contact without an id has no request whose state could be shown, so it bypasses the handler.
  if (!vendorContactId) return content;
  return (
    <StandardQueryHandlerContainer componentId={props.componentId} {...request}>
      {() => content}
    </StandardQueryHandlerContainer>
  );
}

function LoadedContact({
  componentId,
  contact,
  permissions,
  onEditContacts,
  onSetContacts,
}: Props & { contact: VendorContactDraft }) {
  const { t } = useTranslation();
  const [archiveContact] = useZLMutation(ArchiveVendorContactDocument, {
    // The cached lists are touched only if the answer names both the contact and its vendor,
    // because the vendor is the owner whose `vendorContacts` field is updated.
    update(cache, { data }) {
      const answered = data?.archiveVendorContact?.vendorContact;
      if (answered?.vendor)
        updateCachedLists(cache, answered, { owner: answered.vendor, field: "vendorContacts" });
    },
  });

  const action = useArchiveAction(
    { name: contact.name ?? "", archivedAt: contact.archivedAt },
    async (archive) => {
      // Without an id there is nothing to send, so the run counts as a success and the steps below
      // still happen.
      const run: MutationRun<unknown> = contact.id
        ? await runSingleMutation(archiveContact({ variables: { vendorContactId: contact.id, archive } }))
        : { success: true, data: null };
      // After a failure the screen stays open and `onSetContacts` isn't called, so the list behind
      // it keeps the contact as it was.
      if (run.success) {
        onSetContacts?.(contact, true);
        await navigation.closeIfOnTop(componentId);
      }
      // Handed back on failure too, so the archive action learns how the run ended.
      return run;
    },
  );
  const { name, role, color, email, phoneNumber } = contact;

  // For a contact that isn't archived, the spread keeps the action and replaces just its text with
  // the one for deleting; an archived contact keeps the action's own text. The refresh control is
  // added only if `RefetchContext` holds a value. `!!role` keeps an empty role from being rendered
  // as a bare string outside a text element.
  return (
    <>
      <DetailsButtons
        componentId={componentId}
        editButtonId="GoToContactEdit"
        canEdit={permissions.canEdit}
        getEditLayout={() => getVendorContactsEdit({ vendorContact: contact, onEditContacts })}
        options={[
          permissions.canArchive &&
            (contact.archivedAt ? action : { ...action, text: t("vendors-contacts::deleteContact") }),
        ]}
      />
      <FormScrollView refreshControl={use(RefetchContext) && <AsyncRefreshControl />}>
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
          <Rows>
            <EmailRow email={email} />
            <PhoneRow phoneNumber={phoneNumber} content={formatContactPhone(contact)} />
          </Rows>
        </Section>
      </FormScrollView>
    </>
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
