export const capitalizeFirstLetter = (text: string): string =>
  text.charAt(0).toLocaleUpperCase() + text.slice(1);

export const capitalizeFirstLetterOfAllWords = (text: string): string =>
  text.split(/\W/).map(capitalizeFirstLetter).join(" ");

/** Changes ASCII letters only. */
export const capitalize = (text: string): string => text.replace(/^[a-z]/, (letter) => letter.toUpperCase());

/** "space-between" gives "spaceBetween". */
export const camelCase = (text: string): string =>
  (text.match(/[A-Za-z]+|\d+/g) ?? [])
    .map((run, index) => (index === 0 ? run.toLowerCase() : capitalize(run.toLowerCase())))
    .join("");

/** The first characters and "…", where the text is longer than that and the tolerance. */
export const truncateEllipsis = (text: string, length: number, tolerance = 0): string =>
  text.length > length + tolerance ? `${text.slice(0, length)}…` : text;
