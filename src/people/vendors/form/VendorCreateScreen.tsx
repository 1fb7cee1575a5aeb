import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { createOnce, isNamed } from "#/data/graphql/late/createOnce";
import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { getOtherForms } from "#/data/store/otherForm";
import type { PropsOf } from "#/layouts/screens";
import { HOME_TAB_ID } from "#/layouts/tabs";
import { getVendorDetails } from "#/layouts/vendors";
import { Analytics } from "#/outside/Analytics";
import { getRandomAccentColor } from "#/people/colors/accentColors";
import { addToVendorList } from "#/people/vendors/data/addToVendorList";
import { VendorDetailsQueryDocument } from "#/people/vendors/details/VendorDetailsQuery.generated";
import { CreateVendorDocument } from "#/people/vendors/form/CreateVendor.generated";
import { EditVendorDocument } from "#/people/vendors/form/EditVendor.generated";
import type { OnPhoneError } from "#/people/vendors/contacts/rejectedPhones";
import { VendorEditQueryDocument } from "#/people/vendors/form/VendorEditQuery.generated";
import { VendorFormContainer } from "#/people/vendors/form/VendorFormContainer";
import {
  EMPTY_VENDOR,
  getNewVendor,
  getVendorUpdate,
  type VendorFormValues,
} from "#/people/vendors/form/vendorValues";
import { VendorListQueryDocument } from "#/people/vendors/list/VendorListQuery.generated";
import { navigation } from "#/platform/navigation/navigation";
import { useDraft } from "#/ui/entities/useDraft";

type Props = PropsOf<"screens.vendor.create">;

const permissions = { canArchive: true, canCreateContacts: true, canEdit: true };

export function VendorCreateScreen({ componentId, defaultName = "", onDone }: Props) {
  const [color] = useState(getRandomAccentColor);
  const { saveDraft, ...draft } = useDraft(getOtherForms<VendorFormValues>(), "new-vendor", {
    start: defaultName ? { name: defaultName } : {},
  });
  const apollo = useApolloClient();
  const [editVendor] = useZLMutation(EditVendorDocument);
  const [createVendor] = useZLMutation(CreateVendorDocument, {
    update: (cache, { data }) => addToVendorList(cache, data?.createVendor?.vendor),
  });

  async function create(onError: OnPhoneError, skipContactPhoneNumberValidation?: boolean) {
    const vendor = getNewVendor({ color, ...draft.form });
    const input = {
      vendor,
      organizationId: getCurrentOrganizationId() ?? 0,
      skipContactPhoneNumberValidation,
    };
    const pending = createOnce(draft, vendor, {
      async findAlike({ name }, errand) {
        const { me } = await errand.query(VendorListQueryDocument, {});
        return (me?.organization?.vendors ?? []).filter(isNamed(name));
      },
      getCreator: async ({ id }, errand) =>
        (await errand.query(VendorDetailsQueryDocument, { id })).vendor?.creator,
      send: () => createVendor({ variables: { input } }),
      async edit({ id: vendorId }, changes) {
        // It has the contacts that were sent with it.
        const made = await apollo.query({
          query: VendorEditQueryDocument,
          variables: { id: vendorId },
          fetchPolicy: "no-cache",
        });
        const { vendorContacts } = getVendorUpdate(
          { vendorContacts: changes.vendorContacts ? draft.form.vendorContacts : undefined },
          vendorId,
          made.data?.vendor?.vendorContacts?.data ?? [],
        );
        const { data } = await editVendor({
          variables: {
            input: { vendorId, vendor: { ...changes, vendorContacts }, skipContactPhoneNumberValidation },
          },
        });
        return data?.editVendor;
      },
      toAnswer: (outcome, made) => ({ data: { createVendor: { ...outcome, vendor: made } } }),
    });
    const created = (await saveDraft(runSingleMutation(pending, { requires: "vendor", onError })))?.vendor;
    if (!created) return;
    Analytics.trackMutation("vendor.create", {
      hasDescription: !!vendor.description,
      hasThumbnail: !!vendor.thumbnail,
      hasAttachments: !!vendor.attachments?.length,
      hasLocations: !!vendor.locationIds?.length,
      hasAssets: !!vendor.assetIds?.length,
      customFieldValueCount: vendor.customFieldValues?.length ?? 0,
    });
    if (!(await navigation.close(componentId, { waitsForReturn: !!onDone }))) return;
    if (onDone) onDone(created);
    else await navigation.push(HOME_TAB_ID.TAB_SETTINGS, getVendorDetails(created.id));
  }

  return (
    <VendorFormContainer
      {...draft}
      componentId={componentId}
      defaultForm={{ ...EMPTY_VENDOR, color }}
      permissions={permissions}
      onSubmit={create}
    />
  );
}
