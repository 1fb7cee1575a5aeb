/*
 * Writes the tags and the work orders of the sample: a handmade set described in a table, and any
 * number of ordinary ones computed from a running index. A handmade entry names its location,
 * asset, team and procedure in words, and these are resolved through maps that earlier steps have
 * returned. From one entry come the work order, its form, its messages and its costs. The caller
 * decides the sequence numbers, so that ordinary and handmade ones don't overlap.
 */
import { addMessage } from "../changes/addMessage";
import { newWorkOrder } from "../data/newWorkOrder";
import type {
  FormTemplateRow,
  PartRow,
  Recurrence,
  TagRow,
  TeamRow,
  VendorRow,
  WorkOrderRow,
} from "../data/rows";
import { copyProcedure } from "../rules/forms";
import type { Calendar } from "./Calendar";
import type { Equipment } from "./equipment";
import { type Seeder, named } from "./Seeder";

const tags = ["Preventive", "Damage", "Electrical", "Inspection", "Safety", "Project"];

export function seedTags(seeder: Seeder): Map<string, TagRow> {
  return new Map(
    tags.map((label, index) => {
      // Tags are written without picture and files, so these are dropped from the base. The ages
      // run from 290 days down to 285.
      const { thumbnailId: _, attachmentIds: __, ...base } = seeder.base(0, 290 - index);
      const description = label === "Safety" ? "Somebody could get hurt." : "";
      return [label, seeder.db.tags.write({ ...base, label, description })];
    }),
  );
}

/**
 * Describes one handmade work order in short form. People are positions for seeder.person, and
 * other things are given by the name under which they were seeded.
 */
interface Sample {
  title: string;
  /** Days ago that it was made and last changed. */
  made: number;
  /**
   * Without it the work order counts as last changed when it was made.
   */
  changed?: number;
  status?: WorkOrderRow["status"];
  variant?: WorkOrderRow["statusVariant"];
  priority?: WorkOrderRow["priority"];
  /** Days from today; with an hour it is due at that time. */
  due?: number | [day: number, hour: number];
  location?: string;
  asset?: string;
  /**
   * The first one also acts for the work order: fills in the form, changes the status and
   * completes it. If there is nobody, person 1 does.
   */
  people?: number[];
  team?: string;
  tags?: string[];
  vendor?: string;
  picture?: string;
  file?: string;
  description?: string;
  procedure?: string;
  /** Answers to the procedure's fields in order; absent ones are open. */
  answers?: (string | null)[];
  parts?: [name: string, quantity: number][];
  /**
   * The id is left out here because it is drawn when the row is written.
   */
  repeats?: Omit<Recurrence, "id">;
  by?: number;
  /**
   * Marks the work order as requested: it gets a requester and a request date, and its first
   * message says so.
   */
  requestedBy?: number;
  comments?: [person: number, hoursAgo: number, text: string][];
  minutes?: [person: number, minutes: number][];
  cost?: [person: number, cents: number, description: string];
  /**
   * Also gives the work order custom field values, as a cost does.
   */
  mustFill?: boolean;
}

/**
 * The order here is free, as the entries are sorted by age before they are written. Titles are
 * less free: the requests look for ones that begin with "Room 102" and "Dishwasher", and the
 * forklift's meter needs a work order for its asset.
 */
const samples: Sample[] = [
  {
    title: "Coolant pump 3 is leaking at the shaft seal",
    made: 3,
    changed: 0.1,
    status: "IN_PROGRESS",
    priority: "HIGH",
    due: -1,
    location: "Line 2",
    asset: "Coolant Pump 3",
    people: [1, 3],
    team: "Mechanical",
    tags: ["Damage"],
    picture: "leak-1",
    file: "seal-drawing.pdf",
    description:
      "About a litre an hour. The tray is emptied at the end of each shift.\nThe drawing is at https://docs.tidewater.example/pump-3.",
    procedure: "Monthly Pump Inspection",
    answers: [null, "checked", null, "FAIL", "PASS", "2.4"],
    parts: [["Pump Seal Kit", 1]],
    by: 0,
    comments: [
      [0, 30, "Can you look at this before the weekend, @Marco?"],
      [1, 28, "The seal is worn. A new one is in `Shelf B-1`."],
      [3, 2, "I can help from two o'clock."],
    ],
    minutes: [
      [1, 95],
      [3, 40],
    ],
    cost: [1, 4250, "Taxi to the supplier"],
  },
  {
    title: "Replace the V-belt of conveyor 1",
    made: 6,
    priority: "MEDIUM",
    due: 0,
    location: "Line 1",
    asset: "Conveyor 1",
    people: [1],
    tags: ["Preventive"],
    procedure: "Conveyor Belt Replacement",
    parts: [["V-Belt B68", 2]],
    repeats: { type: "MONTHLY", interval: 3, precision: [15] },
    picture: "conveyor-3",
  },
  {
    title: "Room 102: the air conditioning blows warm air",
    made: 1,
    changed: 0.2,
    priority: "HIGH",
    due: [0, 17],
    location: "Room 102",
    asset: "Air Conditioner 102",
    team: "Housekeeping & Rooms",
    tags: ["Damage", "Electrical"],
    picture: "fan-2",
    requestedBy: 2,
    by: 2,
  },
  {
    title: "Weekly check of the fire extinguishers",
    made: 8,
    priority: "LOW",
    due: 2,
    location: "Harbour Plant",
    team: "Safety",
    tags: ["Inspection", "Safety"],
    procedure: "Fire Extinguisher Check",
    repeats: { type: "WEEKLY", interval: 1, precision: [1] },
    mustFill: true,
  },
  {
    title:
      "Find out why line 2 stops after every shift change and write down what the display shows, with the time",
    made: 12,
    changed: 4,
    status: "ON_HOLD",
    priority: "MEDIUM",
    due: -6,
    location: "Line 2",
    asset: "Filling Machine",
    people: [4, 1, 5, 7, 9],
    team: "Electrical",
    tags: ["Electrical"],
    comments: [[4, 100, "Waiting for the supplier: see service@skyline.example."]],
  },
  {
    title: "Paint the corridor of the first floor",
    made: 20,
    location: "First Floor",
    tags: ["Project"],
    by: 6,
  },
  {
    title: "Order new carbon filters",
    made: 2,
    priority: "LOW",
    due: 9,
    asset: "Spray Booth Exhaust Fan with Replaceable Carbon Filters and Humidity Control",
    location: "Paint Shop",
    people: [0],
    vendor: "Northgate Electrical Supply",
  },
  {
    title: "Lift stops between the floors",
    made: 0.3,
    changed: 0.05,
    priority: "HIGH",
    due: [0, 20],
    location: "Seaview Hotel",
    asset: "Guest Lift",
    people: [1],
    vendor: "Skyline Lifts",
    tags: ["Damage", "Safety"],
    picture: "lift-2",
    by: 6,
    comments: [[6, 1, "Nobody is inside. The lift is locked on the ground floor."]],
  },
  {
    title: "Clean the pool filter",
    made: 5,
    due: 1,
    location: "Swimming Pool",
    asset: "Pool Filter Pump",
    team: "Housekeeping & Rooms",
    repeats: { type: "DAILY", interval: 1, precision: [] },
    tags: ["Preventive"],
  },
  {
    title: "Turn over room 103",
    made: 0.4,
    status: "IN_PROGRESS",
    due: [0, 14],
    location: "Room 103",
    people: [8],
    procedure: "Room Turnover",
    answers: ['["Towels"]', "Yes"],
  },
  {
    title: "Forklift 07: yearly inspection",
    made: 30,
    priority: "MEDIUM",
    due: 12,
    location: "Warehouse",
    asset: "Forklift 07",
    people: [3],
    team: "Mechanical",
    tags: ["Inspection"],
    repeats: { type: "YEARLY", interval: 1, precision: [] },
    picture: "truck-2",
  },
  {
    title: "Replace the lamps in the warehouse",
    made: 14,
    due: 21,
    location: "Warehouse",
    team: "Electrical",
    parts: [["LED Panel 600 × 600", 6]],
  },
  {
    title: "Grease the gearbox of conveyor 1",
    made: 16,
    changed: 1,
    status: "DONE",
    priority: "LOW",
    due: -2,
    location: "Line 1",
    asset: "Gearbox 1",
    people: [1],
    tags: ["Preventive"],
    parts: [["Gearbox Oil", 1]],
    minutes: [[1, 25]],
  },
  {
    title: "Inspect the feed pump",
    made: 9,
    changed: 3,
    status: "DONE",
    priority: "MEDIUM",
    location: "Boiler House",
    asset: "Feed Pump",
    people: [4],
    tags: ["Inspection"],
    procedure: "Monthly Pump Inspection",
    answers: [null, "checked", null, "PASS", "FLAG", "3.1", null, "A slight hum at full load."],
    minutes: [[4, 50]],
  },
  {
    title: "Dishwasher doesn't drain",
    made: 7,
    changed: 5,
    status: "DONE",
    priority: "HIGH",
    location: "Kitchen",
    asset: "Dishwasher",
    people: [10],
    tags: ["Damage"],
    requestedBy: 2,
    cost: [10, 8900, "New hose"],
  },
  {
    title: "Move the cable tray in hall A",
    made: 25,
    changed: 11,
    status: "DONE",
    variant: "CANCELED",
    location: "Production Hall A",
    people: [5],
    tags: ["Project"],
  },
  {
    title: "Clean the gutters",
    made: 40,
    changed: 15,
    status: "DONE",
    location: "Roof",
    team: "Housekeeping & Rooms",
  },
];

/**
 * Tells the caller how many of the wanted work orders are covered by the table, and so how many
 * ordinary ones to add.
 */
export const handmade = samples.length;

/**
 * The maps through which names in a sample become rows; the keys are the names or titles the rows
 * were seeded with.
 */
interface WorkOrderParts extends Equipment {
  tags: ReadonlyMap<string, TagRow>;
  teams: ReadonlyMap<string, TeamRow>;
  vendors: ReadonlyMap<string, VendorRow>;
  parts: ReadonlyMap<string, PartRow>;
  procedures: ReadonlyMap<string, FormTemplateRow>;
}

/** The handmade work orders, oldest first. */
export function seedWorkOrders(seeder: Seeder, known: WorkOrderParts, firstSeqId: number): WorkOrderRow[] {
  const { db, organizationId } = seeder;
  // The order of the two ids counts, since the values further down are listed in the same order.
  const fields = (["Cost centre", "Permit number"] as const).map(
    (label) =>
      db.customFields.write({
        id: seeder.id(),
        organizationId,
        kind: "WORK_ORDER",
        label,
        description: null,
        type: label === "Cost centre" ? "SINGLE_SELECT" : "ONELINE",
        options: label === "Cost centre" ? ["Plant", "Hotel"] : null,
      }).id,
  );
  // The filter is stored as JSON text, not as an object.
  db.savedFilters.write({
    id: seeder.id(),
    organizationId,
    userId: null,
    label: "Urgent",
    filters: JSON.stringify({ priority: ["HIGH"] }),
    archivedAt: null,
  });
  // The largest age comes first, so numbers rise with the date: "Clean the gutters", 40 days old,
  // gets firstSeqId, and the lift, 0.3 days old, the last number. toSorted leaves the table itself
  // as it is.
  return samples
    .toSorted((a, b) => b.made - a.made)
    .map((sample, index) => {
      const workOrder = seedWorkOrder(seeder, known, sample, firstSeqId + index);
      // Three entries pass this line: the pump and the dishwasher for their cost, the fire
      // extinguishers for mustFill. The permit number follows the sorted position, so the
      // extinguishers at index 8 get PN-78.
      if (!sample.mustFill && !sample.cost) return workOrder;
      const customFieldValues = seeder.values(fields, ["Plant", `PN-${index + 70}`]);
      // The updated row is what goes into the result, so callers see the values too.
      return db.workOrders.update(workOrder, { customFieldValues });
    });
}

/**
 * A plain number means a whole day: -1 is yesterday at hour 0. A pair such as [0, 17] means today
 * at 17 o'clock and isn't a full day.
 */
const toDueDate = (calendar: Calendar, due: NonNullable<Sample["due"]>) =>
  typeof due === "number"
    ? { date: calendar.at(due, 0), isFullDay: true }
    : { date: calendar.at(...due), isFullDay: false };

/**
 * Writes everything that belongs to one sample. The form comes first, as the work order stores its
 * id; messages and costs follow and point back to the work order.
 */
function seedWorkOrder(seeder: Seeder, known: WorkOrderParts, sample: Sample, seqId: number): WorkOrderRow {
  const { db, calendar, organizationId } = seeder;
  const { made, changed = made, by = 0, status = "OPEN", due } = sample;
  // Drawn this early because the form, the messages, the costs and a recurring chain all need it
  // before or besides the row itself.
  const id = seeder.id();
  const createdAt = calendar.days(-made);
  const updatedAt = calendar.days(-changed);
  const template = sample.procedure === undefined ? null : named(known.procedures, sample.procedure);
  // The work order gets a copy of its own, so the answers below go into that copy and not into the
  // template.
  const form = template && copyProcedure(db, template, id, createdAt);
  const filler = seeder.person(sample.people?.[0] ?? 1);
  if (form && sample.answers) {
    // Answers are matched by position. For the coolant pump, index 0 and 2 are headings and stay
    // null, index 3 becomes "FAIL", and fields 6 and 7 lie beyond the six answers and stay open. A
    // checklist's answer is a JSON list of labels, as in room 103.
    const rows = form.rows.map((field, index) => {
      const value = sample.answers?.[index] ?? null;
      return value === null ? field : { ...field, value, filledAt: updatedAt, fillerId: filler };
    });
    db.forms.update(form, { rows, lastFilledAt: updatedAt, updatedAt });
  }
  // The smallest number of hours is the latest comment and sets lastMessageSentAt: 30, 28 and 2
  // give two hours ago. The length is checked there first, because Math.min of nothing is
  // Infinity.
  const comments = sample.comments ?? [];
  const picture = sample.picture ? seeder.picture(sample.picture) : null;
  const file = sample.file ? seeder.file(sample.file) : null;
  const isDone = status === "DONE";
  // A repeating work order starts a chain under its own id; others have no chain. A missing
  // picture or file drops out of attachmentIds, since flatMap flattens the empty array. Completer
  // and completion date are set for DONE alone, which includes the cancelled variant.
  const row = db.workOrders.write(
    newWorkOrder({
      id,
      organizationId,
      seqId,
      title: sample.title,
      description: sample.description ?? "",
      createdAt,
      updatedAt,
      creatorId: seeder.person(by),
      status,
      statusVariant: sample.variant ?? null,
      priority: sample.priority ?? "NONE",
      dueDate: due === undefined ? null : toDueDate(calendar, due),
      recurrence: sample.repeats ? { id: seeder.id(), ...sample.repeats } : null,
      chainId: sample.repeats ? id : null,
      locationId: sample.location === undefined ? null : named(known.locations, sample.location).id,
      assetId: sample.asset === undefined ? null : named(known.assets, sample.asset).id,
      assigneeIds: (sample.people ?? []).map((person) => seeder.person(person)),
      teamIds: sample.team === undefined ? [] : [named(known.teams, sample.team).id],
      tagIds: (sample.tags ?? []).map((tag) => named(known.tags, tag).id),
      vendorIds: sample.vendor === undefined ? [] : [named(known.vendors, sample.vendor).id],
      parts: (sample.parts ?? []).map(([name, quantityUsed]) => {
        // The price is copied into the work order's line next to the part's id.
        const part = named(known.parts, name);
        return {
          id: seeder.id(),
          partId: part.id,
          quantityUsed,
          unitCost: part.unitCost,
          noCopyOnRecurring: false,
        };
      }),
      thumbnailId: picture?.id ?? null,
      attachmentIds: [picture, file].flatMap((attachment) => attachment?.id ?? []),
      requesterId: sample.requestedBy === undefined ? null : seeder.person(sample.requestedBy),
      requestedAt: sample.requestedBy === undefined ? null : createdAt,
      completerId: isDone ? filler : null,
      completedAt: isDone ? updatedAt : null,
      formId: form?.id ?? null,
      mustFillProcedure: sample.mustFill ?? false,
      lastMessageSentAt:
        comments.length > 0 ? calendar.hours(-Math.min(...comments.map(([, ago]) => ago))) : null,
    }),
  );

  const parent = { organizationId, parentType: "WORK_ORDER", parentId: id } as const;
  // The first message depends on how the work order came about. A requested one is announced in
  // the name of its requester, any other in the name of its creator.
  const type = row.requestedAt ? "SystemWorkOrderRequestedMessage" : "SystemWorkOrderCreatedMessage";
  addMessage(db, { ...parent, type, createdAt, authorId: row.requesterId ?? row.creatorId });
  // An open work order has had no change of status. For a finished one the change is dated at the
  // last update, for the others 0.02 days, about 29 minutes, after it was made, so that it follows
  // the first message.
  if (status !== "OPEN") {
    const extra = { old: "OPEN", new: status, variant: row.statusVariant };
    addMessage(db, {
      ...parent,
      type: "SystemWorkOrderStatusChangedMessage",
      extra,
      createdAt: isDone ? updatedAt : calendar.days(-made + 0.02),
      authorId: filler,
    });
  }
  for (const [person, ago, text] of comments) {
    addMessage(db, {
      ...parent,
      type: "UserTextMessage",
      text,
      createdAt: calendar.hours(-ago),
      authorId: seeder.person(person),
    });
  }
  // Costs carry the date of the last change, not that of the creation.
  seedCosts(seeder, sample, id, updatedAt);
  return row;
}

/**
 * Writes the time and the other expenses of one sample. Either may be absent, and then nothing is
 * written for it.
 */
function seedCosts(seeder: Seeder, { minutes, cost }: Sample, workOrderId: number, at: string): void {
  const { db, organizationId } = seeder;
  const tracked = { organizationId, workOrderId, createdAt: at, updatedAt: at, archivedAt: null };
  for (const [person, count] of minutes ?? []) {
    const userId = seeder.person(person);
    // The rate is taken from the user and stored with the entry. The default null steps in if
    // there is no such user or the rate is undefined.
    const { hourlyRate = null } = db.users.get(userId) ?? {};
    const entry = { ...tracked, id: seeder.id(), userId, hourlyRate, startTime: null, description: "" };
    // The sample counts minutes and the table seconds: 95 becomes 5700.
    db.times.write({ ...entry, type: "WORK", duration: count * 60 });
  }
  if (cost) {
    const [person, cents, description] = cost;
    const entry = {
      ...tracked,
      id: seeder.id(),
      userId: seeder.person(person),
      description,
      attachmentIds: [],
    };
    db.expenditures.write({ ...entry, type: "OTHER", cost: cents });
  }
}

/**
 * Put before the name of an asset to form a title, so each has to read well with a noun after it.
 */
const work = [
  "Inspect",
  "Clean",
  "Grease",
  "Calibrate",
  "Test",
  "Tighten the bolts of",
  "Replace the filter of",
  "Paint",
];

/** Ordinary ones, older than the handmade ones, until there are as many as asked for. */
export function seedBulk(seeder: Seeder, known: WorkOrderParts, count: number): void {
  // The values below follow from index and count without any chance, so the same input gives the
  // same work orders. Index 5, for example, is DONE with priority HIGH, is assigned to person 3
  // and was due five days ago.
  const { db, calendar, organizationId } = seeder;
  // Turned into a list so that it can be picked from by index. It must not be empty, as the title
  // needs the asset's name.
  const assets = [...known.assets.values()];
  const tagIds = [...known.tags.values()].map(({ id }) => id);
  const priorities = ["NONE", "LOW", "MEDIUM", "HIGH"] as const;
  // OPEN stands here three times and DONE twice, which sets their share. Seven entries against
  // eight kinds of work keep the pairs of both from repeating before index 56.
  const statuses = ["OPEN", "DONE", "IN_PROGRESS", "OPEN", "ON_HOLD", "DONE", "OPEN"] as const;
  for (let index = 0; index < count; index++) {
    const asset = assets[index % assets.length];
    const status = statuses[index % statuses.length] ?? "OPEN";
    // Spreads them evenly over 700 days, oldest first, so that numbers rise with the date. With a
    // count of 100, index 0 is 745 days old and index 99 is 52. The result stays above 45, and
    // even the update two days later is older than the oldest handmade one with its 40 days.
    const daysAgo = 45 + ((count - index) * 700) / count;
    const updatedAt = calendar.days(-daysAgo + 2);
    // Since 5 and 11 have no common divisor, the steps 0, 5, 10, 4, 9 and so on reach all of the
    // persons 0 to 10 before they repeat.
    const assignee = seeder.person((index * 5) % 11);
    // A remainder of 0 leaves something out: index 0, 3, 6 have no due date, and 0, 4, 8 nobody
    // assigned. Due dates range from 10 days ago to 49 days ahead, whatever the age of the work
    // order.
    db.workOrders.write(
      newWorkOrder({
        id: seeder.id(),
        organizationId,
        seqId: index + 1,
        title: `${work[index % work.length]} ${asset?.name}`,
        createdAt: calendar.days(-daysAgo),
        updatedAt,
        creatorId: seeder.person(index % 4),
        status,
        priority: priorities[(index * 7) % 4],
        dueDate: index % 3 ? { date: calendar.at((index % 60) - 10, 0), isFullDay: true } : null,
        assetId: asset?.id ?? null,
        locationId: asset?.locationId ?? null,
        assigneeIds: index % 4 ? [assignee] : [],
        tagIds: [tagIds[index % tagIds.length] ?? 0],
        completerId: status === "DONE" ? assignee : null,
        completedAt: status === "DONE" ? updatedAt : null,
      }),
    );
  }
}
