import { blankEquipment } from "../data/newRows";
import type { AssetRow, LocationRow } from "../data/rows";
import type { Seeder } from "./Seeder";

/** Label, kind, value. The ordinary seed has the other kinds. */
const customFields = [
  ["Last inspection", "DATETIME", "2024-03-05T09:30:00.000Z"],
  ["Rated power", "NUMBER", "7.5"],
  ["Start-up notes", "MULTILINE", "Open the valve first.\nThen switch on."],
] as const;

/** On request: five levels, deleted entities, an asset without a code, further kinds of fields, and many assets. */
export function seedExtraEquipment(seeder: Seeder, count: number): void {
  const { db, organizationId } = seeder;
  const archivedAt = seeder.calendar.days(-2);
  const addLocation = (name: string, rest: Partial<LocationRow> = {}) =>
    db.locations.write({ ...blankEquipment, ...seeder.base(0, 30), name, address: "", ...rest }).id;
  const locationId = addLocation("Yard");
  const addAsset = (name: string, rest: Partial<AssetRow> = {}) =>
    db.assets.write({
      ...blankEquipment,
      ...seeder.base(0, 30),
      name,
      locationId,
      barcode: null,
      typeIds: [],
      ...rest,
    }).id;

  const fieldIds = customFields.map(
    ([label, type]) =>
      db.customFields.write({
        id: seeder.id(),
        organizationId,
        kind: "ASSET",
        label,
        type,
        description: null,
        options: null,
      }).id,
  );
  const customFieldValues = seeder.values(
    fieldIds,
    customFields.map(([, , value]) => value),
  );
  let parentId = addAsset("Crane", { customFieldValues });
  for (const name of ["Crane Hoist", "Hoist Drum", "Drum Bearing", "Bearing Seal"])
    parentId = addAsset(name, { parentId });
  parentId = locationId;
  for (const name of ["Yard Shed", "Shed Aisle", "Aisle Rack", "Rack Bin"])
    parentId = addLocation(name, { parentId });
  addAsset("Scrapped Press", { archivedAt });
  addLocation("Old Depot", { archivedAt });
  for (let number = 1; number <= count; number++) addAsset(`Valve ${number}`);
}
