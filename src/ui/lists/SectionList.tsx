// oxlint-disable-next-line no-restricted-imports -- The one place that may.
import { SectionList as PlatformList } from "react-native";
import type { SectionListProps } from "#/ui/lists/listProps";

/** A list of any length with headers between its rows. */
export const SectionList = <Item, Details>({
  stickySectionHeadersEnabled = false,
  ...props
}: SectionListProps<Item, Details>) => (
  <PlatformList<Item, Details>
    keyboardShouldPersistTaps="handled"
    keyboardDismissMode="on-drag"
    {...props}
    stickySectionHeadersEnabled={stickySectionHeadersEnabled}
  />
);
