import { capitalizeFirstLetter, capitalizeFirstLetterOfAllWords } from "#/i18n/strings";

/** What a text may ask for behind a variable ("{{asset, lowercase}}"). */
export const formats: Readonly<Record<string, ((text: string) => string) | undefined>> = {
  uppercase: (text) => text.toUpperCase(),
  lowercase: (text) => text.toLowerCase(),
  ucfirst: capitalizeFirstLetter,
  ucword: capitalizeFirstLetterOfAllWords,
};

/** An unknown format, or a value that is no text, changes nothing. */
export const formatText = (value: unknown, format = ""): unknown =>
  typeof value === "string" ? (formats[format]?.(value) ?? value) : value;
