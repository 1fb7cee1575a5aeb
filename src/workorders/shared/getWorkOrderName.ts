import { getPlaceName, type NamedEntity, type Place } from "#/data/pickedEntities";

interface Named {
  seqId?: number | null;
  asset?: NamedEntity | null;
  location?: Place | null;
}

/** Tells the work orders of a round apart, which all have one title. Its machines may all have one name, too. */
export function getWorkOrderName({ seqId, asset, location }: Named): string {
  const place = [asset?.name, getPlaceName(location)].filter(Boolean).join(", ");
  return place ? `#${seqId} (${place})` : `#${seqId}`;
}
