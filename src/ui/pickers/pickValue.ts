type Form<Values> = Partial<Values> | null | undefined;

/** What a form shows: the changed value, else the initial one. If that is absent, "", 0 or false, it is the fallback. */
export function pickValue<Values, Key extends keyof Values, Fallback>(
  changes: Form<Values>,
  initial: Form<Values>,
  key: Key,
  fallback: Fallback,
): NonNullable<Values[Key]> | Fallback {
  const changed = changes?.[key];
  return (changed === undefined ? initial?.[key] : changed) || fallback;
}
