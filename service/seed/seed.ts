import type { Database } from "../data/Database";
import { Calendar } from "./Calendar";
import { seedPeople } from "./people";

/** The same data at every start, dated around the given moment. */
export function seed(db: Database, now: Date, _orders: number): void {
  const calendar = new Calendar(now);
  seedPeople(db, calendar);
  for (const table of db.tables) table.take();
}
