import type { ApolloCache } from "@apollo/client";
import { updateCachedLists } from "#/data/graphql/cachedLists";
import type { IMeterReadingDetailsFragment } from "#/meters/readings/MeterReadingDetailsFragment.generated";
import {
  type IRawMeterReadingFragment,
  RawMeterReadingFragmentDoc,
} from "#/meters/readings/RawMeterReadingFragment.generated";

const readingToRawReading = (reading: IMeterReadingDetailsFragment): IRawMeterReadingFragment => ({
  __typename: "RawMeterReading",
  id: String(reading.id),
  value: reading.value,
  createdAt: reading.createdAt,
  archivedAt: reading.archivedAt ?? null,
  triggered: reading.triggeredWorkOrders.length > 0,
});

/** The history lists lighter records of another type, which the cache doesn't update when a reading changes. */
export function updateCachedHistory(cache: ApolloCache, reading?: IMeterReadingDetailsFragment | null): void {
  if (!reading?.meter) return;
  const raw = readingToRawReading(reading);
  cache.writeFragment({ fragment: RawMeterReadingFragmentDoc, data: raw });
  updateCachedLists(cache, raw, {
    owner: reading.meter,
    field: "rawReadings",
    goesBefore: (readRow) =>
      Date.parse(readRow<string>("createdAt") ?? "") <= Date.parse(raw.createdAt ?? ""),
  });
}
