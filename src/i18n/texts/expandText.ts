import type { Language, Texts } from "#/i18n/texts/Language";
import { parseText, type Piece } from "#/i18n/texts/parseText";
import { formatText } from "#/i18n/texts/formatText";

/**
 * Variables by name; `count` chooses the plural form, `context` a variant, `defaultValue` stands in for a missing text.
 */
export type Options = Readonly<Record<string, unknown>>;

/** A run of plain text, or a place for a component. */
export type Fragment = string | { tag: string; written: string };

type Leaf = string | readonly [string];

const isLeaf = (value: Texts[string] | undefined): value is Leaf =>
  typeof value === "string" || Array.isArray(value);

/** Without a key, there is no text: a table may lack what a newer service sends. */
const splitKey = (key = ""): [namespace: string, path: string] => {
  const separator = key.indexOf("::");
  return separator === -1 ? ["common", key] : [key.slice(0, separator), key.slice(separator + 2)];
};

/** The forms of a leaf's name, most telling first. */
function formsOf(name: string, { context, count }: Options, isPlural: Language["isPlural"]): string[] {
  const plural = typeof count === "number" && isPlural(count);
  const names = context ? [`${name}_${String(context)}`, name] : [name];
  return names.flatMap((form) => (plural ? [`${form}_plural`, form] : [form]));
}

function findInLanguage({ texts, isPlural }: Language, key: string, options: Options): Leaf | undefined {
  const [namespace, path] = splitKey(key);
  const steps = path.split(".");
  const name = steps.pop() ?? "";
  let node = texts[namespace];
  for (const step of steps) node = node === undefined || isLeaf(node) ? undefined : node[step];
  if (node === undefined || isLeaf(node)) return undefined;
  for (const form of formsOf(name, options, isPlural)) {
    const leaf = node[form];
    if (isLeaf(leaf)) return leaf;
  }
  return undefined;
}

function find(languages: readonly Language[], key: string, options: Options): Leaf | undefined {
  for (const language of languages) {
    const leaf = findInLanguage(language, key, options);
    if (leaf !== undefined) return leaf;
  }
  return undefined;
}

export const hasText = (languages: readonly Language[], key: string): boolean =>
  find(languages, key, {}) !== undefined;

export const joinFragments = (fragments: readonly Fragment[]): string =>
  fragments.map((fragment) => (typeof fragment === "string" ? fragment : fragment.written)).join("");

function fill(languages: readonly Language[], piece: Piece, options: Options): Fragment[] {
  if (typeof piece === "string" || "tag" in piece) return [piece];
  if ("variable" in piece) {
    const value = options[piece.variable];
    return [String(formatText(value, piece.format) ?? "")];
  }
  const key = joinFragments(piece.reference.flatMap((part) => fill(languages, part, options)));
  const nested = expandText(languages, key, { ...options, defaultValue: undefined, ...piece.options });
  return piece.format === undefined
    ? nested
    : nested.map((part) => (typeof part === "string" ? String(formatText(part, piece.format)) : part));
}

/** The text of a key in the first language that has it. A key that none has yields its path. */
export function expandText(languages: readonly Language[], key: string, options: Options): Fragment[] {
  const leaf = find(languages, key, options);
  if (leaf === undefined) return [String(options.defaultValue ?? splitKey(key)[1])];
  if (typeof leaf !== "string") return [leaf[0]];
  return parseText(leaf).flatMap((piece) => fill(languages, piece, options));
}
