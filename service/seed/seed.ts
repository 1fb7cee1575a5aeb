/*
 * Fills the database with the sample data in one fixed order. Rows that a step returns are handed
 * to later ones: teams and vendors go into the equipment, and all of these with parts, procedures
 * and tags into the work orders. The special steps near the end build on rows that are there by
 * then, so they can't move up. At the end the messages get new ids and the tables are cleared of
 * recorded changes.
 */
import type { Database } from "../data/Database";
import { gatherPeople } from "../changes/gatherPeople";
import { Calendar } from "./Calendar";
import { Seeder } from "./Seeder";
import { seedClinic } from "./clinic";
import { seedConversations } from "./conversations";
import { seedEquipment } from "./equipment";
import { seedHistory } from "./history";
import { seedMeters } from "./meters";
import { seedParts } from "./parts";
import { seedPeople } from "./people";
import { seedProcedures } from "./procedures";
import { seedRequests } from "./requests";
import { seedSpecialProcedures } from "./specialProcedures";
import { seedSpecialMeters, seedSpecialParts } from "./stockAndReadings";
import { seedTeams } from "./teams";
import { seedVendors } from "./vendors";
import { handmade, seedBulk, seedTags, seedWorkOrders } from "./workOrders";

/** The same data at every start, dated around the given moment, with at least so many work orders. */
export function seed(db: Database, now: Date, orders: number): void {
  const calendar = new Calendar(now);
  const people = seedPeople(db, calendar);
  const { tidewater, staff } = people;
  const seeder = new Seeder(db, calendar, tidewater.id, staff);
  const teams = seedTeams(seeder);
  const vendors = seedVendors(seeder);
  const equipment = seedEquipment(seeder, teams, vendors);
  const parts = seedParts(seeder, equipment, vendors);
  const meters = seedMeters(seeder, equipment, teams);
  const procedures = seedProcedures(seeder);
  const known = { ...equipment, teams, vendors, parts, procedures, tags: seedTags(seeder) };
  // There are 17 handmade work orders. If 500 are asked for, 483 ordinary ones are made and take
  // the numbers 1 to 483, while the handmade ones get 484 to 500. Below 17 the bulk is 0 and the
  // handmade ones are still written.
  const bulk = Math.max(orders - handmade, 0);
  const made = seedWorkOrders(seeder, known, bulk + 1);
  seedBulk(seeder, known, bulk);
  // The counter must stand at the highest number in use, as the next work order takes the one
  // after it.
  db.organizations.update(tidewater, { lastSeqId: bulk + made.length });
  seedRequests(seeder, equipment, made);
  seedConversations(seeder, teams);
  seedClinic(db, calendar, people);
  gatherPeople(db, calendar.days(-300));
  seedSpecialProcedures(seeder);
  seedHistory(seeder);
  seedSpecialParts(seeder, parts);
  seedSpecialMeters(seeder, meters, made);
  // Comes before the tables are emptied of changes, since it removes and writes rows itself.
  numberMessagesByDate(db);
  // What was there at the start is no change.
  for (const table of db.tables) table.take();
}

/** Clients order messages by id, as they may where each is written at its time. The sample's are written by subject. */
function numberMessagesByDate({ messages }: Database): void {
  // The old ids are kept and dealt out anew: the earliest message gets the first id of this list.
  // All messages are removed before any is written back, so that no id is in use twice. Messages
  // of the same moment keep their order, as the sort is stable.
  const written = [...messages.all()];
  const byDate = written.toSorted((a, b) => Date.parse(a.createdAt) - Date.parse(b.createdAt));
  for (const message of written) messages.remove(message);
  byDate.forEach((message, index) => messages.write({ ...message, id: written[index]?.id ?? message.id }));
}
