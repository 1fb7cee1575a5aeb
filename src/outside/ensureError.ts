const textOf = (value: object, field: "message" | "error"): string | undefined => {
  const text: unknown = Reflect.get(value, field);
  return typeof text === "string" ? text : undefined;
};

/** Whatever was thrown, as an error: libraries and the service also throw texts and plain records. */
export function ensureError(value: unknown): Error {
  if (value instanceof Error) return value;
  if (typeof value === "string") return new Error(value);
  try {
    const text =
      typeof value === "object" && value ? (textOf(value, "message") ?? textOf(value, "error")) : undefined;
    return new Error(text ?? String(value));
  } catch {
    return new Error("");
  }
}
