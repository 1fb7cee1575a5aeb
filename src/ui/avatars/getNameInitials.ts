/** The first letters of the first and the last word; a single word keeps its letter as written. */
export function getNameInitials(name: string): string {
  const words = name.split(" ");
  const first = words[0]?.charAt(0) ?? "";
  if (words.length === 1) return first;
  return (first + (words.at(-1)?.charAt(0) ?? "")).toLocaleUpperCase();
}
