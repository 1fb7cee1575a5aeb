import type { PickedAsset, PickedLocation } from "#/data/pickedEntities";
import type { IVendorInput } from "#/data/schema.generated";
import type { Held } from "#/data/store/createFormSlice";
import type { VendorContactDraft } from "#/layouts/props/people";
import { getThumbnailAndAttachmentsForCreate } from "#/ui/attachments/attachmentsForMutation";
import type { AttachmentFields } from "#/ui/attachments/attachmentsOfForm";
import { getAttachmentChanges } from "#/ui/attachments/getAttachmentChanges";

export interface VendorFormValues extends AttachmentFields {
  name: string;
  description: string;
  color: string;
  locations: PickedLocation[];
  assets: PickedAsset[];
  vendorContacts?: VendorContactDraft[];
  /** By the id of their field. */
  customFieldValues: Record<string, string>;
}

/** Only the touched fields and, of contacts and custom fields, only the added and changed entries. */
export type VendorChanges = Held<VendorFormValues>;

export const EMPTY_VENDOR: VendorFormValues = {
  name: "",
  description: "",
  color: "",
  clientAttachments: [],
  thumbnailLocalId: null,
  locations: [],
  assets: [],
  vendorContacts: [],
  customFieldValues: {},
};

export const isSameContact = (one: VendorContactDraft, other: VendorContactDraft): boolean =>
  (!!one.localId && one.localId === other.localId) || (!!one.id && one.id === other.id);

const CONTACT_TEXTS = ["name", "role", "email", "phoneNumber", "extension"] as const;

const isAlike = (stored: VendorContactDraft, { earlier, ...contact }: VendorContactDraft): boolean =>
  CONTACT_TEXTS.every((field) => (stored[field] || "").trim() === (contact[field] || "").trim()) ||
  (!!earlier && isAlike(stored, earlier));

/**
 * Of a stored contact, the draft has only the changed fields. If the answer to an earlier try was lost, the vendor may have
 * an added contact already: then it gets its id.
 */
function withStored(contact: VendorContactDraft, stored: readonly VendorContactDraft[]): VendorContactDraft {
  if (contact.id) return { ...stored.find(({ id }) => id === contact.id), ...contact };
  return { ...contact, id: stored.find((other) => isAlike(other, contact))?.id };
}

/** Without those that a colleague has deleted meanwhile. */
function getChangedContacts(changes: VendorContactDraft[], stored: readonly VendorContactDraft[]) {
  // Whoever has made another person of a contact may add the former one again.
  const untouched = stored.filter((contact) => !changes.some(({ id }) => id === contact.id));
  return changes
    .filter(({ id }) => !id || stored.some((contact) => contact.id === id))
    .map((contact) => withStored(contact, contact.id ? stored : untouched));
}

export function getShownContacts(stored: VendorContactDraft[] = [], changes: VendorContactDraft[] = []) {
  const changed = getChangedContacts(changes, stored);
  return [...stored.filter((contact) => !changed.some((entry) => isSameContact(entry, contact))), ...changed];
}

/** Untouched fields stay undefined, so they aren't sent. */
const getCommonInput = (
  { name, description, color, locations, assets, vendorContacts, customFieldValues }: VendorChanges,
  vendorId?: number,
) => ({
  name,
  description,
  color,
  locationIds: locations?.map(({ id }) => id),
  assetIds: assets?.map(({ id }) => id),
  vendorContacts: vendorContacts?.map((contact) => toContactInput(contact, vendorId)),
  customFieldValues:
    customFieldValues &&
    Object.entries(customFieldValues).map(([id, value]) => ({ vendorFieldId: Number(id), value })),
});

const toContactInput = (
  { id, color, email, extension, name, phoneNumber, role }: VendorContactDraft,
  vendorId?: number,
) => ({ id, color, email, extension, name, phoneNumber, role, vendorId });

export function getNewVendor(changes: VendorChanges): IVendorInput {
  const input = getCommonInput(changes);
  return {
    ...input,
    ...getThumbnailAndAttachmentsForCreate({ clientAttachments: [], ...changes }),
    customFieldValues: input.customFieldValues?.filter(({ value }) => value),
  };
}

export const getVendorUpdate = (
  { vendorContacts, ...changes }: VendorChanges,
  vendorId: number,
  storedContacts: readonly VendorContactDraft[],
): IVendorInput => ({
  ...getCommonInput(
    { ...changes, vendorContacts: vendorContacts && getChangedContacts(vendorContacts, storedContacts) },
    vendorId,
  ),
  ...getAttachmentChanges(changes),
});
