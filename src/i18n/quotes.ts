import type { I18n } from "#/i18n/i18n";

/** English quotation marks in every language. */
export const quoteString = (text: string): string => `“${text}”`;

/** The quotation marks of the language. */
export const quoteString2 = ({ t }: I18n, text: string): string => t("formats.quoteString", { str: text });

export const quoteQueryString2 = (i18n: I18n, query: string): string =>
  quoteString2(i18n, query.toLowerCase());
