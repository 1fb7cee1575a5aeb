import { equal } from "@wry/equality";
import { getPickedKey } from "#/ui/pickers/pickedValues";

interface Entry {
  id?: number;
  __typename?: string;
  /** Of a row of parts, which has no id before it is saved. */
  part?: { id: number };
  /** Of a file. */
  localId?: string;
  attachment?: { originalUrl: string | null } | null;
  /** Of a question's option, which has no id. */
  label?: string;
}

/** A file gets another id when the service stores it, but keeps its address. */
function getKey({ id, __typename, part, localId, attachment, label }: Entry): string {
  const key = attachment?.originalUrl || localId || (part && `part:${part.id}`);
  return key || (id === undefined && label) || getPickedKey({ __typename, id: id ?? 0 });
}

const find = (list: readonly Entry[], entry: Entry) => list.find((other) => getKey(other) === getKey(entry));

/** Whether the entries that both lists have follow each other in the same order. */
const isInOrder = (base: readonly Entry[], list: readonly Entry[]) =>
  equal(
    base.filter((entry) => find(list, entry)).map(getKey),
    list.filter((entry) => find(base, entry)).map(getKey),
  );

function mergeLists(base: readonly Entry[], mine: readonly Entry[], theirs: readonly Entry[]): Entry[] {
  const mergeEntry = (entry: Entry) => {
    const own = find(mine, entry);
    return equal(own, find(base, entry)) ? find(theirs, entry) : own;
  };
  const hasTheirOrder = isInOrder(base, mine) && !isInOrder(base, theirs);
  const [ordered, others] = hasTheirOrder ? [theirs, mine] : [mine, theirs];
  const merged = ordered.flatMap((entry) => mergeEntry(entry) ?? []);
  for (const [index, entry] of others.entries()) {
    const added = !find(ordered, entry) && mergeEntry(entry);
    if (added) merged.splice(index, 0, added);
  }
  return merged;
}

/**
 * What somebody has made of `base` in a form (`mine`), applied to what others have made of it meanwhile (`theirs`). In
 * lists, each entry counts by itself. Fields that `mine` lacks weren't touched, and stay absent.
 */
export function mergeChanges<Values extends object>(
  base: Partial<Values>,
  mine: Partial<Values>,
  theirs: Partial<Values>,
): Partial<Values> {
  const merge = (field: string, value: unknown) => {
    const [before, now]: unknown[] = [Reflect.get(base, field), Reflect.get(theirs, field)];
    if (equal(value, before)) return now;
    if (!Array.isArray(value) || !Array.isArray(now)) return value;
    return mergeLists(Array.isArray(before) ? before : [], value, now);
  };
  return Object.assign(
    {},
    ...Object.entries(mine).map(([field, value]) => ({ [field]: merge(field, value) })),
  );
}
