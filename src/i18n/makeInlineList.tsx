import { Fragment, type ReactNode } from "react";

/** The items as pieces of one text, in English: "a, b, and c". Nothing for an empty list. */
export function makeInlineList<Item>(
  items: readonly Item[],
  render: (item: Item, index: number) => ReactNode,
): ReactNode[] | undefined {
  if (items.length === 0) return undefined;
  const last = items.length - 1;
  const getSeparator = (index: number) => {
    if (index === last) return "";
    if (index < last - 1) return ", ";
    return last === 1 ? " and " : ", and ";
  };
  return items.map((item, index) => (
    <Fragment key={index}>
      {render(item, index)}
      {getSeparator(index)}
    </Fragment>
  ));
}
