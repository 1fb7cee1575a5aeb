import type { Layout, NavigationOptions, RootLayout } from "#/platform/navigation/types";
import { makeListeners } from "#/platform/runtime/makeListeners";

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" &&
  value !== null &&
  Object.getPrototypeOf(value) === Object.prototype &&
  // React's memoized components are plain objects too, but no options.
  !("$$typeof" in value);

/** Lays the changes over the options, record by record; lists and components are replaced whole. */
function mergeDeep<T extends object>(options: T, changes: Partial<T>): T {
  const merged = new Map<string, unknown>(Object.entries(options));
  for (const [key, value] of Object.entries(changes)) {
    const old = merged.get(key);
    merged.set(key, isRecord(old) && isRecord(value) ? mergeDeep(old, value) : value);
  }
  // The keys are those of T: both sides hold parts of it.
  return Object.fromEntries(merged) as T;
}

const isSame = (one: unknown, other: unknown): boolean => {
  if (Array.isArray(one) && Array.isArray(other))
    return one.length === other.length && one.every((value, index) => isSame(value, other[index]));
  if (!isRecord(one) || !isRecord(other)) return one === other;
  return Object.keys({ ...one, ...other }).every((key) => isSame(one[key], other[key]));
};

let defaults: NavigationOptions = {};
const byId = new Map<string, NavigationOptions>();
/** The id of what holds a stack or component, by its own: it inherits the options of its stack and tabs. */
const parents = new Map<string, string>();
const listeners = makeListeners();
/** By id, what its options were merged from, and the result: whoever shows them is drawn again only if they change. */
const shown = new Map<string, Record<"inherited" | "own" | "merged", NavigationOptions>>();

export const subscribeToOptions = listeners.add;

export function setDefaultOptions(options: NavigationOptions): void {
  defaults = options;
  listeners.call();
}

/** A screen that says only what is known already has nothing drawn again. */
export function mergeOptions(id: string, changes: NavigationOptions): void {
  const old = byId.get(id) ?? {};
  const merged = mergeDeep(old, changes);
  if (isSame(old, merged)) return;
  byId.set(id, merged);
  listeners.call();
}

/** The options of a stack or component, over those of what holds it, over the defaults. */
export function getOptions(id: string): NavigationOptions {
  const parent = parents.get(id);
  const inherited = parent === undefined ? defaults : getOptions(parent);
  const own = byId.get(id);
  if (!own) return inherited;
  const known = shown.get(id);
  if (known?.inherited === inherited && known.own === own) return known.merged;
  const merged = mergeDeep(inherited, own);
  shown.set(id, { inherited, own, merged });
  return merged;
}

function store(id: string, options: NavigationOptions | undefined, parent?: string): void {
  byId.set(id, options ?? {});
  if (parent !== undefined) parents.set(id, parent);
}

/** Takes in the options of a layout that is about to be shown. */
export function storeOptions(layout: RootLayout, parent?: string): void {
  if ("component" in layout) {
    store(layout.component.id, layout.component.options, parent);
  } else if ("stack" in layout) {
    store(layout.stack.id, layout.stack.options, parent);
    for (const child of layout.stack.children) storeOptions(child, layout.stack.id);
  } else {
    store(layout.bottomTabs.id, layout.bottomTabs.options);
    for (const child of layout.bottomTabs.children) storeOptions(child, layout.bottomTabs.id);
  }
  listeners.call();
}

export function forgetOptions(stillThere: (id: string) => boolean): void {
  for (const id of byId.keys()) {
    if (stillThere(id)) continue;
    byId.delete(id);
    parents.delete(id);
    shown.delete(id);
  }
}

export const firstComponentId = (layout: Layout): string | undefined =>
  "component" in layout ? layout.component.id : layout.stack.children.at(-1)?.component.id;
