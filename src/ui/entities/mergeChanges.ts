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
}

/** A file gets another id when the service stores it, but keeps its address. */
const getKey = ({ id = 0, __typename, part, localId, attachment }: Entry): string =>
  attachment?.originalUrl || localId || (part ? `part:${part.id}` : getPickedKey({ __typename, id }));

const find = (list: readonly Entry[], entry: Entry) => list.find((other) => getKey(other) === getKey(entry));

function mergeLists(base: readonly Entry[], mine: readonly Entry[], theirs: readonly Entry[]): Entry[] {
  const changed = mine.filter((entry) => !equal(entry, find(base, entry)));
  const removed = base.filter((entry) => !find(mine, entry));
  return [
    ...theirs.filter((entry) => !find(removed, entry)).map((entry) => find(changed, entry) ?? entry),
    ...changed.filter((entry) => !find(theirs, entry)),
  ];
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
