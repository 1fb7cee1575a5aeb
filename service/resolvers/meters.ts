/*
 * Serves meters with their readings, their triggers and the work order templates that triggers
 * use. Mutations turn the input into patches that are laid over defaults when a row is created and
 * over the stored row when it is edited. A trigger belongs to one meter and points to one
 * template, so creating a trigger writes the template first and then works out the next trigger
 * value from the latest reading. Lists are filtered before they are cut into pages.
 */
import type {
  IFormInput,
  IMeterInput,
  IMeterQueryFilters,
  IMeterQuerySorters,
  IMeterTriggerInput,
  IMeterTriggerQueryFilters,
  IMutationArchiveMeterArgs,
  IMutationArchiveMeterReadingArgs,
  IMutationArchiveMeterTriggerArgs,
  IMutationCopyMeterArgs,
  IMutationCreateMeterArgs,
  IMutationCreateMeterReadingArgs,
  IMutationCreateMeterTriggerArgs,
  IMutationEditMeterArgs,
  IMutationEditMeterReadingArgs,
  IMutationEditMeterTriggerArgs,
  IMutationEditWorkOrderTemplateArgs,
  IPaginationInput,
  IWorkOrderTemplateInput,
} from "#/data/schema.generated";
import type { Context } from "../Context";
import { attachAll, filesOf, listAttachments } from "../rules/attachments";
import type {
  AssetRow,
  LocationRow,
  MeterReadingRow,
  MeterRow,
  MeterTriggerRow,
  OrganizationRow,
  WorkOrderTemplateRow,
} from "../data/rows";
import { toFields } from "../rules/formInput";
import { mutation, refuse } from "../graphql/mutation";
import { fields, type Resolvers } from "../graphql/resolvers";
import {
  archived,
  created,
  freeText,
  given,
  memberIds,
  newRow,
  own,
  ownId,
  ownIds,
  title,
} from "../rules/input";
import { isOneOf } from "../lists/isOneOf";
import { page } from "../lists/page";
import { type Columns, pageByRelation } from "../lists/pageByRelation";
import { contains } from "../lists/sort";
import { isThere } from "../rules/isThere";
import { followingValue, nextReadingAt, readingsOf, recordReading } from "../rules/meters";
import { access } from "../rules/text";
import { saveTemplate } from "./procedures";
import { workOrderLinks } from "./workOrderLinks";

interface MeterListArgs {
  filters?: IMeterQueryFilters | null;
  pagination?: IPaginationInput | null;
  sortBy?: IMeterQuerySorters | null;
}

/**
 * The relation getters return lists, but a meter has at most one asset and one location, so each
 * list has a single entry, which is null where nothing is set.
 */
const columns: Columns<MeterRow> = {
  relations: {
    ASSET_ID: ({ assetId }) => [assetId],
    LOCATION_ID: ({ locationId }) => [locationId],
  },
  keys: { CREATED_AT: ({ createdAt }) => createdAt },
};

/**
 * Only the filters are used up here; paging and sorting travel on in args. Without a list of
 * types, meters of every measurement type are kept.
 */
function listMeters(rows: readonly MeterRow[], { filters, ...args }: MeterListArgs) {
  const found = rows.filter(
    (row) =>
      isThere(row) &&
      contains(row.name, filters?.searchQuery) &&
      (!filters?.types || isOneOf(filters.types, row.measurementType)),
  );
  return pageByRelation(found, args, columns);
}

/**
 * Assets and locations share these fields and differ only in how their meters are looked up. The
 * count takes no filters, so it can be higher than the number of meters a filtered list finds.
 */
const metersOf = (rowsOf: (id: number, context: Context) => readonly MeterRow[]) =>
  fields<AssetRow | LocationRow>({
    metersCount: ({ id }, _, context) => rowsOf(id, context).filter(isThere).length,
    meters: ({ id }, args: MeterListArgs, context) => listMeters(rowsOf(id, context), args),
  });

/** Open work orders that ask for a reading or that a trigger of the meter has made. */
const upcoming = ({ db }: Context, { id, organizationId }: MeterRow) =>
  db.workOrders
    .of(organizationId)
    .filter(
      (row) =>
        isThere(row) &&
        row.status !== "DONE" &&
        (db.meterTriggers.get(row.triggerId)?.meterId === id ||
          (db.forms.get(row.formId)?.rows.some(({ meterId }) => meterId === id) ?? false)),
    )
    .toSorted((a, b) => ((a.dueDate?.date ?? "~") < (b.dueDate?.date ?? "~") ? -1 : 1));

/**
 * Suggestions only: allowOtherUnits is true in the answer, and meterPatch checks no unit against
 * this list. Each unit serves as both value and label.
 */
const units = [
  ["Distance", ["km", "mi", "m"]],
  ["Time", ["hours", "minutes", "cycles"]],
  ["Temperature", ["°C", "°F"]],
  ["Pressure", ["bar", "psi"]],
  ["Energy and volume", ["kWh", "m³", "l"]],
] as const;

function meterPatch(context: Context, input: IMeterInput): Partial<MeterRow> {
  const { db } = context;
  // Holds entries just for fields that were sent, so an edit leaves the others alone. For the
  // reading frequency, a value without a type clears it, and an interval that is missing or 0
  // becomes 1. A new frequency gets a new id each time, even if nothing about it has changed.
  return {
    ...given("name", input.name, (value) => title(value)),
    ...given("unit", input.unit, (value) => title(value, "unit")),
    ...given("measurementType", input.measurementType, (value) => value ?? "MANUAL"),
    ...given("readingFrequency", input.readingFrequency, (value) =>
      value?.type ? { id: db.nextId(), type: value.type, interval: value.interval || 1 } : null,
    ),
    ...given("assetId", input.assetId, ownId(context, db.assets, "assetId")),
    ...given("locationId", input.locationId, ownId(context, db.locations, "locationId")),
    ...filesOf(context, input),
  };
}

/**
 * The loose comparison catches null and undefined but lets 0 through, which is a proper reading.
 */
function toValue(value: number | null | undefined): number {
  if (value == null) refuse("Please enter a reading.", "value");
  return value;
}

/**
 * Null and undefined differ for some fields. A null condition, numerator or denominator is turned
 * into undefined and so leaves the stored value alone, whereas a null name becomes an empty text
 * and a null amount is refused by toValue. Data points of null and 4 therefore change the
 * denominator only.
 */
const triggerPatch = (input: IMeterTriggerInput): Partial<MeterTriggerRow> => ({
  ...given("name", input.name, (value) => value ?? ""),
  ...given("amount", input.amount, toValue),
  ...given("condition", input.condition ?? undefined, (value) => value),
  ...given("nextTriggerValue", input.nextTriggerValue, (value) => value),
  ...given("period", input.period, (value) => value),
  ...given("numerator", input.dataPoints?.numerator ?? undefined, (value) => value),
  ...given("denominator", input.dataPoints?.denominator ?? undefined, (value) => value),
});

function templatePatch(context: Context, input: IWorkOrderTemplateInput): Partial<WorkOrderTemplateRow> {
  const { db } = context;
  // Templates have no thumbnail field, so a thumbnail is stored as the first attachment: thumbnail
  // 7 with attachments 8 and 9 gives 7, 8, 9. If neither is given, attachmentIds stays out of the
  // patch and an edit keeps the stored files.
  const { thumbnailId, attachmentIds } = filesOf(context, input);
  // The same patch serves new and edited templates, so defaults belong in createTemplate. A
  // default placed here for a field that wasn't sent would overwrite stored values on every edit.
  return {
    ...given("title", input.title, (value) => title(value, "title")),
    ...given("description", input.description, (value) => freeText(value)),
    ...given("priority", input.priority, (value) => value ?? "NONE"),
    ...given("assetId", input.assetId, ownId(context, db.assets, "assetId")),
    ...given("locationId", input.locationId, ownId(context, db.locations, "locationId")),
    ...given("assigneeIds", input.assigneeIds, memberIds(context, "assigneeIds")),
    ...given("teamIds", input.teamIds, ownIds(context, db.teams, "teamIds")),
    ...given("tagIds", input.tagIds, ownIds(context, db.tags, "tagIds")),
    ...given("vendorIds", input.vendorIds, ownIds(context, db.vendors, "vendorIds")),
    ...given("partsUsed", input.partsUsed, (value) =>
      (value ?? []).map(({ partId, quantityUsed }) => ({
        partId: own(context, db.parts, partId, "partsUsed").id,
        quantityUsed: quantityUsed ?? 0,
      })),
    ),
    ...((attachmentIds || thumbnailId) && {
      attachmentIds: [...(thumbnailId ? [thumbnailId] : []), ...(attachmentIds ?? [])],
    }),
  };
}

/**
 * What the inputs for a new trigger and for an edited template have in common about procedures.
 */
interface ProcedureInput {
  procedure?: IFormInput | null;
  procedureTemplateId?: number | null;
  saveProcedureAsTemplate?: boolean | null;
}

/** A stored procedure that was picked, or one of the template's own. */
function procedurePatch(context: Context, input: ProcedureInput): Partial<WorkOrderTemplateRow> {
  const { procedure, procedureTemplateId, saveProcedureAsTemplate } = input;
  // A picked template wins over a procedure sent along with it. In each branch that sets
  // something, the other field becomes null, so a row never gets both from here.
  if (procedureTemplateId) {
    const { id } = own(context, context.db.formTemplates, procedureTemplateId, "procedureTemplateId");
    return { procedureTemplateId: id, procedure: null };
  }
  // Null removes whatever procedure there was, while a field that wasn't sent falls through to the
  // next line and changes nothing.
  if (procedure === null) return { procedureTemplateId: null, procedure: null };
  if (!procedure) return {};
  // Done whether or not the procedure is also saved as a template, so rows or a title that these
  // helpers don't accept stop the change in both cases.
  const rows = toFields(context, procedure.rows);
  const name = title(procedure.title, "title", 512);
  // Without the right to create procedure templates the wish to save one is passed over silently;
  // the work order template still gets its procedure.
  if (saveProcedureAsTemplate && context.rights.procedureTemplates.create) {
    saveTemplate(context, { title: name, description: freeText(procedure.description), rows });
  }
  // Id, name and unit of the meter are copied into each row as they are now. A meter renamed later
  // keeps its old name in the stored procedure until that is saved again.
  const withMeters = procedure.rows?.map((row) => {
    const meter = context.db.meters.get(row.meterId);
    return { ...row, meter: meter && { id: meter.id, name: meter.name, unit: meter.unit } };
  });
  // The procedure is kept as one JSON text made from the input rows plus their meters, not from
  // the converted rows that saveTemplate gets.
  return { procedureTemplateId: null, procedure: JSON.stringify({ ...procedure, rows: withMeters }) };
}

/**
 * Starts from a full set of defaults and lays the two patches over them, so the patches must stay
 * last. The title is worked out even when no template was sent, whereas templatePatch looks at it
 * only if it was given.
 */
function createTemplate(
  context: Context,
  input: IMutationCreateMeterTriggerArgs["input"],
): WorkOrderTemplateRow {
  // Takes archivedAt out of the common fields, so that it isn't written to the template row.
  const { archivedAt: _, ...base } = newRow(context);
  return context.db.workOrderTemplates.write({
    ...base,
    title: title(input.workOrderTemplate?.title, "title"),
    description: "",
    priority: "NONE",
    procedure: null,
    procedureTemplateId: null,
    assetId: null,
    locationId: null,
    assigneeIds: [],
    teamIds: [],
    tagIds: [],
    vendorIds: [],
    attachmentIds: [],
    partsUsed: [],
    ...templatePatch(context, input.workOrderTemplate ?? {}),
    ...procedurePatch(context, input),
  });
}

export const meterResolvers: Resolvers = {
  Query: fields<unknown>({
    meter: (_, { id }: { id: number }, context) => context.find(context.db.meters, id),
    meterReading: (_, { id }: { id: number }, context) => context.find(context.db.meterReadings, id),
    meterTrigger: (_, { id }: { id: number }, context) => context.find(context.db.meterTriggers, id),
  }),

  Organization: fields<OrganizationRow>({
    meters: ({ id }, args: MeterListArgs, { db }) => listMeters(db.meters.of(id), args),
    meterUnits: () => ({
      allowOtherUnits: true,
      buckets: units.map(([label, options]) => ({
        label,
        options: options.map((unit) => ({ value: unit, label: unit })),
      })),
    }),
  }),

  Asset: metersOf((id, { db }) => db.metersOfAsset.get(id)),
  Location: metersOf((id, { db }) => db.metersOfLocation.get(id)),

  Meter: fields<MeterRow>({
    // Relies on readingsOf listing the latest reading first. A meter without readings gives
    // undefined.
    lastReading: (meter, _, context) => readingsOf(context, meter)[0],
    nextReadingAt: (meter, _, context) => nextReadingAt(context, meter),
    creator: ({ creatorId }, _, { db }) => db.users.get(creatorId),
    asset: ({ assetId }, _, { db }) => db.assets.get(assetId),
    location: ({ locationId }, _, { db }) => db.locations.get(locationId),
    thumbnail: ({ thumbnailId }, _, { db }) => db.attachments.get(thumbnailId),
    attachments: listAttachments,
    // Cuts the page first and converts only the rows on it. The id becomes a text, and the list of
    // triggered work orders is reduced to a yes or no.
    rawReadings: (meter, { pagination }: { pagination?: IPaginationInput | null }, context) => {
      const readings = page(readingsOf(context, meter), pagination);
      return {
        ...readings,
        data: readings.data.map(({ id, triggeredWorkOrderIds, ...reading }) => ({
          ...reading,
          id: String(id),
          triggered: triggeredWorkOrderIds.length > 0,
        })),
      };
    },
    triggers: (
      { id },
      args: { filters?: IMeterTriggerQueryFilters | null; pagination?: IPaginationInput | null },
      { db },
    ) =>
      page(
        db.triggersOfMeter
          .get(id)
          .filter((row) => isThere(row) && contains(row.name, args.filters?.searchQuery)),
        args.pagination,
      ),
    // Counts without the search text, so it may exceed what triggers finds for the same meter.
    triggersCount: ({ id }, _, { db }) => db.triggersOfMeter.get(id).filter(isThere).length,
    // Hands on the meter itself as the parent of MeterUpcomingWorkOrders, so the work orders
    // aren't searched until its workOrders field is asked for.
    upcomingWorkOrders: (meter) => meter,
    // Archiving a meter goes with the right to create triggers, not with the right to edit meters.
    // archiveMeter asks for the same right, so keep the two in step.
    canArchive: (_, __, { rights }) => rights.meters.createTrigger,
    canEdit: (_, __, { rights }) => rights.meters.create,
    // Meters of any type but MANUAL offer no entry by hand, and neither does an archived meter,
    // whatever the user's rights.
    canCreateReading: ({ measurementType, archivedAt }, _, { rights }) =>
      rights.meters.createReading && measurementType === "MANUAL" && archivedAt === null,
    canUseTriggerPeriod: ({ measurementType }) => measurementType === "DEVICE",
  }),

  MeterUpcomingWorkOrders: fields<MeterRow>({
    // Orders come sorted by due date, and those without one come last, because upcoming gives them
    // "~", which sorts behind any digit. An order due 2030-01-05 thus precedes one without a date.
    workOrders: (meter, { pagination }: { pagination?: IPaginationInput | null }, context) =>
      page(upcoming(context, meter), pagination),
  }),

  MeterReading: fields<MeterReadingRow>({
    creator: ({ creatorId }, _, { db }) => db.users.get(creatorId),
    meter: ({ meterId }, _, { db }) => db.meters.get(meterId),
    attachments: ({ attachmentIds }, _, { db }) => db.attachments.many(attachmentIds),
    readingWorkOrder: ({ readingWorkOrderId }, _, context) =>
      readingWorkOrderId === null ? null : access(readingWorkOrderId, context),
    triggeredWorkOrders: ({ triggeredWorkOrderIds }, _, context) =>
      triggeredWorkOrderIds.map((id) => access(id, context)),
    canArchive: ({ creatorId }, _, { userId, rights }) => creatorId === userId || rights.meters.createTrigger,
    canEdit: ({ creatorId }, _, { userId, rights }) => creatorId === userId || rights.meters.createTrigger,
  }),

  MeterTrigger: fields<MeterTriggerRow>({
    meter: ({ meterId }, _, { db }) => db.meters.get(meterId),
    // The row stores the two numbers side by side; they are put together here in the shape in
    // which triggerPatch receives them.
    dataPoints: ({ numerator, denominator }) => ({ numerator, denominator }),
    workOrderTemplate: ({ workOrderTemplateId }, _, { db }) => db.workOrderTemplates.get(workOrderTemplateId),
    canEdit: (_, __, { rights }) => rights.meters.createTrigger,
    canArchive: (_, __, { rights }) => rights.meters.createTrigger,
  }),

  WorkOrderTemplate: fields<WorkOrderTemplateRow>({
    ...workOrderLinks,
    // A thumbnail given with the template is among these, at the front, as templatePatch puts it
    // there.
    attachments: ({ attachmentIds }, _, { db }) => db.attachments.many(attachmentIds),
    procedureTemplate: ({ procedureTemplateId }, _, { db }) => db.formTemplates.get(procedureTemplateId),
    // The row stores only the part's id and quantity. The name is looked up on each request, so a
    // renamed part shows its new name, and a missing one has none.
    partsUsed: ({ partsUsed }, _, { db }) =>
      partsUsed.map((part) => ({ ...part, name: db.parts.get(part.partId)?.name })),
  }),

  Mutation: fields<unknown>({
    createMeter: mutation(
      ({ meters }) => meters.create,
      ({ input }: IMutationCreateMeterArgs, context) => ({
        meter: context.db.meters.write({
          ...created(context),
          name: title(input.meter?.name),
          unit: title(input.meter?.unit, "unit"),
          description: "",
          measurementType: "MANUAL",
          readingFrequency: null,
          assetId: null,
          locationId: null,
          thumbnailId: null,
          attachmentIds: [],
          ...meterPatch(context, input.meter ?? {}),
        }),
      }),
    ),
    editMeter: mutation(
      ({ meters }) => meters.create,
      ({ input }: IMutationEditMeterArgs, context) => {
        const { meters } = context.db;
        const patch = meterPatch(context, input.meter ?? {});
        // own runs before update, so a meter it doesn't accept is never written to.
        return {
          meter: meters.update(own(context, meters, input.meterId), { ...patch, updatedAt: context.now() }),
        };
      },
    ),
    copyMeter: mutation(
      ({ meters }) => meters.create,
      ({ id }: IMutationCopyMeterArgs, context) => {
        const { meters } = context.db;
        const source = own(context, meters, id);
        // The order of the spreads matters: the fields from created replace the id and creator of
        // the source, and the new name comes last. Only the meter's row is copied; readings and
        // triggers refer to the source by its id and stay with it.
        return { meter: meters.write({ ...source, ...created(context), name: `${source.name} (Copy)` }) };
      },
    ),
    archiveMeter: mutation(
      ({ meters }) => meters.createTrigger,
      ({ meterId, archive }: IMutationArchiveMeterArgs, context) => {
        const { meters } = context.db;
        return { meter: meters.update(own(context, meters, meterId), archived(context, archive)) };
      },
    ),
    createMeterReading: mutation(
      ({ meters }) => meters.createReading,
      ({ input }: IMutationCreateMeterReadingArgs, context) => {
        const { meterId, value, attachments } = input.meterReading ?? {};
        const attachmentIds = attachAll(context, attachments);
        // toValue runs before recordReading is entered, so a reading without a value is refused
        // before anything is recorded. A value of 0 is recorded.
        return { meterReading: recordReading(context, meterId ?? 0, toValue(value), { attachmentIds }) };
      },
    ),
    editMeterReading: mutation(
      ({ meters }) => meters.createReading,
      ({ input }: IMutationEditMeterReadingArgs, context) => {
        const { meterReadings } = context.db;
        const { value, attachments } = input.meterReading ?? {};
        // Writes to the row directly, without recordReading. A value that was left out stays as it
        // is, but one sent as null is refused by toValue.
        return {
          meterReading: meterReadings.update(own(context, meterReadings, input.meterReadingId), {
            ...given("value", value, toValue),
            ...given("attachmentIds", attachments, (files) => attachAll(context, files)),
            updatedAt: context.now(),
          }),
        };
      },
    ),
    archiveMeterReading: mutation(
      ({ meters }) => meters.createReading,
      ({ meterReadingId, archive }: IMutationArchiveMeterReadingArgs, context) => {
        const { meterReadings } = context.db;
        const before = own(context, meterReadings, meterReadingId);
        return { meterReading: meterReadings.update(before, archived(context, archive)) };
      },
    ),
    createMeterTrigger: mutation(
      ({ meters }) => meters.createTrigger,
      ({ input }: IMutationCreateMeterTriggerArgs, context) => {
        const { db } = context;
        const values = input.meterTrigger ?? {};
        // Checked before createTemplate writes anything, so an unknown meter leaves no template
        // behind.
        const meter = own(context, db.meters, values.meterId, "meterId");
        const template = createTemplate(context, input);
        // refuse never returns, so condition has a value from here on. An edit can leave it out,
        // but a new trigger needs it.
        const condition = values.condition ?? refuse("Please choose a condition.", "condition");
        const amount = toValue(values.amount);
        // A meter without readings counts from 0.
        const last = readingsOf(context, meter)[0]?.value ?? 0;
        // The fields before triggerPatch are defaults it may replace, such as the template's title
        // as name and 1 to 1 as data points. The fields after it must win: a nextTriggerValue sent
        // as null would otherwise replace the computed one.
        return {
          meterTrigger: db.meterTriggers.write({
            ...newRow(context),
            meterId: meter.id,
            name: template.title,
            state: "PENDING",
            numerator: 1,
            denominator: 1,
            period: null,
            workOrderTemplateId: template.id,
            ...triggerPatch(values),
            condition,
            amount,
            nextTriggerValue: values.nextTriggerValue ?? followingValue({ condition, amount }, last),
          }),
        };
      },
    ),
    editMeterTrigger: mutation(
      ({ meters }) => meters.createTrigger,
      ({ input }: IMutationEditMeterTriggerArgs, context) => {
        const { meterTriggers } = context.db;
        const before = own(context, meterTriggers, input.meterTriggerId);
        const patch = triggerPatch(input.meterTrigger ?? {});
        const meter = own(context, context.db.meters, before.meterId);
        // Looks at whether the fields were sent, not at whether they differ. Sending the same
        // amount again also makes the next value be worked out anew from the latest reading.
        const isNewRule = "amount" in patch || "condition" in patch;
        // The patch is laid over the old row first, so changing just the amount is worked out with
        // the stored condition. A change of name alone keeps the stored next value.
        const nextTriggerValue = isNewRule
          ? followingValue({ ...before, ...patch }, readingsOf(context, meter)[0]?.value ?? 0)
          : before.nextTriggerValue;
        // The computed value stands before the patch, so a nextTriggerValue sent by the user
        // replaces it.
        return {
          meterTrigger: meterTriggers.update(before, {
            nextTriggerValue,
            ...patch,
            updatedAt: context.now(),
          }),
        };
      },
    ),
    archiveMeterTrigger: mutation(
      ({ meters }) => meters.createTrigger,
      ({ meterTriggerId, archive }: IMutationArchiveMeterTriggerArgs, context) => {
        const { meterTriggers } = context.db;
        const before = own(context, meterTriggers, meterTriggerId);
        return { meterTrigger: meterTriggers.update(before, archived(context, archive)) };
      },
    ),
    editWorkOrderTemplate: mutation(
      ({ meters }) => meters.createTrigger,
      ({ input }: IMutationEditWorkOrderTemplateArgs, context) => {
        const { workOrderTemplates } = context.db;
        const before = own(context, workOrderTemplates, input.workOrderTemplateId);
        // The two patches set different fields, so their order doesn't matter. Triggers that point
        // to this template keep doing so, since the row is updated under its old id.
        return {
          workOrderTemplate: workOrderTemplates.update(before, {
            ...templatePatch(context, input.workOrderTemplate ?? {}),
            ...procedurePatch(context, input),
            updatedAt: context.now(),
          }),
        };
      },
    ),
  }),
};
