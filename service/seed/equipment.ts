import type { AssetRow, LocationRow, TeamRow, TypeRow, VendorRow } from "../data/rows";
import { type Seeder, named } from "./Seeder";

/** Name, parent, address, picture. */
const locations = [
  ["Harbour Plant", null, "14 Quay Road, Portsmouth", "building-1"],
  ["Production Hall A", "Harbour Plant", "", "conveyor-2"],
  ["Line 1", "Production Hall A", "", null],
  ["Line 2", "Production Hall A", "", null],
  ["Paint Shop", "Harbour Plant", "", null],
  ["Boiler House", "Harbour Plant", "", "boiler-4"],
  ["Warehouse", "Harbour Plant", "16 Quay Road, Portsmouth", "truck-1"],
  ["Seaview Hotel", null, "2 Promenade, Portsmouth", "building-7"],
  ["Ground Floor", "Seaview Hotel", "", null],
  ["Kitchen", "Ground Floor", "", null],
  ["Swimming Pool", "Ground Floor", "", "leak-3"],
  ["First Floor", "Seaview Hotel", "", null],
  ["Room 101", "First Floor", "", "room-1"],
  ["Room 102", "First Floor", "", "room-2"],
  ["Room 103", "First Floor", "", "room-3"],
  ["Roof", "Seaview Hotel", "", null],
] as const;

/** Name, parent, location, type, picture, teams. */
const assets = [
  ["Conveyor 1", null, "Line 1", "Conveyor", "conveyor-1", ["Mechanical"]],
  ["Drive Motor 1", "Conveyor 1", "Line 1", "Motor", "part-8", ["Electrical"]],
  ["Gearbox 1", "Conveyor 1", "Line 1", "Gearbox", "part-2", []],
  ["Conveyor 2", null, "Line 2", "Conveyor", "conveyor-5", ["Mechanical"]],
  ["Filling Machine", null, "Line 2", "Machine", null, ["Mechanical", "Electrical"]],
  ["Coolant Pump 3", "Filling Machine", "Line 2", "Pump", "pump-3", []],
  ["Boiler 2", null, "Boiler House", "Boiler", "boiler-2", ["Mechanical"]],
  ["Feed Pump", "Boiler 2", "Boiler House", "Pump", "pump-6", []],
  [
    "Spray Booth Exhaust Fan with Replaceable Carbon Filters and Humidity Control",
    null,
    "Paint Shop",
    "Fan",
    "fan-1",
    [],
  ],
  ["Forklift 07", null, "Warehouse", "Vehicle", "truck-4", ["Mechanical"]],
  ["Guest Lift", null, "Seaview Hotel", "Lift", "lift-1", ["Electrical"]],
  ["Dishwasher", null, "Kitchen", "Machine", null, ["Housekeeping & Rooms"]],
  ["Pool Filter Pump", null, "Swimming Pool", "Pump", "pump-9", []],
  ["Air Conditioner 101", null, "Room 101", "Air conditioning", "fan-4", []],
  ["Air Conditioner 102", null, "Room 102", "Air conditioning", "fan-6", []],
  ["Rooftop Chiller", null, "Roof", "Air conditioning", "fan-9", ["Electrical"]],
] as const;

export interface Equipment {
  locations: Map<string, LocationRow>;
  assets: Map<string, AssetRow>;
}

export function seedEquipment(
  seeder: Seeder,
  teams: ReadonlyMap<string, TeamRow>,
  vendors: ReadonlyMap<string, VendorRow>,
): Equipment {
  const { db, organizationId } = seeder;
  const field = (kind: "ASSET" | "LOCATION", label: string, type: "DATE" | "ONELINE" | "SINGLE_SELECT") =>
    db.customFields.write({
      id: seeder.id(),
      organizationId,
      kind,
      label,
      description: null,
      type,
      options: type === "SINGLE_SELECT" ? ["A", "B", "C"] : null,
    }).id;
  const assetFields = [
    field("ASSET", "Serial number", "ONELINE"),
    field("ASSET", "Warranty until", "DATE"),
    field("ASSET", "Criticality", "SINGLE_SELECT"),
  ];
  const locationFields = [field("LOCATION", "Key box", "ONELINE")];

  const placed = new Map<string, LocationRow>();
  for (const [index, [name, parent, address, motif]] of locations.entries()) {
    const row = db.locations.write({
      ...seeder.base(0, 300 - index),
      name,
      address,
      parentId: parent && named(placed, parent).id,
      thumbnailId: motif && seeder.picture(motif).id,
      description:
        name === "Boiler House" ? "Hard hats on. The key hangs at the gate: call +1 202 555 0131." : "",
      quickCreated: false,
      teamIds: name === "Seaview Hotel" ? [named(teams, "Housekeeping & Rooms").id] : [],
      vendorIds: name === "Swimming Pool" ? [named(vendors, "BlueWave Pools").id] : [],
      customFieldValues: seeder.values(locationFields, [parent ? null : `K-${index + 1}`]),
      isDemo: false,
    });
    placed.set(name, row);
  }

  const types = new Map<string, TypeRow>();
  for (const [, , , label] of assets) {
    if (!types.has(label)) {
      types.set(label, db.types.write({ id: seeder.id(), organizationId, kind: "ASSET", label }));
    }
  }
  const built = new Map<string, AssetRow>();
  for (const [index, [name, parent, location, type, motif, teamNames]] of assets.entries()) {
    const row = db.assets.write({
      ...seeder.base(index % 2 ? 1 : 0, 280 - index * 3),
      name,
      parentId: parent && named(built, parent).id,
      locationId: named(placed, location).id,
      thumbnailId: motif && seeder.picture(motif).id,
      attachmentIds: index % 5 === 0 ? [seeder.picture("tool-1").id, seeder.file("manual.pdf").id] : [],
      description:
        index % 3 === 0 ? `See https://docs.tidewater.example/equipment/${index + 1} for the manual.` : "",
      quickCreated: false,
      barcode: `TW-${1000 + index}`,
      typeIds: [named(types, type).id],
      teamIds: teamNames.map((team) => named(teams, team).id),
      vendorIds: type === "Lift" ? [named(vendors, "Skyline Lifts").id] : [],
      customFieldValues: seeder.values(assetFields, [
        `SN-${73_000 + index * 17}`,
        seeder.calendar.at(200 + index, 0),
        "B",
      ]),
      isDemo: false,
    });
    built.set(name, row);
  }
  for (const team of teams.values()) {
    const ofTeam = (row: { teamIds: readonly number[] }) => row.teamIds.includes(team.id);
    db.teams.update(team, {
      locationIds: [...placed.values()].filter(ofTeam).map(({ id }) => id),
      assetIds: [...built.values()].filter(ofTeam).map(({ id }) => id),
    });
  }
  return { locations: placed, assets: built };
}
