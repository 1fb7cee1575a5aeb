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

type Entries = ReadonlyMap<string, Entry>;

/** Of two with one key, such as a file that was added twice, each counts by itself. */
function byKey(list: readonly Entry[]): Entries {
  const entries = new Map<string, Entry>();
  for (const entry of list) {
    let key = getKey(entry);
    while (entries.has(key)) key += "+";
    entries.set(key, entry);
  }
  return entries;
}

const getCommonKeys = (list: Entries, other: Entries) => [...list.keys()].filter((key) => other.has(key));

/** Whether the entries that both lists have follow each other in the same order. */
const isInOrder = (base: Entries, list: Entries) =>
  equal(getCommonKeys(base, list), getCommonKeys(list, base));

function mergeLists(base: Entries, mine: Entries, theirs: Entries): Entry[] {
  const mergeEntry = (key: string) => {
    const own = mine.get(key);
    return equal(own, base.get(key)) ? theirs.get(key) : own;
  };
  const hasTheirOrder = isInOrder(base, mine) && !isInOrder(base, theirs);
  const [ordered, others] = hasTheirOrder ? [theirs, mine] : [mine, theirs];
  const merged = [...ordered.keys()].flatMap((key) => mergeEntry(key) ?? []);
  for (const [index, key] of [...others.keys()].entries()) {
    const added = !ordered.has(key) && mergeEntry(key);
    if (added) merged.splice(index, 0, added);
  }
  return merged;
}

/** By the id of the field. A draft holds only those that the person has touched. */
export const getCustomValues = (values: object): Record<string, string> =>
  Reflect.get(values, "customFieldValues") ?? {};

/** An asset stands in its location: one person's asset in the other's location would be what nobody has chosen. */
const EQUIPMENT = ["location", "asset", "parentAsset"];

/**
 * What somebody has made of `base` in a form (`mine`), applied to what others have made of it meanwhile (`theirs`). In
 * lists, each entry counts by itself. Fields that `mine` lacks weren't touched, and stay absent, as do those that were
 * changed back where nobody has asked for `theirs`.
 */
export function mergeChanges<Values extends object>(
  base: Partial<Values>,
  mine: Partial<Values>,
  theirs: Partial<Values>,
): Partial<Values> {
  const isChanged = (field: string) =>
    field in mine && !equal(Reflect.get(mine, field), Reflect.get(base, field));
  // What has no asset may be in any location.
  const isMoved = EQUIPMENT.some(
    (field) => isChanged(field) && (field === "location" || !!Reflect.get(mine, field)),
  );
  const merge = ([field, value]: [string, unknown]) => {
    if (isMoved && EQUIPMENT.includes(field)) return { [field]: value };
    const [before, now]: unknown[] = [Reflect.get(base, field), Reflect.get(theirs, field)];
    // Each custom field counts by itself.
    if (field === "customFieldValues" && value)
      return { [field]: mergeChanges<object>(Object(before), value, Object(now)) };
    if (equal(value, before)) return field in theirs && { [field]: now };
    // Of a procedure, each step counts by itself.
    if (field === "inputForm" && value && before && now)
      return { [field]: mergeChanges<object>(before, value, now) };
    if (!Array.isArray(value) || !Array.isArray(now)) return { [field]: value };
    return { [field]: mergeLists(byKey(Array.isArray(before) ? before : []), byKey(value), byKey(now)) };
  };
  return Object.assign({}, ...Object.entries(mine).map(merge));
}

/**
 * As `mergeChanges`, where earlier tries to send the form had no answer. Whether they have arrived or not, they are applied
 * first, one after the other, and then what was changed or taken back since.
 */
export function mergeAfterAttempts<Values extends object>(
  base: Partial<Values>,
  [sent, ...later]: readonly Partial<Values>[],
  mine: Partial<Values>,
  theirs: Partial<Values>,
): Partial<Values> {
  if (!sent) return mergeChanges(base, mine, theirs);
  const withSent = { ...theirs, ...mergeChanges(base, sent, theirs) };
  const customFieldValues = { ...getCustomValues(base), ...getCustomValues(sent) };
  return mergeAfterAttempts({ ...base, ...sent, customFieldValues }, later, mine, withSent);
}
