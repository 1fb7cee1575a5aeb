import { capitalizeFirstLetter, capitalizeFirstLetterOfAllWords } from "#/i18n/strings";

/** Applies a format that a text asks for ("{{asset, lowercase}}"). Other formats and other values change nothing. */
export function formatText(value: unknown, format: string | undefined): unknown {
  if (typeof value !== "string") return value;
  switch (format) {
    case "uppercase":
      return value.toLocaleUpperCase();
    case "lowercase":
      return value.toLocaleLowerCase();
    case "ucfirst":
      return capitalizeFirstLetter(value);
    case "ucword":
      return capitalizeFirstLetterOfAllWords(value);
    default:
      return value;
  }
}
