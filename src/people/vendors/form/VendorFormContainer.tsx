import { showMutationFailure } from "#/data/errors/showMutationFailure";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { useTexts } from "#/i18n/entityLabels";
import type { VendorContactDraft } from "#/layouts/props/people";
import type { ScreenProps } from "#/layouts/screens";
import { useDemoModeStop } from "#/onboarding/shared/useDemoModeStop";
import {
  confirmRejectedPhones,
  getRejectedPhones,
  type OnPhoneError,
} from "#/people/vendors/contacts/rejectedPhones";
import { VendorContactsList } from "#/people/vendors/contacts/VendorContactsList";
import { LinkedEntityRows, type StoredVendor } from "#/people/vendors/form/LinkedEntityRows";
import { VendorForm } from "#/people/vendors/form/VendorForm";
import { VendorFormEntitiesQueryDocument } from "#/people/vendors/form/VendorFormEntitiesQuery.generated";
import {
  getShownContacts,
  isSameContact,
  type VendorChanges,
  type VendorFormValues,
} from "#/people/vendors/form/vendorValues";
import { navigation } from "#/platform/navigation/navigation";
import { getUuid } from "#/platform/runtime/getUuid";
import { Spacer } from "#/ui/containers/Spacer";
import { FilesField } from "#/ui/entities/formSections";
import { getFormFields } from "#/ui/entities/getFormFields";
import { useEntityForm } from "#/ui/entities/useEntityForm";
import { Rows } from "#/ui/rows/Rows";

interface Props {
  componentId: string;
  /** Absent for a new vendor. */
  stored?: StoredVendor;
  defaultForm: VendorFormValues;
  form: VendorChanges;
  onChangeForm: (update: (old: VendorChanges) => VendorChanges) => void;
  permissions: ScreenProps["screens.contact.details"]["permissions"];
  /** Sends, and closes the form after a success. */
  onSubmit: (onError: OnPhoneError, skipContactPhoneNumberValidation?: boolean) => Promise<unknown>;
}

export function VendorFormContainer({
  componentId,
  stored,
  defaultForm,
  form,
  onChangeForm,
  permissions,
  onSubmit,
}: Props) {
  const { t, i18n, labels } = useTexts();
  const { data } = useZLQuery(VendorFormEntitiesQueryDocument);
  useDemoModeStop(componentId, "vendors");
  const fields = getFormFields({ componentId, form, defaultForm, onChange: onChangeForm });
  const { values } = fields;

  const save = (skipsPhoneCheck?: boolean) =>
    onSubmit((failure) => {
      const rejected = getRejectedPhones(failure.refusal?.errors);
      if (rejected.length === 0) return showMutationFailure(failure);
      const question = t("vendors-form::phoneError", {
        count: rejected.length,
        phoneNumbers: rejected.join(", "),
      });
      confirmRejectedPhones(i18n, question, () => void submit(() => save(true)));
    }, skipsPhoneCheck);

  const { banner, getError, submit } = useEntityForm({
    componentId,
    submitButtonId: "SubmitVendorForm",
    isEdit: !!stored,
    isDisabled: !!stored && Object.keys(form).length === 0,
    attachments: values.clientAttachments,
    errors: {
      name: values.name.trim() ? null : t("vendors-form::nameError", { vendor: labels.vendor.toLowerCase() }),
    },
    onSubmit: save,
  });

  function setContact(contact: VendorContactDraft, isRemoved = false) {
    const entry = contact.id || contact.localId ? contact : { ...contact, localId: getUuid() };
    onChangeForm(({ vendorContacts = [], attempt }) => {
      const index = vendorContacts.findIndex((other) => isSameContact(other, entry));
      if (isRemoved) return index < 0 ? {} : { vendorContacts: vendorContacts.toSpliced(index, 1) };
      if (index < 0) return { vendorContacts: [...vendorContacts, entry] };
      const earlier = attempt ? vendorContacts[index] : undefined;
      return {
        vendorContacts: vendorContacts.toSpliced(index, 1, { ...vendorContacts[index], ...entry, earlier }),
      };
    });
  }

  function editContact(contact: VendorContactDraft, changes: Partial<VendorContactDraft>) {
    const { id, localId } = contact;
    setContact({ ...(id ? { id, localId } : contact), ...changes });
    void navigation.popTo(componentId);
  }

  return (
    <VendorForm
      fields={fields}
      banner={banner}
      nameError={getError("name")}
      customFields={data?.me?.organization?.vendorCustomFields}
    >
      <VendorContactsList
        componentId={componentId}
        contacts={getShownContacts(defaultForm.vendorContacts, form.vendorContacts)}
        vendorId={stored?.id}
        permissions={permissions}
        onSetContacts={setContact}
        onEditContacts={editContact}
      />
      <Spacer.SmallBackgroundShade />
      <Rows>
        <LinkedEntityRows
          componentId={componentId}
          stored={stored}
          values={values}
          form={form}
          onChange={onChangeForm}
        />
        <FilesField {...fields.files} />
      </Rows>
    </VendorForm>
  );
}
