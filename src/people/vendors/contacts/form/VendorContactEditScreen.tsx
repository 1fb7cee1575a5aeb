import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { useTranslation } from "#/i18n/i18n";
import type { PropsOf } from "#/layouts/screens";
import { Analytics } from "#/outside/Analytics";
import { EditVendorContactDocument } from "#/people/vendors/contacts/EditVendorContact.generated";
import { ContactFormContainer } from "#/people/vendors/contacts/form/ContactFormContainer";
import { describeContact, type VendorContactFormValues } from "#/people/vendors/contacts/form/contactRules";

type Props = PropsOf<"screens.contact.edit">;

export function VendorContactEditScreen({ componentId, vendorContact: contact, onEditContacts }: Props) {
  const { t } = useTranslation();
  const [editContact] = useZLMutation(EditVendorContactDocument);

  async function send(changes: Partial<VendorContactFormValues>, skipPhoneNumberValidation?: boolean) {
    if (!contact.id || !contact.vendor) throw new Error(t("vendors-contacts::errors.update"));
    const vendorContact = { ...changes, vendorId: contact.vendor.id };
    return editContact({
      variables: { input: { vendorContact, vendorContactId: contact.id, skipPhoneNumberValidation } },
    });
  }

  return (
    <ContactFormContainer
      componentId={componentId}
      formId={`contact-${contact.id ?? contact.localId}`}
      contact={contact}
      onHandBack={onEditContacts && ((changes) => onEditContacts(contact, changes))}
      onSave={(changes, { onError }, skips) =>
        runSingleMutation(send(changes, skips), {
          onError,
          onSuccess: () => Analytics.trackMutation("contact.edit", describeContact(changes)),
        })
      }
    />
  );
}
