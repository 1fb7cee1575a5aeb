import { expect, test } from "vitest";
import * as schema from "#/data/schema.generated";

const toName = (value: string) =>
  value
    .split("_")
    .map((piece) => piece.charAt(0) + piece.slice(1).toLowerCase())
    .join("");

/** A change of the generator would otherwise rename what the whole client calls them. */
test("members of enumerations are named after their values", () => {
  const { ILabelsFormat, ...enumerations } = schema;
  const others = Object.entries(enumerations).flatMap(([name, members]) =>
    Object.entries(members)
      .filter(([member, value]) => member !== value && member !== toName(value))
      .map(([member]) => `${name}.${member}`),
  );
  expect(others).toEqual([]);
  expect(ILabelsFormat.Labels_2X2Inch).toBe("LABELS_2X2_INCH");
  // Summaries show their sections in the schema's order.
  expect(Object.values(schema.IWorkOrderSortableColumn).slice(18, 20)).toEqual(["START_DATE", "STARTED_AT"]);
});
