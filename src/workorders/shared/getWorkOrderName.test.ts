/*
 * Checks how a work order is named by its number and places when at most two places are allowed.
 */
import { expect, test } from "vitest";
import { getWorkOrderName } from "#/workorders/shared/getWorkOrderName";

/**
 * The hall has a parent and the door belongs to a locker, so the cases can show which outer places
 * are dropped.
 */
const station = { id: 1, name: "Station" };
const hall = { id: 2, name: "Hall", parent: station };
const locker = { id: 3, name: "Locker 30" };
const door = { id: 4, name: "Door 5", parent: locker };

test.each([
  ["a part, with its machine", { asset: door, location: hall }, "#7 (Door 5, Locker 30, Hall)"],
  ["a machine", { asset: locker, location: hall }, "#7 (Locker 30, Hall)"],
  [
    "a part whose stored copy lacks the machine",
    { asset: { id: 4, name: "Door 5" }, location: hall },
    "#7 (Door 5, Hall)",
  ],
  ["a room", { location: hall }, "#7 (Hall, Station)"],
  ["neither", { asset: null, location: null }, "#7"],
])("a row names %s", (_, places, name) => {
  // The limit of 2 counts the door with its locker as one place: the first case keeps that pair
  // and the hall, and drops the station.
  expect(getWorkOrderName({ seqId: 7, ...places }, 2)).toBe(name);
});
