import { createOnce, isNamed } from "#/data/graphql/late/createOnce";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import type { PropsOf } from "#/layouts/screens";
import { Analytics } from "#/outside/Analytics";
import { CreateVendorContactDocument } from "#/people/vendors/contacts/CreateVendorContact.generated";
import { EditVendorContactDocument } from "#/people/vendors/contacts/EditVendorContact.generated";
import { VendorEditQueryDocument } from "#/people/vendors/form/VendorEditQuery.generated";
import { ContactFormContainer } from "#/people/vendors/contacts/form/ContactFormContainer";
import { describeContact } from "#/people/vendors/contacts/form/contactRules";

type Props = PropsOf<"screens.contact.create">;

export function VendorContactCreateScreen({ componentId, vendorId, onSetContacts }: Props) {
  // The answer contains the vendor's contacts, so its details get them through the cache.
  const [editContact] = useZLMutation(EditVendorContactDocument);
  const [createContact] = useZLMutation(CreateVendorContactDocument);
  return (
    <ContactFormContainer
      componentId={componentId}
      formId={`new-contact-of-vendor-${vendorId}`}
      onHandBack={onSetContacts}
      onSave={(values, { draft, onError }, skipPhoneNumberValidation) => {
        const vendorContact = { ...values, vendorId };
        const pending = createOnce(draft, vendorContact, {
          async findAlike({ name }, errand) {
            const { vendor } = await errand.query(VendorEditQueryDocument, { id: vendorId ?? 0 });
            return (vendor?.vendorContacts?.data ?? []).filter(isNamed(name));
          },
          send: () => createContact({ variables: { input: { vendorContact, skipPhoneNumberValidation } } }),
          async edit({ id: vendorContactId }, changes) {
            const input = { vendorContact: changes, vendorContactId, skipPhoneNumberValidation };
            return (await editContact({ variables: { input } })).data?.editVendorContact;
          },
          toAnswer: (outcome) => ({ data: { createVendorContact: outcome } }),
        });
        return runSingleMutation(pending, {
          onError,
          onSuccess: () =>
            Analytics.trackMutation("contact.create", { ...describeContact(values), vendorId }),
        });
      }}
    />
  );
}
