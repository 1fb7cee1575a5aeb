import { getPlaceName, getPlaceNames, type Place } from "#/data/pickedEntities";

export interface Placed {
  asset?: Place | null;
  location?: Place | null;
}

/**
 * Tells the work orders of a round apart, which all have one title. Its machines or rooms may all have one name, too.
 * Where space is short, `mostNames` leaves out the outermost places. A part is nameless without its machine: they count
 * as one.
 */
export const getWorkOrderPlace = ({ asset, location }: Placed, mostNames?: number): string =>
  [getPlaceName(asset), ...getPlaceNames(location)].filter(Boolean).slice(0, mostNames).join(", ");

export function getWorkOrderName(
  { seqId, ...workOrder }: Placed & { seqId?: number | null },
  mostNames?: number,
): string {
  const place = getWorkOrderPlace(workOrder, mostNames);
  return place ? `#${seqId} (${place})` : `#${seqId}`;
}
