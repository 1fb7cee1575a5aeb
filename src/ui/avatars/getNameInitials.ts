/** The first letters of the first and the last word, in capitals. That of a single word stays as it was written. */
export function getNameInitials(name: string): string {
  const words = name.split(" ");
  const first = getFirstLetter(words[0]);
  if (words.length === 1) return first;
  return (first + getFirstLetter(words.at(-1))).toUpperCase();
}

/** Not `charAt`, which halves an emoji. */
const getFirstLetter = ([letter = ""]: Iterable<string> = ""): string => letter;
