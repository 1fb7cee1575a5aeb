import { expect, test } from "vitest";
import {
  filterAssets,
  filterLocations,
  filterTeams,
  filterUsers,
  filterWorkRequests,
  makeFilterTeams,
} from "#/ui/lists/searchFilters";

test("locations are found by name and address, archived ones never", () => {
  const hall = { name: "Hall", address: "12 Main St." };
  const locations = [hall, { name: "Old hall", address: "12 Main St.", archivedAt: "2021-03-01" }];
  expect(filterLocations(locations, "main ST")).toEqual([hall]);
  expect(filterLocations(locations, "")).toEqual([hall]);
});

test("assets are found by the name of their location", () => {
  const pump = { name: "Pump", location: { name: "Boiler room" } };
  expect(filterAssets([pump, { name: "Lift", location: null }], "boiler")).toEqual([pump]);
});

test("a query of blanks finds everything", () => {
  const teams = [{ name: "Night shift" }, { name: "Electricians" }];
  expect(teams.filter(makeFilterTeams(" "))).toEqual(teams);
  expect(filterTeams(teams, " ")).toEqual(teams);
});

test("people are found by their full name", () => {
  const ada = { firstName: "Ada", lastName: "Berg" };
  expect(filterUsers([ada, { firstName: "Berg" }], "a b")).toEqual([ada]);
});

test("the filtered requests come with the query that they answer", () => {
  const leak = { title: "Leak", location: null };
  expect(filterWorkRequests([leak], "LEA")).toEqual({ workRequests: [leak], queryUsed: "lea" });
  expect(filterWorkRequests([leak], "hall").workRequests).toEqual([]);
});
