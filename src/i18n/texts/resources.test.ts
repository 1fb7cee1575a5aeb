import { describe, expect, test } from "vitest";
import { DEFAULT_LABELS } from "#/i18n/entityLabels";
import { formats } from "#/i18n/texts/formatText";
import { i18n } from "#/i18n/i18n";
import type { Texts } from "#/i18n/texts/Language";
import { parseText, type Piece } from "#/i18n/texts/parseText";
import { enResources } from "#/translations/enResources";
import { esResources } from "#/translations/esResources";
import { frResources } from "#/translations/frResources";

const isText = (value: Texts[string]): value is string => typeof value === "string";
const isBranch = (value: Texts[string]): value is Texts => !isText(value) && !Array.isArray(value);

const flatten = (texts: Texts, path: readonly string[] = []): [key: string, text: string][] =>
  Object.entries(texts).flatMap(([name, value]): [string, string][] => {
    const steps = [...path, name];
    if (isText(value)) return [[`${steps[0]}::${steps.slice(1).join(".")}`, value]];
    return isBranch(value) ? flatten(value, steps) : [];
  });

const english = new Map(flatten(enResources));

const suffix = /_(plural|female|short|long|query|permanent|email|restockCost|x?\d+)$/;
const getBase = (key: string): string => (suffix.test(key) ? getBase(key.replace(suffix, "")) : key);

const getTags = (text = ""): string[] =>
  parseText(text).flatMap((piece) => (typeof piece === "object" && "tag" in piece ? piece.tag : []));

/** A reference may hold a variable: any text beginning and ending like it will do. */
function resolves(reference: readonly Piece[]): boolean {
  const [start = "", variable, end = ""] = reference;
  if (variable === undefined) return i18n.exists(String(start));
  return [...english.keys()].some((key) => key.startsWith(String(start)) && key.endsWith(String(end)));
}

function findFault(key: string, text: string): string | undefined {
  const original = english.get(key) ?? english.get(getBase(key));
  if (original === undefined) return "English lacks it";
  if (getTags(text).toSorted().join() !== getTags(original).toSorted().join())
    return "other tags than English";
  for (const piece of parseText(text)) {
    if (typeof piece === "string") {
      if (/[{}]|\$t|<\w|\w>/.test(piece)) return `a mark that isn't understood: ${piece}`;
    } else if (!("tag" in piece)) {
      if (piece.format !== undefined && !formats[piece.format]) return `no such format: ${piece.format}`;
      if ("reference" in piece && !resolves(piece.reference)) return "a reference to nothing";
    }
  }
  return undefined;
}

describe.each([
  ["English", enResources],
  ["Spanish", esResources],
  ["French", frResources],
])("%s texts", (_, resources) => {
  test("resolve, with the keys, references and tags of English", () => {
    const faults = flatten(resources).flatMap(([key, text]) => {
      const fault = findFault(key, text);
      return fault === undefined ? [] : `${key}: ${fault}`;
    });
    expect(faults).toEqual([]);
  });
});

test("the default labels are the English texts, which the other languages translate", () => {
  const { __typename, ...labels } = DEFAULT_LABELS;
  const translated = Object.values(enResources.common.labels);
  expect(Object.values(labels).toSorted()).toEqual(translated.toSorted());
});
