import type { IMeterDetailsQuery } from "#/meters/details/MeterDetailsQuery.generated";

/** A meter with the first of its triggers and upcoming work orders. */
export type Meter = NonNullable<IMeterDetailsQuery["meter"]>;
