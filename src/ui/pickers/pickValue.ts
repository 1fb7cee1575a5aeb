type Form<Values> = Partial<Values> | null | undefined;

/** What a form shows: the changed value, else the initial one, else (also in place of "", 0 and false) the fallback. */
export function pickValue<Values, Key extends keyof Values, Fallback>(
  changes: Form<Values>,
  initial: Form<Values>,
  key: Key,
  fallback: Fallback,
): NonNullable<Values[Key]> | Fallback {
  const changed = changes?.[key];
  return (changed === undefined ? initial?.[key] : changed) || fallback;
}

/** Like `pickValue`, but only what is missing falls back: null and empty values stay. */
export function pickNullableValue<Values, Key extends keyof Values, Fallback>(
  changes: Form<Values>,
  initial: Form<Values>,
  key: Key,
  fallback: Fallback,
): Exclude<Values[Key], undefined> | Fallback {
  const changed = changes?.[key];
  const value = changed === undefined ? initial?.[key] : changed;
  return value === undefined ? fallback : (value as Exclude<Values[Key], undefined>);
}
