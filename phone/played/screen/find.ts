import { getNames, type Placed } from "./View";

/** A text, a label or a placeholder. A string may be a part of it; one that is the whole is preferred. */
export type Name = string | RegExp;

export const matches = (text: string, name: Name): boolean =>
  typeof name === "string" ? text.includes(name) : name.test(text);

/** Of several that have the whole name the last, which lies on top or is the button below a heading. */
export const find = (views: Placed[], name: Name): Placed | undefined =>
  views.findLast(({ view }) => getNames(view).some((text) => text === name)) ??
  views.find(({ view }) => getNames(view).some((text) => matches(text, name)));
