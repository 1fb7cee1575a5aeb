import type { TextKey, Variables } from "#/i18n/textKeys";

interface Choice<Context extends string> {
  /** Chooses between singular and plural. */
  count?: number | string | undefined;
  /** Chooses a variant: "short", "female" ... The empty text chooses none. */
  context?: Context | undefined;
  /** Shown where no language has the text. */
  defaultValue?: string;
}

export type TextOptions<Key extends string, Context extends string> = Variables<Key, Context> &
  Choice<Context>;

/** Wants every variable that the text has in any language. */
export type Translate = <const Key extends TextKey, const Context extends string = "">(
  key: Key,
  ...options: Record<never, never> extends Variables<Key, Context>
    ? [options?: TextOptions<Key, Context>]
    : [options: TextOptions<Key, Context>]
) => string;
