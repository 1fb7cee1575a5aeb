/*
 * Writes the sample vendors with their contacts and returns the vendors by name. A custom field
 * for the contract number is written first, because the vendors' values refer to its id.
 */
import type { VendorRow } from "../data/rows";
import type { Seeder } from "./Seeder";

/** Name, colour, description, contacts: name, role, e-mail address, phone number. */
const vendors = [
  [
    "Skyline Lifts",
    "#855ef4",
    "Yearly inspection in spring. Emergencies day and night.",
    [
      ["Paula Meier", "Service desk", "service@skyline.example", "+12025550171"],
      ["Victor Lange", "Technician", "", "+12025550172"],
    ],
  ],
  ["BlueWave Pools", "#1887fc", "", [["Omar Haddad", "Owner", "omar@bluewave.example", "+12025550173"]]],
  [
    "Northgate Electrical Supply",
    "#ffaa2b",
    "Account number 4471.",
    [["", "Orders", "orders@northgate.example", ""]],
  ],
  ["Harbour Waste", "#01c88c", "", []],
] as const;

export function seedVendors(seeder: Seeder): Map<string, VendorRow> {
  const { db, organizationId } = seeder;
  const fieldId = db.customFields.write({
    id: seeder.id(),
    organizationId,
    kind: "VENDOR",
    label: "Contract number",
    description: "Stands on every invoice.",
    type: "ONELINE",
    options: null,
  }).id;
  return new Map(
    vendors.map(([name, color, description, contacts], index) => {
      // Position decides the details: ages run from 250 days down to 247 and contract numbers from
      // C-201 to C-204. The first vendor alone has a picture and a file, so another one put before
      // it would take these over.
      const vendor = db.vendors.write({
        ...seeder.base(0, 250 - index),
        name,
        color,
        description,
        thumbnailId: index === 0 ? seeder.picture("lift-8").id : null,
        attachmentIds: index === 0 ? [seeder.file("contract.pdf").id] : [],
        customFieldValues: seeder.values([fieldId], [`C-${index + 201}`]),
      });
      // A vendor with an empty list gets no contacts. Empty names, addresses and numbers are
      // stored as empty strings, and the contact takes over the vendor's colour. At 240 days
      // contacts are younger than their vendors.
      for (const [contact, role, email, phoneNumber] of contacts) {
        const { id, createdAt, updatedAt } = seeder.base(0, 240);
        const row = {
          id,
          organizationId,
          vendorId: vendor.id,
          createdAt,
          updatedAt,
          archivedAt: null,
          color,
        };
        db.vendorContacts.write({ ...row, name: contact, role, email, phoneNumber, extension: "" });
      }
      return [name, vendor];
    }),
  );
}
