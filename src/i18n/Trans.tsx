import { Fragment, type ReactElement, type ReactNode } from "react";
import { useTranslation } from "#/i18n/i18n";
import type { Tags, TextKey, Variables } from "#/i18n/textKeys";

type Props<Key extends TextKey> = {
  i18nKey: Key;
  count?: number;
  /** What stands in the place of each tag of the text. */
  components: Record<Tags<Key>, ReactNode>;
} & (Record<never, never> extends Variables<Key>
  ? { values?: Variables<Key> & { context?: string } }
  : { values: Variables<Key> & { context?: string } });

/** A text with components in its midst: its tags ("<author />") stand for them. To be put into a Text. */
export function Trans<const Key extends TextKey>({
  i18nKey,
  count,
  values,
  components,
}: Props<Key>): ReactElement {
  const { i18n } = useTranslation();
  const byTag = new Map<string, ReactNode>(Object.entries(components));
  return (
    <>
      {i18n.getFragments(i18nKey, { ...values, count }).map((fragment, index) => (
        <Fragment key={index}>{typeof fragment === "string" ? fragment : byTag.get(fragment.tag)}</Fragment>
      ))}
    </>
  );
}
