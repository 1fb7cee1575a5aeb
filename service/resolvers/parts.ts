import type {
  IMutationArchivePartArgs,
  IMutationCreatePartArgs,
  IMutationCreatePartTypeArgs,
  IMutationEditPartArgs,
  IMutationRestockPartArgs,
  IPaginationInput,
  IPartInput,
  IPartQueryFilters,
  IPartQuerySorters,
} from "#/data/schema.generated";
import type { Context } from "../Context";
import { attachAll, filesOf } from "../rules/attachments";
import { addMessage } from "../changes/addMessage";
import { escalation } from "../changes/partMessages";
import type { AssetRow, LocationRow, OrganizationRow, PartRow } from "../data/rows";
import { mutation, refuse } from "../graphql/mutation";
import { fields, type Resolvers } from "../graphql/resolvers";
import { archived, created, fieldValues, freeText, given, own, ownId, ownIds, title } from "../rules/input";
import { type Page, page } from "../lists/page";
import { type SortKey, contains, nameKey, sort } from "../lists/sort";
import { isThere } from "../rules/isThere";
import { tokenized } from "../rules/text";
import { customValues } from "./equipment";
import { threadOf } from "./messageThreads";

interface PartListArgs {
  filters?: IPartQueryFilters | null;
  pagination?: IPaginationInput | null;
  sortBy?: IPartQuerySorters | null;
}

/** A row of a list that was sorted by its relation to something. */
type ListedPart = PartRow & { isRelevantToSortableColumn?: boolean };

const relations: Record<string, (row: PartRow) => readonly (number | null)[]> = {
  ASSET_ID: ({ assetIds }) => assetIds,
  LOCATION: ({ locationId }) => [locationId],
  VENDOR_ID: ({ vendorIds }) => vendorIds,
};

const columns: Record<string, (row: PartRow) => SortKey> = {
  NAME: ({ name }) => nameKey(name),
  AREA: ({ area }) => nameKey(area) || null,
  AVAILABLE_QUANTITY: ({ availableQuantity }) => availableQuantity,
  MINIMUM_QUANTITY: ({ minimumQuantity }) => minimumQuantity,
  UNIT_COST: ({ unitCost }) => unitCost,
  CREATED_AT: ({ createdAt }) => createdAt,
  UPDATED_AT: ({ updatedAt }) => updatedAt,
  SKU: ({ barcode }) => barcode,
  ID: ({ id }) => id,
};

const related = ({ column, value }: { column: string; value?: string | null }) => {
  const valuesOf = relations[column];
  return value && valuesOf ? (row: PartRow) => valuesOf(row).includes(Number(value)) : null;
};

/** By the sorters, then by name. A sorter with a value puts first what has to do with it. */
function listParts(
  rows: readonly PartRow[],
  { filters, pagination, sortBy }: PartListArgs,
): Page<ListedPart> {
  const query = filters?.searchQuery;
  const found = rows.filter(
    (row) =>
      isThere(row) &&
      (contains(row.name, query) || contains(row.description, query) || contains(row.barcode ?? "", query)),
  );
  const sorters = [...(sortBy?.sorters ?? []), { column: "NAME", direction: "ASC" as const }];
  const tests = new Map<string, ReturnType<typeof related>>(
    sorters.map((sorter) => [sorter.column, related(sorter)]),
  );
  const sorted = sort(
    found,
    sorters,
    (row, column) => tests.get(column)?.(row) ?? columns[column]?.(row) ?? null,
  );
  const [first] = sorters;
  const isRelevant = first && related(first);
  const result = page(sorted, pagination);
  if (!isRelevant) return result;
  return {
    ...result,
    data: result.data.map((row) => ({ ...row, isRelevantToSortableColumn: isRelevant(row) })),
  };
}

/** The parts of an asset or a location. */
const partsOf = (rowsOf: (id: number, context: Context) => readonly PartRow[]) =>
  fields<AssetRow | LocationRow>({
    partsCount: ({ id }, _, context) => rowsOf(id, context).filter(isThere).length,
    parts: ({ id }, args: PartListArgs, context) => listParts(rowsOf(id, context), args),
  });

function quantity(value: number | null | undefined, path: string): number {
  if (value != null && value < 0) refuse("This must not be below zero.", path, String(value));
  return value ?? 0;
}

function partPatch(context: Context, input: IPartInput, before?: PartRow): Partial<PartRow> {
  const { db } = context;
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
    partTypes: ({ id }, _, { db }) =>
      db.types
        .of(id)
        .filter(({ kind }) => kind === "PART")
        .toSorted((a, b) => a.label.localeCompare(b.label)),
    partCustomFields: ({ id }, _, { db }) => db.customFields.of(id).filter(({ kind }) => kind === "PART"),
  }),

  Asset: partsOf((id, { db }) => db.partsOfAsset.get(id)),
  Location: partsOf((id, { db }) => db.partsOfLocation.get(id)),

  Part: fields<ListedPart>({
    description: ({ description }, _, context) => tokenized(description, context),
    thumbnail: ({ thumbnailId }, _, { db }) => db.attachments.get(thumbnailId),
    attachments: ({ thumbnailId, attachmentIds }, _, { db }) =>
      db.attachments.many([...(thumbnailId ? [thumbnailId] : []), ...attachmentIds]),
    creator: ({ creatorId }, _, { db }) => db.users.get(creatorId),
    location: ({ locationId }, _, { db }) => db.locations.get(locationId),
    assets: ({ assetIds }, _, { db }) => db.assets.many(assetIds),
    asset1: ({ assetIds }, _, { db }) => db.assets.get(assetIds[0]),
    assetsCount: ({ assetIds }) => assetIds.length,
    types: ({ typeIds }, _, { db }) => db.types.many(typeIds),
    teams: ({ teamIds }, _, { db }) => db.teams.many(teamIds),
    vendors: ({ vendorIds }, _, { db }) => db.vendors.many(vendorIds),
    sku: (part) => (part.barcode ? part : null),
    history: (part, _, context) => threadOf(context, "PART", part),
    customFieldValues: customValues("partFieldId"),
    canViewDetails: (_, __, { rights }) => rights.parts.view,
    canArchive: (_, __, { rights }) => rights.parts.create,
    canEdit: (_, __, { rights }) => rights.parts.edit,
    canEditCost: (_, __, { rights }) => rights.parts.create,
    canRestock: (_, __, { rights }) => rights.parts.edit,
  }),

  PartSku: fields<PartRow>({
    sku: ({ barcode }) => barcode,
    parts: ({ organizationId, barcode }, _, { db }) =>
      page(db.parts.of(organizationId).filter((row) => row.barcode === barcode)),
  }),

  Mutation: fields<unknown>({
    createPart: mutation(
      ({ parts }) => parts.create,
      ({ input }: IMutationCreatePartArgs, context) => {
        const name = title(input.part?.name);
        const patch = partPatch(context, { ...input.part, name });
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
        const change = input.restockQuantity ?? 0;
        if (change === 0) refuse("Please enter a quantity.", "restockQuantity");
        const availableQuantity = before.availableQuantity + change;
        if (availableQuantity < 0)
          refuse("There aren't that many in stock.", "restockQuantity", String(change));
        const at = context.now();
        const part = db.parts.update(before, { availableQuantity, updatedAt: at });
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
    createPartType: mutation(
      ({ partTypes }) => partTypes.create,
      ({ input }: IMutationCreatePartTypeArgs, context) => {
        const label = title(input.type?.label, "label");
        const { id, organizationId } = created(context);
        return { type: context.db.types.write({ id, organizationId, kind: "PART", label }) };
      },
    ),
  }),
};
