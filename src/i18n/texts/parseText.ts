/** A text of the resources, taken apart once. What is inserted into it later is never read for marks. */
export type Piece =
  | string
  | { variable: string; format: string | undefined }
  | { reference: Piece[]; format: string | undefined; options: Record<string, unknown> | undefined }
  | { tag: string; written: string };

/** Its groups have no names: on phones `matchAll` gives none. */
const marks = /\{\{([^{}]+)\}\}|\$t\(([^()]+)\)|<(\w+) ?\/>/g;

function splitAtComma(text: string): [before: string, after: string | undefined] {
  const comma = text.indexOf(",");
  return comma === -1
    ? [text.trim(), undefined]
    : [text.slice(0, comma).trim(), text.slice(comma + 1).trim()];
}

function parseReference(inside: string): Piece {
  const [key, rest] = splitAtComma(inside);
  const reference = parse(key);
  if (!rest?.startsWith("{")) return { reference, format: rest, options: undefined };
  const options: Record<string, unknown> = JSON.parse(rest);
  return { reference, format: undefined, options };
}

function parse(text: string): Piece[] {
  const pieces: Piece[] = [];
  let end = 0;
  for (const match of text.matchAll(marks)) {
    const [, variable, reference, tag] = match;
    if (match.index > end) pieces.push(text.slice(end, match.index));
    end = match.index + match[0].length;
    if (variable !== undefined) {
      const [name, format] = splitAtComma(variable);
      pieces.push({ variable: name, format });
    } else if (reference !== undefined) pieces.push(parseReference(reference));
    else if (tag !== undefined) pieces.push({ tag, written: match[0] });
  }
  if (end < text.length) pieces.push(text.slice(end));
  return pieces;
}

/** French sets these marks off with a blank, at which no line may break. */
const keepMarks = (text: string) => text.replace(/ (?=[:;!?»])/g, "\u00a0").replace(/« /g, "«\u00a0");

const parsed = new Map<string, Piece[]>();

/**
 * The marks are {{variable}}, {{variable, format}}, $t(key), $t(key, format), $t(key, {"option": value}) and <tag />.
 */
export function parseText(text: string): Piece[] {
  const known = parsed.get(text);
  if (known) return known;
  const pieces = parse(keepMarks(text));
  parsed.set(text, pieces);
  return pieces;
}
