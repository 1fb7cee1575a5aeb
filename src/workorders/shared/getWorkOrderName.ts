import type { NamedEntity } from "#/data/pickedEntities";

interface Named {
  seqId?: number | null;
  asset?: NamedEntity | null;
  location?: NamedEntity | null;
}

/** Tells the work orders of a round apart, which all have one title. */
export function getWorkOrderName({ seqId, asset, location }: Named): string {
  const place = asset ?? location;
  return place ? `#${seqId} (${place.name})` : `#${seqId}`;
}
