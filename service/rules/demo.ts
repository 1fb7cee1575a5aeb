/*
 * Writes three sample locations, each with an asset and a work order, and returns the new rows.
 * Within a pass the order matters: the asset stores the location's id, and the work order stores
 * the ids of both. Without an organization the first call of created refuses, before anything is
 * written.
 */
import type { Context } from "../Context";
import { blankEquipment } from "../data/newRows";
import { newWorkOrder } from "../data/newWorkOrder";
import type { AssetRow, LocationRow, WorkOrderRow } from "../data/rows";
import { DAY, startOfDay } from "./dates";
import { created } from "./input";
import { nextSeqId } from "./workOrderStatus";

const places = [
  ["Main Building", "Boiler", "Check the pressure of the boiler", "MEDIUM"],
  ["Workshop", "Band Saw", "Sharpen the blade of the band saw", "LOW"],
  ["Entrance", "Sliding Door", "The sliding door closes too fast", "HIGH"],
] as const;

/**
 * Spread after created and before the named values, so it marks locations and assets as demo rows.
 */
const blank = { ...blankEquipment, isDemo: true };

/** Something to try the app on. */
export function addDemo(context: Context) {
  const { db, world } = context;
  const locations: LocationRow[] = [];
  const assets: AssetRow[] = [];
  const workOrders: WorkOrderRow[] = [];
  for (const [index, [place, thing, title, priority]] of places.entries()) {
    const location = db.locations.write({ ...created(context), ...blank, name: place, address: "" });
    const asset = db.assets.write({
      ...created(context),
      ...blank,
      name: thing,
      locationId: location.id,
      barcode: null,
      typeIds: [],
    });
    const base = created(context);
    // The position is the number of days to wait: the boiler is due today, the saw a day later,
    // the door two days later.
    const due = new Date(world.clock.now().getTime() + index * DAY);
    workOrders.push(
      db.workOrders.write(
        newWorkOrder({
          ...base,
          seqId: nextSeqId(context),
          title,
          priority,
          dueDate: { date: startOfDay(due), isFullDay: true },
          locationId: location.id,
          assetId: asset.id,
          isDemo: true,
        }),
      ),
    );
    locations.push(location);
    assets.push(asset);
  }
  return { locations, assets, workOrders };
}
