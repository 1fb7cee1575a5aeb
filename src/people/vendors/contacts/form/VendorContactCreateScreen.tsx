import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import type { ScreenProps } from "#/layouts/screens";
import { Analytics } from "#/outside/Analytics";
import { CreateVendorContactDocument } from "#/people/vendors/contacts/CreateVendorContact.generated";
import { ContactFormContainer } from "#/people/vendors/contacts/form/ContactFormContainer";
import { describeContact } from "#/people/vendors/contacts/form/contactRules";
import type { ComponentProps } from "#/platform/navigation/types";

type Props = ScreenProps["screens.contact.create"] & ComponentProps;

export function VendorContactCreateScreen({ componentId, vendorId, onSetContacts }: Props) {
  // The answer contains the vendor's contacts, so its details get them through the cache.
  const [createContact] = useZLMutation(CreateVendorContactDocument);
  return (
    <ContactFormContainer
      componentId={componentId}
      formId={`new-contact-of-vendor-${vendorId}`}
      onHandBack={onSetContacts}
      onSave={(values, onError, skipPhoneNumberValidation) => {
        const input = { vendorContact: { ...values, vendorId }, skipPhoneNumberValidation };
        return runSingleMutation(createContact({ variables: { input } }), {
          onError,
          onSuccess: () =>
            Analytics.trackMutation("contact.create", { ...describeContact(values), vendorId }),
        });
      }}
    />
  );
}
