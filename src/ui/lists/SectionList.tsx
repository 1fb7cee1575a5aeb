// oxlint-disable-next-line no-restricted-imports -- The one place that may.
import { SectionList as PlatformList } from "react-native";
import type { SectionListProps } from "#/ui/lists/listProps";
import { takeDrags } from "#/ui/lists/takeDrags";
import { RowLineContext } from "#/ui/rows/Rows";

/** A list of any length with headers between its rows. */
export const SectionList = <Item, Details>({
  renderItem,
  stickySectionHeadersEnabled = false,
  ...props
}: SectionListProps<Item, Details>) => (
  <PlatformList<Item, Details>
    keyboardShouldPersistTaps="handled"
    keyboardDismissMode="on-drag"
    // In screens. React Native's 21 keep a hundred rows drawn, and typing a search waits for them.
    windowSize={7}
    {...props}
    {...takeDrags(props)}
    renderItem={(row) => (
      <RowLineContext value={row.index < row.section.data.length - 1}>{renderItem(row)}</RowLineContext>
    )}
    stickySectionHeadersEnabled={stickySectionHeadersEnabled}
  />
);
