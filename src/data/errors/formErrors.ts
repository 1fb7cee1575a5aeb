/** Field → what is wrong with it, null where nothing is. */
export type FormErrors<Field extends string = string> = Partial<Record<Field, string | null>>;

export const hasFormErrors = (errors: FormErrors): boolean => Object.values(errors).some(Boolean);

/** A banner has room for three lines. */
export function fieldToBannerErrors(errors: readonly string[]): string {
  if (errors.length <= 3) return errors.join("\n");
  return [...errors.slice(0, 2), `...and ${errors.length - 2} more errors`].join("\n");
}
