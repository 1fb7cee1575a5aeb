import { useRef } from "react";
import { sendInTurn } from "#/data/graphql/late/sendInTurn";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { useTranslation } from "#/i18n/i18n";
import type { PropsOf } from "#/layouts/screens";
import { Analytics } from "#/outside/Analytics";
import { EditVendorContactDocument } from "#/people/vendors/contacts/EditVendorContact.generated";
import { ContactFormContainer } from "#/people/vendors/contacts/form/ContactFormContainer";
import { describeContact, type VendorContactFormValues } from "#/people/vendors/contacts/form/contactRules";
import { VendorContactDetailsQueryDocument } from "#/people/vendors/contacts/VendorContactDetailsQuery.generated";
import { findOvertaken } from "#/ui/entities/findOvertaken";
import { refuseDeleted } from "#/ui/entities/refuseDeleted";

type Props = PropsOf<"screens.contact.edit">;

export function VendorContactEditScreen({ componentId, vendorContact: contact, onEditContacts }: Props) {
  const { t } = useTranslation();
  const formId = `contact-${contact.id ?? contact.localId}`;
  const [editContact] = useZLMutation(EditVendorContactDocument);
  const { refetch } = useZLQuery(VendorContactDetailsQueryDocument, {
    variables: { id: contact.id ?? 0 },
    skip: !!onEditContacts,
  });
  const told = useRef<object>(undefined);

  async function send(
    changes: Partial<VendorContactFormValues>,
    base: object,
    skipPhoneNumberValidation?: boolean,
  ) {
    if (!contact.id || !contact.vendor) throw new Error(t("vendors-contacts::errors.update"));
    const { data, error } = await refetch();
    if (!data && error) throw error;
    if (data?.vendorContact?.archivedAt) return refuseDeleted(data.vendorContact.name ?? "");
    const overtaken = findOvertaken<object>(
      formId,
      told.current ?? base,
      [changes],
      data?.vendorContact ?? {},
    );
    if (overtaken) {
      told.current = overtaken.base;
      return { error: overtaken.error };
    }
    const vendorContact = { ...changes, vendorId: contact.vendor.id };
    return editContact({
      variables: { input: { vendorContact, vendorContactId: contact.id, skipPhoneNumberValidation } },
    });
  }

  return (
    <ContactFormContainer
      componentId={componentId}
      formId={formId}
      contact={contact}
      onHandBack={onEditContacts && ((changes) => onEditContacts(contact, changes))}
      onSave={(changes, { base, onError }, skips) => {
        // Whoever has left the form while it was saved may correct that in the next one.
        const pending = sendInTurn(formId, async ({ after }) => {
          await after;
          return send(changes, base, skips);
        });
        return runSingleMutation(pending, {
          onError,
          onSuccess: () => Analytics.trackMutation("contact.edit", describeContact(changes)),
        });
      }}
    />
  );
}
