/** Names under which secrets, personal data and what people have written travel through the app. */
const PRIVATE =
  /token|password|secret|authorization|cookie|credential|e-?mail|phone|(first|last|full|creator|user)_?name|^(fieldValue|pin|code|cr|name|title|description|content|comment|(tag)?label|customFields)$/i;
const REMOVED = "[removed]";

const MAX_DEPTH = 5;
const MAX_ITEMS = 50;
const MAX_TEXT = 2000;

/** The parameters of an address may carry an invitation or a session; the service's errors repeat what was typed. */
export const cleanText = (text: string): string =>
  text
    .slice(0, MAX_TEXT)
    .replaceAll(/([a-z][a-z0-9+.-]*:\/\/[^\s?#"']*)[?#][^\s"']*/gi, "$1")
    .replaceAll(/[\w.+-]+@[\w-]+\.[\w.-]+|\+\d[\d ().-]{6,}\d/g, REMOVED);

/** Saved filters and the service's answers come as JSON in a text. */
function cleanJson(text: string, depth: number): string {
  try {
    return JSON.stringify(clean(JSON.parse(text), depth));
  } catch {
    return cleanText(text);
  }
}

function clean(value: unknown, depth: number): unknown {
  if (typeof value === "string") return /^[{[]/.test(value) ? cleanJson(value, depth) : cleanText(value);
  if (typeof value === "number" || typeof value === "boolean" || value === null) return value;
  if (typeof value !== "object" || depth > MAX_DEPTH) return undefined;
  if (value instanceof Error) return cleanText(`${value.name}: ${value.message}`);
  if (value instanceof Date) return value.toJSON();
  if (Array.isArray(value)) return value.slice(0, MAX_ITEMS).map((item) => clean(item, depth + 1));
  return Object.fromEntries(
    Object.entries(value)
      .slice(0, MAX_ITEMS)
      .map(([name, item]) => [
        name,
        PRIVATE.test(name) && (typeof item === "string" || typeof item === "object") && item
          ? REMOVED
          : clean(item, depth + 1),
      ]),
  );
}

/** A plain copy that may leave the app: what callers pass along can hold more than they know. */
export function withoutSecrets(record: object): Record<string, unknown> {
  const cleaned = clean(record, 0);
  return typeof cleaned === "object" && cleaned !== null ? { ...cleaned } : {};
}
