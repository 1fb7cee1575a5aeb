export const capitalizeFirstLetter = (text: string): string =>
  text.charAt(0).toLocaleUpperCase() + text.slice(1);

export const capitalizeFirstLetterOfAllWords = (text: string): string =>
  text.split(/\W/).map(capitalizeFirstLetter).join(" ");

/** The first characters and "…", where the text is longer than that. */
export const truncateEllipsis = (text: string, length: number): string =>
  text.length > length ? `${text.slice(0, length)}…` : text;
