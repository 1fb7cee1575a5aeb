import type { NamedEntity, Place } from "#/data/pickedEntities";

interface Named {
  seqId?: number | null;
  asset?: NamedEntity | null;
  location?: Place | null;
}

/**
 * Tells the work orders of a round apart, which all have one title. Its machines or rooms may all have one name, too. A row
 * has room for two names.
 */
export function getWorkOrderName({ seqId, asset, location }: Named, count?: number): string {
  const above = location?.parent;
  const places = [asset, location, above, above?.parent].flatMap((each) => each?.name ?? []);
  return places.length > 0 ? `#${seqId} (${places.slice(0, count).join(", ")})` : `#${seqId}`;
}
