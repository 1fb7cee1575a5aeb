export type Query = Record<string, string | number | boolean | null | undefined>;

/** With its "?", or empty. Null gives a key without a value; what is undefined is left out. */
export function toQueryString(query: Query): string {
  const parts = Object.entries(query)
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) =>
      value === null
        ? encodeURIComponent(key)
        : `${encodeURIComponent(key)}=${encodeURIComponent(String(value))}`,
    );
  return parts.length > 0 ? `?${parts.join("&")}` : "";
}
