import type {
  IMutationArchiveVendorArgs,
  IMutationArchiveVendorContactArgs,
  IMutationCreateVendorArgs,
  IMutationCreateVendorContactArgs,
  IMutationEditVendorArgs,
  IMutationEditVendorContactArgs,
  IPaginationInput,
  IVendorContactInput,
  IVendorInput,
} from "#/data/schema.generated";
import type { Context } from "../Context";
import { filesOf, listAttachments } from "../rules/attachments";
import type { Table } from "../data/Table";
import type { AssetRow, LocationRow, OrganizationRow, VendorContactRow, VendorRow } from "../data/rows";
import { mutation, refuse } from "../graphql/mutation";
import { fields, type Resolvers } from "../graphql/resolvers";
import { archived, created, fieldValues, freeText, given, newRow, own, title } from "../rules/input";
import { page } from "../lists/page";
import { byName, contains } from "../lists/sort";
import { listTree, type TreeFilters } from "../lists/tree";
import { isThere } from "../rules/isThere";
import { isPhoneNumber } from "../rules/phoneNumber";
import { tokenized } from "../rules/text";
import { workOrderPage } from "./equipment";
import { customValues } from "./typesAndFields";

interface Listed<Filters = TreeFilters> {
  filters?: Filters | null;
  pagination?: IPaginationInput | null;
}

const FIRST_PAGE = { limit: 50 };
const COLORS = ["#1887fc", "#01c88c", "#ffaa2b", "#ff3835", "#855ef4"];

const contactsOf = ({ id }: VendorRow, { db }: Context) => db.contactsOfVendor.get(id).filter(isThere);

/** Links the vendor with exactly these rows. */
function linkVendor<Row extends AssetRow | LocationRow>(
  context: Context,
  table: Table<Row>,
  linked: readonly Row[],
  vendorId: number,
  ids: readonly number[],
): void {
  for (const row of linked) {
    if (!ids.includes(row.id)) {
      table.write({ ...row, vendorIds: row.vendorIds.filter((id) => id !== vendorId) });
    }
  }
  for (const id of ids) {
    const row = own(context, table, id);
    if (!row.vendorIds.includes(vendorId)) table.write({ ...row, vendorIds: [...row.vendorIds, vendorId] });
  }
}

function checkContact(
  { phoneNumber, email, name }: IVendorContactInput,
  skipsPhoneNumber?: boolean | null,
): void {
  if (phoneNumber && !skipsPhoneNumber && !isPhoneNumber(phoneNumber)) {
    refuse("This is no valid phone number.", "contact.phoneNumber", phoneNumber);
  }
  if (email && !email.includes("@")) refuse("This is no valid email address.", "email", email);
  if (name === "" && !email && !phoneNumber) refuse("Please name the contact.", "name");
}

const contactPatch = (input: IVendorContactInput): Partial<VendorContactRow> => ({
  ...given("name", input.name, (value) => freeText(value, "name")),
  ...given("role", input.role, (value) => freeText(value, "role")),
  ...given("email", input.email, (value) => freeText(value, "email")),
  ...given("phoneNumber", input.phoneNumber, (value) => freeText(value, "phoneNumber")),
  ...given("extension", input.extension, (value) => freeText(value, "extension")),
  ...given("color", input.color, (value) => value ?? COLORS[0]),
});

function saveContact(context: Context, vendorId: number, input: IVendorContactInput, skips?: boolean | null) {
  const { db } = context;
  checkContact(input, skips);
  const patch = contactPatch(input);
  if (input.id) {
    const before = own(context, db.vendorContacts, input.id);
    return db.vendorContacts.update(before, { ...patch, updatedAt: context.now() });
  }
  const base = newRow(context);
  const color = COLORS[base.id % COLORS.length] ?? "";
  return db.vendorContacts.write({
    ...base,
    vendorId,
    name: "",
    role: "",
    email: "",
    phoneNumber: "",
    extension: "",
    color,
    ...patch,
  });
}

function saveVendor(
  context: Context,
  before: VendorRow,
  input: IVendorInput,
  skips?: boolean | null,
): VendorRow {
  const { db } = context;
  const vendor = db.vendors.update(before, {
    ...given("name", input.name, (value) => title(value)),
    ...given("description", input.description, (value) => freeText(value)),
    ...given("color", input.color, (value) => value ?? before.color),
    ...filesOf(context, input),
    customFieldValues: fieldValues(
      context,
      "VENDOR",
      before.customFieldValues,
      input.customFieldValues?.map(({ vendorFieldId, value }) => ({ fieldId: vendorFieldId, value })),
    ),
    updatedAt: context.now(),
  });
  const { id } = vendor;
  if (input.assetIds) linkVendor(context, db.assets, db.assetsOfVendor.get(id), id, input.assetIds);
  if (input.locationIds)
    linkVendor(context, db.locations, db.locationsOfVendor.get(id), id, input.locationIds);
  for (const contact of input.vendorContacts ?? []) saveContact(context, id, contact, skips);
  return vendor;
}

export const vendorResolvers: Resolvers = {
  Query: fields<unknown>({
    vendor: (_, { id }: { id: number }, context) => context.find(context.db.vendors, id),
    vendorContact: (_, { id }: { id: number }, context) => context.find(context.db.vendorContacts, id),
  }),

  Organization: fields<OrganizationRow>({
    vendors: ({ id }, _, { db }) => byName(db.vendors.of(id)),
  }),

  Vendor: fields<VendorRow>({
    description: ({ description }, _, context) => tokenized(description, context),
    thumbnail: ({ thumbnailId }, _, { db }) => db.attachments.get(thumbnailId),
    attachments: listAttachments,
    creator: ({ creatorId }, _, { db }) => db.users.get(creatorId),
    customFieldValues: customValues("vendorFieldId"),
    emails: (vendor, _, context) => contactsOf(vendor, context).flatMap(({ email }) => email || []),
    phoneNumbers: (vendor, _, context) =>
      contactsOf(vendor, context).flatMap(({ phoneNumber }) => phoneNumber || []),
    vendorContacts: (vendor, { pagination }: Listed, context) =>
      page(contactsOf(vendor, context), pagination),
    workOrders: (vendor, { pagination }: Listed, context) =>
      workOrderPage(context, vendor.organizationId, context.db.workOrdersOfVendor.get(vendor.id), pagination),
    partsCount: ({ id }, _, { db }) => db.partsOfVendor.get(id).filter(isThere).length,
    parts: ({ id }, { filters, pagination }: Listed<{ searchQuery?: string }>, { db }) =>
      page(
        byName(
          db.partsOfVendor.get(id).filter((row) => isThere(row) && contains(row.name, filters?.searchQuery)),
        ),
        pagination,
      ),
    locationsCount: ({ id }, _, { db }) => db.locationsOfVendor.get(id).filter(isThere).length,
    locations: ({ id }, { filters, pagination }: Listed, { db }) =>
      listTree(db.locations, db.locationsOfVendor.get(id), filters, pagination ?? FIRST_PAGE),
    assetsCount: ({ id }, _, { db }) => db.assetsOfVendor.get(id).filter(isThere).length,
    assets: ({ id }, { filters, pagination }: Listed, { db }) =>
      listTree(db.assets, db.assetsOfVendor.get(id), filters, pagination ?? FIRST_PAGE),
    canEdit: (_, __, { rights }) => rights.vendors.edit,
    canArchive: (_, __, { rights }) => rights.vendors.edit,
    canCreateContacts: (_, __, { rights }) => rights.vendors.edit,
  }),

  VendorContact: fields<VendorContactRow>({
    phoneNumberNoExt: ({ phoneNumber }) => phoneNumber,
    vendor: ({ vendorId }, _, { db }) => db.vendors.get(vendorId),
  }),

  Mutation: fields<unknown>({
    createVendor: mutation(
      ({ vendors }) => vendors.create,
      ({ input }: IMutationCreateVendorArgs, context) => {
        const base = created(context);
        const color = COLORS[base.id % COLORS.length] ?? "";
        const name = title(input.vendor.name);
        const blank = { description: "", thumbnailId: null, attachmentIds: [], customFieldValues: [] };
        const vendor = context.db.vendors.write({ ...base, ...blank, name, color });
        return { vendor: saveVendor(context, vendor, input.vendor, input.skipContactPhoneNumberValidation) };
      },
    ),
    editVendor: mutation(
      ({ vendors }) => vendors.edit,
      ({ input }: IMutationEditVendorArgs, context) => {
        const before = own(context, context.db.vendors, input.vendorId);
        return { vendor: saveVendor(context, before, input.vendor, input.skipContactPhoneNumberValidation) };
      },
    ),
    archiveVendor: mutation(
      ({ vendors }) => vendors.edit,
      ({ vendorId, archive }: IMutationArchiveVendorArgs, context) => {
        const { vendors } = context.db;
        return { vendor: vendors.update(own(context, vendors, vendorId), archived(context, archive)) };
      },
    ),
    createVendorContact: mutation(
      ({ vendors }) => vendors.edit,
      ({ input }: IMutationCreateVendorContactArgs, context) => {
        const vendor = own(context, context.db.vendors, input.vendorContact.vendorId);
        saveContact(
          context,
          vendor.id,
          { ...input.vendorContact, id: null },
          input.skipPhoneNumberValidation,
        );
        return { vendor };
      },
    ),
    editVendorContact: mutation(
      ({ vendors }) => vendors.edit,
      ({ input }: IMutationEditVendorContactArgs, context) => {
        const { vendorId } = own(context, context.db.vendorContacts, input.vendorContactId);
        const contact = { ...input.vendorContact, id: input.vendorContactId };
        return { vendorContact: saveContact(context, vendorId, contact, input.skipPhoneNumberValidation) };
      },
    ),
    archiveVendorContact: mutation(
      ({ vendors }) => vendors.edit,
      ({ vendorContactId, archive }: IMutationArchiveVendorContactArgs, context) => {
        const { vendorContacts } = context.db;
        const before = own(context, vendorContacts, vendorContactId);
        return { vendorContact: vendorContacts.update(before, archived(context, archive)) };
      },
    ),
  }),
};
