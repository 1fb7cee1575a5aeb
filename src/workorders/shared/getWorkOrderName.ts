import { getPlaceName, getPlaceNames, type Place } from "#/data/pickedEntities";

interface Named {
  seqId?: number | null;
  asset?: Place | null;
  location?: Place | null;
}

/**
 * Tells the work orders of a round apart, which all have one title. Its machines or rooms may all have one name, too.
 * Where space is short, `mostNames` leaves out the outermost places. A part is nameless without its machine: they count
 * as one.
 */
export function getWorkOrderName({ seqId, asset, location }: Named, mostNames?: number): string {
  const names = [getPlaceName(asset), ...getPlaceNames(location)].filter(Boolean).slice(0, mostNames);
  const place = names.join(", ");
  // Planned work has no number yet.
  if (!seqId) return place;
  return place ? `#${seqId} (${place})` : `#${seqId}`;
}
