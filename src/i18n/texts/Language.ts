import type { Locale } from "date-fns";

/** Texts by namespace and path; a leaf in brackets is shown as it is, whatever marks it holds. */
export interface Texts {
  readonly [name: string]: string | readonly [string] | Texts;
}

export interface Language {
  texts: Texts;
  isPlural: (count: number) => boolean;
  /** Month and weekday names, and how a long date is put together. */
  dateLocale: Locale;
}
