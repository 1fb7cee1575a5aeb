/*
 * Serves parts, their lists and the changes to them. Organizations, assets and locations share
 * listParts, which drops rows that fail isThere, searches the rest and leaves sorting and paging
 * to pageByRelation. Creating and editing share partPatch, which turns the input into checked
 * column values. Restocking bypasses it, since it changes the stock by a difference and adds a
 * message about that to the part. Each mutation names the right it needs in its first argument.
 */
import type {
  IMutationArchivePartArgs,
  IMutationCreatePartArgs,
  IMutationEditPartArgs,
  IMutationRestockPartArgs,
  IPaginationInput,
  IPartInput,
  IPartQueryFilters,
  IPartQuerySorters,
} from "#/data/schema.generated";
import type { Context } from "../Context";
import { attachAll, filesOf, listAttachments } from "../rules/attachments";
import { addMessage } from "../changes/addMessage";
import { escalation } from "../changes/partMessages";
import type { AssetRow, LocationRow, OrganizationRow, PartRow } from "../data/rows";
import { mutation, refuse } from "../graphql/mutation";
import { fields, type Resolvers } from "../graphql/resolvers";
import { archived, created, fieldValues, freeText, given, own, ownId, ownIds, title } from "../rules/input";
import { page } from "../lists/page";
import { type Columns, pageByRelation } from "../lists/pageByRelation";
import { contains, nameKey } from "../lists/sort";
import { isThere } from "../rules/isThere";
import { tokenized } from "../rules/text";
import { threadOf } from "./messageThreads";
import { customValues } from "./typesAndFields";

interface PartListArgs {
  filters?: IPartQueryFilters | null;
  pagination?: IPaginationInput | null;
  sortBy?: IPartQuerySorters | null;
}

const columns: Columns<PartRow> = {
  relations: {
    ASSET_ID: ({ assetIds }) => assetIds,
    // Relations are lists of ids, so the single location is wrapped; a part without one gives a
    // list holding null.
    LOCATION: ({ locationId }) => [locationId],
    VENDOR_ID: ({ vendorIds }) => vendorIds,
  },
  keys: {
    // An empty key becomes null, the same value that a part without a unit cost or barcode gives
    // for those columns.
    AREA: ({ area }) => nameKey(area) || null,
    AVAILABLE_QUANTITY: ({ availableQuantity }) => availableQuantity,
    MINIMUM_QUANTITY: ({ minimumQuantity }) => minimumQuantity,
    UNIT_COST: ({ unitCost }) => unitCost,
    CREATED_AT: ({ createdAt }) => createdAt,
    UPDATED_AT: ({ updatedAt }) => updatedAt,
    SKU: ({ barcode }) => barcode,
    ID: ({ id }) => id,
  },
};

/**
 * A part is found when the query occurs in its name, its description or its barcode. Of the
 * filters only searchQuery is read; pageByRelation receives the sorting and paging arguments.
 */
function listParts(rows: readonly PartRow[], { filters, ...args }: PartListArgs) {
  const query = filters?.searchQuery;
  const found = rows.filter(
    (row) =>
      isThere(row) &&
      (contains(row.name, query) || contains(row.description, query) || contains(row.barcode ?? "", query)),
  );
  return pageByRelation(found, args, columns);
}

/** The parts of an asset or a location. */
const partsOf = (rowsOf: (id: number, context: Context) => readonly PartRow[]) =>
  fields<AssetRow | LocationRow>({
    // Uses the same isThere test as listParts, so that the count leaves out the same rows as the
    // list.
    partsCount: ({ id }, _, context) => rowsOf(id, context).filter(isThere).length,
    parts: ({ id }, args: PartListArgs, context) => listParts(rowsOf(id, context), args),
  });

/**
 * Null and absent values become 0, and -1 is refused under the path of its input field. A caller
 * for whom null has a meaning must test for it first, as partPatch does for the unit cost.
 */
function quantity(value: number | null | undefined, path: string): number {
  if (value != null && value < 0) refuse("This must not be below zero.", path, String(value));
  return value ?? 0;
}

/**
 * The part itself isn't written here, so a refused value leaves its row untouched. Creating passes
 * no earlier row, and the custom field values then start from an empty list.
 */
function partPatch(context: Context, input: IPartInput, before?: PartRow): Partial<PartRow> {
  const { db } = context;
  // Asking for a new barcode wins over one in the input: if nextId gives 57, the barcode is P-57.
  // Null clears the barcode and undefined leaves it out of the patch, which is why the spread
  // below compares with undefined.
  const barcode = input.generateNewBarcode ? `P-${db.nextId()}` : input.barcode;
  return {
    ...given("name", input.name, (value) => title(value)),
    ...given("description", input.description, (value) => freeText(value)),
    ...given("area", input.area, (value) => freeText(value, "area")),
    ...given("unitCost", input.unitCost, (value) => (value === null ? null : quantity(value, "unitCost"))),
    ...given("availableQuantity", input.availableQuantity, (value) => quantity(value, "availableQuantity")),
    ...given("minimumQuantity", input.minimumQuantity, (value) => quantity(value, "minimumQuantity")),
    ...given("locationId", input.locationId, ownId(context, db.locations, "locationId")),
    ...given("assetIds", input.assetIds, ownIds(context, db.assets, "assetIds")),
    ...given("teamIds", input.teamIds, ownIds(context, db.teams, "teamIds")),
    ...given("typeIds", input.typeIds, ownIds(context, db.types, "typeIds")),
    ...given("vendorIds", input.vendorIds, ownIds(context, db.vendors, "vendorIds")),
    ...(barcode !== undefined && { barcode }),
    ...filesOf(context, input),
    customFieldValues: fieldValues(
      context,
      "PART",
      before?.customFieldValues ?? [],
      input.customFieldValues?.map(({ partFieldId, value }) => ({ fieldId: partFieldId, value })),
    ),
  };
}

/**
 * Values for the columns that the input of a new part may leave out. Spreading copies only the
 * references to these arrays, so a row's lists must be replaced and not changed in place.
 */
const blank = {
  description: "",
  area: "",
  unitCost: null,
  availableQuantity: 0,
  minimumQuantity: 0,
  barcode: null,
  thumbnailId: null,
  attachmentIds: [],
  locationId: null,
  assetIds: [],
  teamIds: [],
  typeIds: [],
  vendorIds: [],
};

export const partResolvers: Resolvers = {
  Query: fields<unknown>({
    part: (_, { id }: { id: number }, context) => context.find(context.db.parts, id),
  }),

  Organization: fields<OrganizationRow>({
    parts: ({ id }, args: PartListArgs, { db }) => listParts(db.parts.of(id), args),
  }),

  Asset: partsOf((id, { db }) => db.partsOfAsset.get(id)),
  Location: partsOf((id, { db }) => db.partsOfLocation.get(id)),

  Part: fields<PartRow>({
    description: ({ description }, _, context) => tokenized(description, context),
    thumbnail: ({ thumbnailId }, _, { db }) => db.attachments.get(thumbnailId),
    attachments: listAttachments,
    creator: ({ creatorId }, _, { db }) => db.users.get(creatorId),
    location: ({ locationId }, _, { db }) => db.locations.get(locationId),
    assets: ({ assetIds }, _, { db }) => db.assets.many(assetIds),
    asset1: ({ assetIds }, _, { db }) => db.assets.get(assetIds[0]),
    assetsCount: ({ assetIds }) => assetIds.length,
    types: ({ typeIds }, _, { db }) => db.types.many(typeIds),
    teams: ({ teamIds }, _, { db }) => db.teams.many(teamIds),
    vendors: ({ vendorIds }, _, { db }) => db.vendors.many(vendorIds),
    // The part itself acts as the parent of the PartSku fields, which read the barcode and the
    // organization from it. Without a barcode there is nothing to show.
    sku: (part) => (part.barcode ? part : null),
    history: (part, _, context) => threadOf(context, "PART", part),
    customFieldValues: customValues("partFieldId"),
    canViewDetails: (_, __, { rights }) => rights.parts.view,
    // The answers for archiving, editing and restocking name the same rights as the mutations
    // archivePart, editPart and restockPart. They have to change together, or clients would offer
    // actions that are then refused.
    canArchive: (_, __, { rights }) => rights.parts.create,
    canEdit: (_, __, { rights }) => rights.parts.edit,
    canEditCost: (_, __, { rights }) => rights.parts.create,
    canRestock: (_, __, { rights }) => rights.parts.edit,
  }),

  PartSku: fields<PartRow>({
    sku: ({ barcode }) => barcode,
    // The present part is among the matches, so a barcode shared by three parts of the
    // organization gives three rows to page.
    parts: ({ organizationId, barcode }, _, { db }) =>
      page(db.parts.of(organizationId).filter((row) => row.barcode === barcode)),
  }),

  Mutation: fields<unknown>({
    createPart: mutation(
      ({ parts }) => parts.create,
      ({ input }: IMutationCreatePartArgs, context) => {
        const name = title(input.part?.name);
        const patch = partPatch(context, { ...input.part, name });
        // The order of the spreads matters: the patch comes last so that values from the input
        // replace the blank ones.
        return {
          part: context.db.parts.write({
            ...created(context),
            ...blank,
            name,
            customFieldValues: [],
            ...patch,
          }),
        };
      },
    ),
    editPart: mutation(
      ({ parts }) => parts.edit,
      ({ input }: IMutationEditPartArgs, context) => {
        const { parts } = context.db;
        const before = own(context, parts, input.partId);
        // The stored row goes along because its custom field values are the base for the new ones.
        const patch = partPatch(context, input.part ?? {}, before);
        return { part: parts.update(before, { ...patch, updatedAt: context.now() }) };
      },
    ),
    archivePart: mutation(
      ({ parts }) => parts.create,
      ({ partId, archive }: IMutationArchivePartArgs, context) => {
        const { parts } = context.db;
        return { part: parts.update(own(context, parts, partId), archived(context, archive)) };
      },
    ),
    restockPart: mutation(
      ({ parts }) => parts.edit,
      ({ input }: IMutationRestockPartArgs, context) => {
        const { db, userId } = context;
        const before = own(context, db.parts, input.partId);
        // The quantity is a difference and may be negative. With 10 in stock, 5 gives 15, -3 gives
        // 7 and -12 is refused. Zero and absent values are refused too, so no message tells of a
        // stock that didn't change.
        const change = input.restockQuantity ?? 0;
        if (change === 0) refuse("Please enter a quantity.", "restockQuantity");
        const availableQuantity = before.availableQuantity + change;
        if (availableQuantity < 0)
          refuse("There aren't that many in stock.", "restockQuantity", String(change));
        // Taken once, so that the part and its message carry the same time.
        const at = context.now();
        const part = db.parts.update(before, { availableQuantity, updatedAt: at });
        // The old stock and the escalation are both read from the row fetched before the update.
        // This relies on update leaving that object as it was.
        addMessage(db, {
          organizationId: part.organizationId,
          type: "SystemPartRestockedMessage",
          parentType: "PART",
          parentId: part.id,
          authorId: userId,
          createdAt: at,
          extra: {
            old: before.availableQuantity,
            new: availableQuantity,
            unitCost: null,
            reason: freeText(input.reason, "reason"),
            attachmentIds: attachAll(context, input.attachments),
            ...escalation(part, before.availableQuantity),
          },
        });
        return { part };
      },
    ),
  }),
};
