import type {
  IAssetInput,
  ILocationInput,
  IMutationArchiveAssetArgs,
  IMutationArchiveLocationArgs,
  IMutationCreateAssetArgs,
  IMutationCreateLocationArgs,
  IMutationEditAssetArgs,
  IMutationEditLocationArgs,
  IPaginationInput,
} from "#/data/schema.generated";
import type { Context } from "../Context";
import { filesOf, listAttachments } from "../rules/attachments";
import type { Table } from "../data/Table";
import { blankEquipment } from "../data/newRows";
import type { AssetRow, LocationRow, OrganizationRow, WorkOrderRow } from "../data/rows";
import { mutation, refuse } from "../graphql/mutation";
import { fields, type Resolvers } from "../graphql/resolvers";
import { archived, created, fieldValues, freeText, given, own, ownId, ownIds, title } from "../rules/input";
import { lastUpdatedFirst } from "../lists/listWorkOrders";
import { page } from "../lists/page";
import { byName } from "../lists/sort";
import { type TreeFilters, listTree } from "../lists/tree";
import { isThere } from "../rules/isThere";
import { tokenized } from "../rules/text";
import { visibleWorkOrders } from "../rules/workOrders";
import { customValues } from "./typesAndFields";

interface Paged {
  pagination?: IPaginationInput | null;
}

/** The work orders of a thing, most recently changed first. */
export const workOrderPage = (
  { db, userId }: Context,
  organizationId: number,
  rows: readonly WorkOrderRow[],
  pagination?: IPaginationInput | null,
) =>
  page(
    lastUpdatedFirst(
      rows.filter((row) => isThere(row) && visibleWorkOrders(db, userId, organizationId)(row)),
    ),
    pagination,
  );

/** Fields that assets and locations resolve alike. */
const shared = fields<AssetRow | LocationRow>({
  description: ({ description }, _, context) => tokenized(description, context),
  thumbnail: ({ thumbnailId }, _, { db }) => db.attachments.get(thumbnailId),
  attachments: listAttachments,
  creator: ({ creatorId }, _, { db }) => db.users.get(creatorId),
  teams: ({ teamIds }, _, { db }) => db.teams.many(teamIds),
  vendors: ({ vendorIds }, _, { db }) => page(db.vendors.many(vendorIds)),
});

/** Nothing lies within itself. */
function parentId<Row extends AssetRow | LocationRow>(
  context: Context,
  table: Table<Row>,
  id: number | null,
) {
  return (value: number | null | undefined): number | null => {
    const parent = value ? own(context, table, value, "parentId") : null;
    for (let above: Row | undefined = parent ?? undefined; above; above = table.get(above.parentId)) {
      if (above.id === id) refuse("It can't lie within itself.", "parentId", String(value));
    }
    return parent?.id ?? null;
  };
}

function assetPatch(context: Context, input: IAssetInput, before?: AssetRow): Partial<AssetRow> {
  const { db } = context;
  const barcode = input.generateNewBarcode ? `A-${db.nextId()}` : input.barcode;
  return {
    ...given("name", input.name, (value) => title(value)),
    ...given("description", input.description, (value) => freeText(value)),
    ...given("locationId", input.locationId, ownId(context, db.locations, "locationId")),
    ...given("parentId", input.parentId, parentId(context, db.assets, before?.id ?? null)),
    ...given("typeIds", input.typeIds, ownIds(context, db.types, "typeIds")),
    ...given("teamIds", input.teamIds, ownIds(context, db.teams, "teamIds")),
    ...given("vendorIds", input.vendorIds, ownIds(context, db.vendors, "vendorIds")),
    ...filesOf(context, input),
    ...(barcode !== undefined && { barcode }),
    ...(input.customFieldValues && {
      customFieldValues: fieldValues(
        context,
        "ASSET",
        before?.customFieldValues ?? [],
        input.customFieldValues.map(({ assetFieldId, value }) => ({ fieldId: assetFieldId, value })),
      ),
    }),
  };
}

function locationPatch(context: Context, input: ILocationInput, before?: LocationRow): Partial<LocationRow> {
  const { db } = context;
  return {
    ...given("name", input.name, (value) => title(value)),
    ...given("address", input.address, (value) => freeText(value, "address")),
    ...given("description", input.description, (value) => freeText(value)),
    ...given("parentId", input.parentId, parentId(context, db.locations, before?.id ?? null)),
    ...given("teamIds", input.teamIds, ownIds(context, db.teams, "teamIds")),
    ...given("vendorIds", input.vendorIds, ownIds(context, db.vendors, "vendorIds")),
    ...filesOf(context, input),
    ...(input.customFieldValues && {
      customFieldValues: fieldValues(
        context,
        "LOCATION",
        before?.customFieldValues ?? [],
        input.customFieldValues.map(({ locationFieldId, value }) => ({ fieldId: locationFieldId, value })),
      ),
    }),
  };
}

const GENERAL = "General";

/** Every asset stands somewhere, if only in the organization's general location. */
function generalLocation(context: Context): number {
  const { db, organizationId } = context;
  const known = db.locations
    .of(organizationId ?? 0)
    .find(({ name, archivedAt }) => name === GENERAL && !archivedAt);
  if (known) return known.id;
  return db.locations.write({
    ...created(context),
    ...blankEquipment,
    name: GENERAL,
    address: "",
    quickCreated: false,
  }).id;
}

/** After the first of its kind, the client offers what to do next. */
const nextSteps = (rows: readonly unknown[], actions: readonly string[]) =>
  rows.length === 1 ? actions.map((action) => ({ action, isComplete: false })) : [];

export const equipmentResolvers: Resolvers = {
  Query: fields<unknown>({
    asset: (_, { id }: { id: number }, context) => context.find(context.db.assets, id),
    location: (_, { id }: { id: number }, context) => context.find(context.db.locations, id),
  }),

  Organization: fields<OrganizationRow>({
    assets2: ({ id }, { filters, pagination }: Paged & { filters?: TreeFilters }, { db }) =>
      listTree(db.assets, db.assets.of(id), filters, pagination),
    locations2: ({ id }, { filters, pagination }: Paged & { filters?: TreeFilters }, { db }) =>
      listTree(db.locations, db.locations.of(id), filters, pagination),
    assetsCount: ({ id }, _, { db }) => db.assets.of(id).filter(isThere).length,
    barcode: ({ id: organizationId }, { barcode }: { barcode: string }, { db }) => {
      const carries = (row: { barcode: string | null }) => row.barcode === barcode;
      const owners = [
        ...db.assets.of(organizationId).map((row) => ({ __typename: "Asset", ...row })),
        ...db.parts.of(organizationId).map((row) => ({ __typename: "PartSku", ...row })),
      ].filter(carries);
      // The label of a deleted one may have been given to another.
      const parent = owners.find(isThere) ?? owners[0];
      return parent ? { id: parent.id, barcode, parent } : null;
    },
  }),

  Asset: {
    ...shared,
    ...fields<AssetRow>({
      location: ({ locationId }, _, { db }) => db.locations.get(locationId),
      parent: ({ parentId: parent }, _, { db }) => db.assets.get(parent),
      childrenCount: ({ id }, _, { db }) => db.assetsOfParent.get(id).filter(isThere).length,
      children: ({ id }, { pagination }: Paged, { db }) =>
        page(byName(db.assetsOfParent.get(id).filter(isThere)), pagination),
      barcode: ({ id, barcode }) => (barcode ? { id, barcode } : null),
      types: ({ typeIds }, _, { db }) => db.types.many(typeIds),
      customFieldValues: customValues("assetFieldId"),
      workOrders: (row, { pagination }: Paged, context) =>
        workOrderPage(context, row.organizationId, context.db.workOrdersOfAsset.get(row.id), pagination),
      canArchive: (_, __, { rights }) => rights.assets.edit,
      canEdit: (_, __, { rights }) => rights.assets.edit,
    }),
  },

  Location: {
    ...shared,
    ...fields<LocationRow>({
      parent: ({ parentId: parent }, _, { db }) => db.locations.get(parent),
      childrenCount: ({ id }, _, { db }) => db.locationsOfParent.get(id).filter(isThere).length,
      children: ({ id }, { pagination }: Paged, { db }) =>
        page(byName(db.locationsOfParent.get(id).filter(isThere)), pagination),
      assetsCount: ({ id }, _, { db }) => db.assetsOfLocation.get(id).filter(isThere).length,
      assets2: ({ id }, { pagination }: Paged, { db }) =>
        page(byName(db.assetsOfLocation.get(id).filter(isThere)), pagination),
      customFieldValues: customValues("locationFieldId"),
      workOrders: (row, { pagination }: Paged, context) =>
        workOrderPage(context, row.organizationId, context.db.workOrdersOfLocation.get(row.id), pagination),
      canArchive: (_, __, { rights }) => rights.locations.edit,
      canEdit: (_, __, { rights }) => rights.locations.edit,
    }),
  },

  Mutation: fields<unknown>({
    createAsset: mutation(
      ({ assets }) => assets.create,
      ({ input }: IMutationCreateAssetArgs, context) => {
        const { db } = context;
        const patch = assetPatch(context, { ...input.asset, name: title(input.asset?.name) });
        const parent = db.assets.get(patch.parentId);
        const locationId = patch.locationId ?? parent?.locationId ?? generalLocation(context);
        const asset = db.assets.write({
          ...created(context),
          ...blankEquipment,
          name: "",
          barcode: null,
          typeIds: [],
          quickCreated: input.isQuickCreate ?? false,
          ...patch,
          locationId,
        });
        const actions = nextSteps(db.assets.of(asset.organizationId), [
          "SetLocation",
          "SetTeams",
          "CreateWorkOrder",
        ]);
        return { asset, successInstanceModalActions: actions };
      },
    ),
    editAsset: mutation(
      ({ assets }) => assets.edit,
      ({ input }: IMutationEditAssetArgs, context) => {
        const { db } = context;
        const before = own(context, db.assets, input.assetId);
        const patch = assetPatch(context, input.asset ?? {}, before);
        const locationId =
          patch.locationId === null ? generalLocation(context) : (patch.locationId ?? before.locationId);
        const updatedAt = context.now();
        const asset = db.assets.update(before, { ...patch, locationId, quickCreated: false, updatedAt });
        // A meter is where its asset is.
        for (const meter of db.metersOfAsset.get(asset.id)) db.meters.update(meter, { locationId });
        return { asset, oldParent: db.assets.get(before.parentId) };
      },
    ),
    archiveAsset: mutation(
      ({ assets }) => assets.edit,
      ({ assetId, archive }: IMutationArchiveAssetArgs, context) => {
        const { assets } = context.db;
        return { asset: assets.update(own(context, assets, assetId), archived(context, archive)) };
      },
    ),
    createLocation: mutation(
      ({ locations }) => locations.create,
      ({ input }: IMutationCreateLocationArgs, context) => {
        const { db } = context;
        const location = db.locations.write({
          ...created(context),
          ...blankEquipment,
          name: "",
          address: "",
          quickCreated: input.isQuickCreate ?? false,
          ...locationPatch(context, { ...input.location, name: title(input.location?.name) }),
        });
        const actions = ["SetTeams", "SetVendors", "CreateWorkOrder"];
        return {
          location,
          successInstanceModalActions: nextSteps(db.locations.of(location.organizationId), actions),
        };
      },
    ),
    editLocation: mutation(
      ({ locations }) => locations.edit,
      ({ input }: IMutationEditLocationArgs, context) => {
        const { db } = context;
        const before = own(context, db.locations, input.locationId);
        const patch = locationPatch(context, input.location ?? {}, before);
        const location = db.locations.update(before, {
          ...patch,
          quickCreated: false,
          updatedAt: context.now(),
        });
        return { location, oldParent: db.locations.get(before.parentId) };
      },
    ),
    archiveLocation: mutation(
      ({ locations }) => locations.edit,
      ({ locationId, archive }: IMutationArchiveLocationArgs, context) => {
        const { locations } = context.db;
        return {
          location: locations.update(own(context, locations, locationId), archived(context, archive)),
        };
      },
    ),
  }),
};
