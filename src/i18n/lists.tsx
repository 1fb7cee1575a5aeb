import { Fragment, type ReactNode } from "react";
import type { I18n } from "#/i18n/i18n";

interface Wording {
  /** Between two items that "and" joins. */
  pair: string;
  comma: string;
  /** Before "and". */
  lastComma: string;
  and: string;
}

const english: Wording = { pair: " ", comma: ", ", lastComma: ", ", and: "and " };

interface Options {
  useAnd?: boolean;
}

type Render<Item> = (item: Item, index: number) => ReactNode;

function join<Item>(
  items: readonly Item[],
  render: Render<Item>,
  wording: Wording,
  { useAnd = true }: Options = {},
): ReactNode[] | undefined {
  if (items.length === 0) return undefined;
  const last = items.length - 1;
  const getSeparator = (index: number) => {
    if (index === last) return "";
    if (!useAnd || index < last - 1) return wording.comma;
    return (last === 1 ? wording.pair : wording.lastComma) + wording.and;
  };
  return items.map((item, index) => (
    <Fragment key={index}>
      {render(item, index)}
      {getSeparator(index)}
    </Fragment>
  ));
}

/** The items as pieces of one text, in English: "a, b, and c". Nothing for an empty list. */
export const makeInlineList = <Item,>(
  items: readonly Item[],
  render: Render<Item>,
  options?: Options,
): ReactNode[] | undefined => join(items, render, english, options);

/** `makeInlineList` in the language in use. */
export const makeInlineList2 = <Item,>(
  { t }: I18n,
  items: readonly Item[],
  render: Render<Item>,
  options?: Options,
): ReactNode[] | undefined => {
  const wording = {
    pair: " ",
    comma: t("enumeration.punctuation"),
    lastComma: t("enumeration.lastPunctuation"),
    and: t("enumeration.and"),
  };
  return join(items, render, wording, options);
};

/** The items as one text. */
export function listElements<Item>(
  items: readonly Item[],
  render: (item: Item) => string,
  separator: string,
  conjunction = "and",
  hasSerialComma = false,
): string {
  const rendered = items.map(render);
  const last = rendered.pop() ?? "";
  return rendered.length === 0
    ? last
    : `${rendered.join(separator)}${hasSerialComma ? "," : ""} ${conjunction} ${last}`;
}
