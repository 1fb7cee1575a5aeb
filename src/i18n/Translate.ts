import type { TextKey, Variables } from "#/i18n/texts/textKeys";

type Choice<Context extends string> = {
  /** Chooses between singular and plural. */
  count?: number | string | undefined;
  /** Chooses a variant: "short", "female" ... The empty text chooses none. */
  context?: Context | undefined;
  /** Shown where no language has the text. */
  defaultValue?: string;
};

/** A key that is known only when the app runs has variables that the compiler can't check. */
export type Needs<Key extends TextKey, Context extends string> = TextKey extends Key
  ? Readonly<Record<string, unknown>>
  : Variables<Key, Context>;

/**
 * Wants every variable that the text has in any language. `Needed` is never given: as a parameter it keeps the compiler
 * from working out the variables of all texts at once.
 */
export type Translate = <
  const Key extends TextKey,
  const Context extends string = "",
  Needed = Needs<Key, Context>,
>(
  key: Key,
  ...options: Record<never, never> extends NoInfer<Needed>
    ? [options?: NoInfer<Needed> & Choice<Context>]
    : [options: NoInfer<Needed> & Choice<Context>]
) => string;
