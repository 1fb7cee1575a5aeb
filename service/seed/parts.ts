import type { PartRow, VendorRow } from "../data/rows";
import type { Equipment } from "./equipment";
import { type Seeder, named } from "./Seeder";

/** Name, type, area, cost in cents, in stock, least in stock, location, assets, picture. */
const parts = [
  ["V-Belt B68", "Belt", "Shelf A-12", 1450, 14, 4, "Warehouse", ["Conveyor 1", "Conveyor 2"], "part-1"],
  ["Ball Bearing 6204", "Bearing", "Shelf A-3", 890, 2, 6, "Warehouse", ["Drive Motor 1"], "part-4"],
  ["Carbon Filter 600 mm", "Filter", "Rack C", 12_900, 3, 2, "Paint Shop", [], "fan-7"],
  ["Air Filter G4", "Filter", "", 640, 48, 20, "Roof", ["Air Conditioner 101", "Air Conditioner 102"], null],
  ["Pump Seal Kit", "Seal", "Shelf B-1", 3275, 5, 2, "Warehouse", ["Coolant Pump 3", "Feed Pump"], "part-7"],
  ["LED Panel 600 × 600", "Lighting", "", 4900, 0, 4, "Warehouse", [], null],
  ["Hydraulic Oil 20 l", "Consumable", "Cage 2", 7800, 9, 3, "Warehouse", ["Forklift 07"], null],
  ["Door Sensor", "Electrical", "", 5600, 1, 1, "Seaview Hotel", ["Guest Lift"], "part-9"],
  ["Gearbox Oil", "Consumable", "Cage 2", null, 6, 0, "Warehouse", ["Gearbox 1"], null],
] as const;

export function seedParts(
  seeder: Seeder,
  { locations, assets }: Equipment,
  vendors: ReadonlyMap<string, VendorRow>,
): Map<string, PartRow> {
  const { db, organizationId } = seeder;
  const fieldId = db.customFields.write({
    id: seeder.id(),
    organizationId,
    kind: "PART",
    label: "Order number",
    description: null,
    type: "ONELINE",
    options: null,
  }).id;
  const types = new Map<string, number>();
  return new Map(
    parts.map(
      ([name, type, area, unitCost, availableQuantity, minimumQuantity, location, usedBy, motif], index) => {
        const typeId =
          types.get(type) ??
          db.types.write({ id: seeder.id(), organizationId, kind: "PART", label: type }).id;
        types.set(type, typeId);
        const part = db.parts.write({
          ...seeder.base(1, 200 - index * 5),
          name,
          area,
          unitCost,
          availableQuantity,
          minimumQuantity,
          barcode: `P-${4000 + index}`,
          locationId: named(locations, location).id,
          assetIds: usedBy.map((asset) => named(assets, asset).id),
          typeIds: [typeId],
          teamIds: [],
          vendorIds: index % 3 === 0 ? [named(vendors, "Northgate Electrical Supply").id] : [],
          thumbnailId: motif && seeder.picture(motif).id,
          customFieldValues: seeder.values([fieldId], [`N-${9100 + index}`]),
        });
        return [name, part];
      },
    ),
  );
}
