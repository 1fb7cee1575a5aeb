import { useRef } from "react";
import { useApolloClient } from "@apollo/client/react";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { getOtherForms } from "#/data/store/otherForm";
import type { PropsOf } from "#/layouts/screens";
import { getContactPermissions } from "#/people/vendors/contacts/getContactPermissions";
import { EditVendorDocument } from "#/people/vendors/form/EditVendor.generated";
import {
  type IVendorEditQuery,
  VendorEditQueryDocument,
} from "#/people/vendors/form/VendorEditQuery.generated";
import type { OnPhoneError } from "#/people/vendors/contacts/rejectedPhones";
import { VendorFormContainer } from "#/people/vendors/form/VendorFormContainer";
import { loadChangedLinks } from "#/people/vendors/form/loadAllLinked";
import {
  getVendorUpdate,
  type VendorChanges,
  type VendorFormValues,
} from "#/people/vendors/form/vendorValues";
import { navigation } from "#/platform/navigation/navigation";
import { getThumbnailLocalIdAndClientAttachmentsForEdit } from "#/ui/attachments/attachmentsOfForm";
import { findOvertaken } from "#/ui/entities/findOvertaken";
import { refuseDeleted } from "#/ui/entities/refuseDeleted";
import { useDraft } from "#/ui/entities/useDraft";
import { useMergedDraft } from "#/ui/entities/useMergedDraft";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

const getDefaultForm = (vendor: NonNullable<IVendorEditQuery["vendor"]>): VendorFormValues => ({
  ...getThumbnailLocalIdAndClientAttachmentsForEdit(vendor),
  name: vendor.name,
  description: vendor.description?.text ?? "",
  color: vendor.color ?? "",
  locations: vendor.locations?.data ?? [],
  assets: vendor.assets?.data ?? [],
  vendorContacts: vendor.vendorContacts?.data ?? [],
  customFieldValues: Object.fromEntries(
    vendor.customFieldValues.map(({ vendorFieldId, value }) => [vendorFieldId, value ?? ""]),
  ),
});

export function VendorEditScreen({ componentId, vendorId }: PropsOf<"screens.vendor.edit">) {
  const { data, ...request } = useZLQuery(VendorEditQueryDocument, { variables: { id: vendorId } });
  const { saveDraft, ...held } = useDraft(getOtherForms<VendorFormValues>(), `vendor-${vendorId}`);
  const apollo = useApolloClient();
  const [editVendor] = useZLMutation(EditVendorDocument);
  const vendor = data?.vendor;
  /** Contacts that a colleague has changed or deleted, too, as the person has been shown them. */
  const told = useRef(new Map<number | undefined, object>());
  const { sendMerged, ...draft } = useMergedDraft(
    held,
    {
      data,
      refetch: async () => {
        const { data: fresh, error } = await request.refetch();
        const links = fresh && (await loadChangedLinks(apollo, vendorId, held.form));
        return { data: fresh && { ...fresh, links }, error };
      },
    },
    // The draft holds only the contacts that were changed, and only those are sent.
    ({ vendor: stored, links }: IVendorEditQuery & { links?: VendorChanges }) =>
      stored && {
        ...getDefaultForm(stored),
        ...links,
        vendorContacts: stored.vendorContacts ? [] : undefined,
      },
  );

  function save(onError: OnPhoneError, skipContactPhoneNumberValidation?: boolean) {
    const pending = sendMerged(async (merged, latest) => {
      const contacts = (latest?.vendor ?? vendor)?.vendorContacts?.data ?? [];
      for (const contact of merged.vendorContacts ?? []) {
        const { id, base = {} } = contact;
        const theirs = contacts.find((other) => other.id === id);
        if (id && !theirs && !told.current.has(id)) {
          told.current.set(id, base);
          return refuseDeleted({ ...base, ...contact }.name ?? "");
        }
        const overtaken = findOvertaken<object>(
          `contact-${id}`,
          told.current.get(id) ?? base,
          [contact],
          theirs ?? {},
        );
        if (overtaken) {
          told.current.set(id, overtaken.base);
          return { error: overtaken.error };
        }
      }
      const changes = getVendorUpdate(merged, vendorId, contacts);
      return editVendor({
        variables: { input: { vendor: changes, vendorId, skipContactPhoneNumberValidation } },
      });
    });
    return saveDraft(
      runSingleMutation(pending, {
        onError,
        onSuccess: () => void navigation.close(componentId),
      }),
    );
  }

  return (
    <StandardQueryHandlerContainer componentId={componentId} {...request}>
      {() =>
        vendor && (
          <VendorFormContainer
            {...draft}
            componentId={componentId}
            stored={vendor}
            defaultForm={getDefaultForm(vendor)}
            permissions={getContactPermissions(vendor)}
            onSubmit={save}
          />
        )
      }
    </StandardQueryHandlerContainer>
  );
}
