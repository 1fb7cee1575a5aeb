/*
 * Writes the sample work requests in several states of review. Locations and assets are found by
 * name and work orders by the start of their title, so the equipment and the handmade work orders
 * must have been written before.
 */
import type { WorkOrderRow, WorkRequestRow } from "../data/rows";
import type { Equipment } from "./equipment";
import { type Seeder, named } from "./Seeder";

/**
 * Optional properties that are left out turn into null, an empty text, "NONE" or "PENDING" when
 * the row is written. Days may be fractions: 0.1 is 2.4 hours ago.
 */
interface Sample {
  title: string;
  daysAgo: number;
  by: number;
  status?: WorkRequestRow["requestStatus"];
  priority?: WorkRequestRow["priority"];
  location?: string;
  asset?: string;
  picture?: string;
  description?: string;
  /** The beginning of the title of the work order made from it. */
  workOrder?: string;
  note?: string;
}

/**
 * Names of locations and assets must match the seeded equipment, and a workOrder text must match
 * the start of a handmade title, capitals included: "Dishwasher" finds "Dishwasher doesn't drain".
 */
const samples: Sample[] = [
  {
    title: "The tap in room 101 drips",
    daysAgo: 0.1,
    by: 2,
    priority: "MEDIUM",
    location: "Room 101",
    picture: "leak-5",
    description: "A guest told us this morning. It got worse since yesterday.",
  },
  { title: "Light in the corridor flickers", daysAgo: 0.6, by: 11, location: "First Floor", priority: "LOW" },
  {
    title: "Dishwasher smells burnt",
    daysAgo: 1.2,
    by: 12,
    location: "Kitchen",
    asset: "Dishwasher",
    priority: "HIGH",
  },
  { title: "New shelf for the linen room", daysAgo: 3, by: 2, location: "Ground Floor" },
  {
    title: "Room 102 is too warm",
    daysAgo: 1,
    by: 2,
    status: "APPROVED",
    location: "Room 102",
    workOrder: "Room 102",
  },
  {
    title: "The dishwasher is full of water",
    daysAgo: 7,
    by: 2,
    status: "DONE",
    location: "Kitchen",
    workOrder: "Dishwasher",
  },
  {
    title: "Heated pool in winter",
    daysAgo: 20,
    by: 2,
    status: "REJECTED",
    location: "Swimming Pool",
    note: "Not before the new heat pump is in.",
  },
];

export function seedRequests(
  seeder: Seeder,
  { locations, assets }: Equipment,
  workOrders: readonly WorkOrderRow[],
) {
  const { db } = seeder;
  for (const sample of samples) {
    // The first match wins, and the list comes oldest first. For a sample without a workOrder text
    // the condition fails on every title, so the request stays without a link.
    const workOrder = workOrders.find(({ title }) => sample.workOrder && title.startsWith(sample.workOrder));
    // Fetched once, so that thumbnail and attachment share the same id.
    const picture = sample.picture ? seeder.picture(sample.picture) : null;
    // Two columns depend on other properties of the sample: a picture also brings the phone number
    // as contact, and a status makes person 0 the reviewer. A request without a status is thus
    // pending and has no reviewer.
    db.workRequests.write({
      ...seeder.base(sample.by, sample.daysAgo),
      title: sample.title,
      description: sample.description ?? "",
      priority: sample.priority ?? "NONE",
      requestStatus: sample.status ?? "PENDING",
      locationId: sample.location === undefined ? null : named(locations, sample.location).id,
      assetId: sample.asset === undefined ? null : named(assets, sample.asset).id,
      contactInfo: sample.picture ? [{ type: "PHONE", value: "+1 202 555 0132" }] : [],
      thumbnailId: picture?.id ?? null,
      attachmentIds: picture ? [picture.id] : [],
      workOrderId: workOrder?.id ?? null,
      reviewerId: sample.status ? seeder.person(0) : null,
      reviewNote: sample.note ?? "",
    });
  }
}
