export const capitalizeFirstLetter = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);

export const capitalizeFirstLetterOfAllWords = (text: string): string =>
  text.split(/\W/).map(capitalizeFirstLetter).join(" ");

/** The first characters and "…", where the text is longer than that. */
export const truncateEllipsis = (text: string, length: number): string =>
  text.length > length ? `${text.slice(0, length)}…` : text;

/**
 * What is copied from chats, mails and web pages also holds marks for breaks and for the direction of writing, and blanks of
 * other kinds. Nobody sees them, but no scan finds such a code, and no search such a text.
 */
export const withoutUnseen = (text: string): string =>
  text.replaceAll(/[\u00AD\u200B\u200E\u200F\u202A-\u202E\u2060-\u2069\uFEFF]/g, "").replaceAll(/\s/g, " ");

/** Texts from mails and spreadsheets also hold blanks, dashes and apostrophes that nobody sees or types as such. */
const fold = (text: string): string =>
  withoutUnseen(text)
    .normalize("NFKD")
    .replace(/[\u0300-\u036F]/g, "")
    .replaceAll("’", "'")
    .replaceAll(/[\u2010-\u2015]/g, "-")
    .replaceAll(/\s+/g, " ")
    .toLowerCase();

/** Whether the person finds the text by what was typed. Like the service, it ignores case, accents and outer blanks. */
export function makeSearch(typed: string): (text: string | null | undefined) => boolean {
  const wanted = fold(typed).trim();
  return (text) => wanted === "" || fold(text ?? "").includes(wanted);
}
