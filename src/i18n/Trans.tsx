import { Fragment, type ReactElement, type ReactNode } from "react";
import { useTranslation } from "#/i18n/i18n";
import type { Tags, TextKey } from "#/i18n/texts/textKeys";
import type { Needs } from "#/i18n/Translate";

type Values<Needed> = NoInfer<Needed> & { context?: string };

type Props<Key, Needed, Tag extends PropertyKey> = {
  i18nKey: Key;
  count?: number;
  /** What stands in the place of each tag of the text. */
  components: Record<NoInfer<Tag>, ReactNode>;
} & (Record<never, never> extends NoInfer<Needed> ? { values?: Values<Needed> } : { values: Values<Needed> });

/**
 * A text with components in its midst: its tags ("<author />") stand for them. To be put into a Text. Only the key's
 * type is ever given; the others follow from it.
 */
export function Trans<
  const Key extends TextKey,
  Needed = Needs<Key, "">,
  Tag extends PropertyKey = TextKey extends Key ? string : Tags<Key>,
>({ i18nKey, count, values, components }: Props<Key, Needed, Tag>): ReactElement {
  const { i18n } = useTranslation();
  const byTag = new Map<string, ReactNode>(Object.entries(components));
  return (
    <>
      {i18n.getFragments(i18nKey, { count, ...values }).map((fragment, index) => (
        <Fragment key={index}>{typeof fragment === "string" ? fragment : byTag.get(fragment.tag)}</Fragment>
      ))}
    </>
  );
}
