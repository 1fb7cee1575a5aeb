export const capitalizeFirstLetter = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);

export const capitalizeFirstLetterOfAllWords = (text: string): string =>
  text.split(/\W/).map(capitalizeFirstLetter).join(" ");

/** The first characters and "…", where the text is longer than that. */
export const truncateEllipsis = (text: string, length: number): string =>
  text.length > length ? `${text.slice(0, length)}…` : text;

/**
 * A text for a single line, as a keyboard would type it. What is copied from chats, web pages and documents also holds
 * marks for the direction of writing and for breaks, joined letters ("ﬁ"), and blanks and hyphens of other kinds: nobody
 * sees that, and no scan or search of the service finds a text that differs by it.
 */
export const toPlainLine = (text: string): string =>
  text
    .replaceAll(/[\u00AD\u200B\u200E\u200F\u202A-\u202E\u2060-\u2069\uFEFF]/g, "")
    .replaceAll(/[\uFB00-\uFB06]/g, (joined) => joined.normalize("NFKC"))
    .replaceAll(/[\u2010\u2011]/g, "-")
    .replaceAll(/[^\S ]+/g, " ");

/** Texts from mails and spreadsheets also hold blanks, dashes and apostrophes that nobody sees or types as such. */
const fold = (text: string): string =>
  text
    .normalize("NFKD")
    .replace(/[\u0300-\u036F]/g, "")
    .replaceAll("’", "'")
    .replaceAll(/[\u2010-\u2015]/g, "-")
    .replaceAll(/\s+/g, " ")
    .toLowerCase();

/** Whether the person finds the text by what was typed. Like the service, it ignores case, accents and outer blanks. */
export function makeSearch(typed: string): (text: string | null | undefined) => boolean {
  const wanted = fold(typed.trim());
  return (text) => wanted === "" || fold(text ?? "").includes(wanted);
}
