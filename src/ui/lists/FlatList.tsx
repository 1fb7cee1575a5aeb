// oxlint-disable-next-line no-restricted-imports -- The one place that may.
import { FlatList as PlatformList } from "react-native";
import type { FlatListProps } from "#/ui/lists/listProps";
import { takeDrags } from "#/ui/lists/takeDrags";
import { RowLineContext } from "#/ui/rows/Rows";

/**
 * A list of any length. As in `ScrollView`, a tap reaches its row while the keyboard is up. Dragging hides the keyboard,
 * which covers the last rows after a search.
 */
export const FlatList = <Item,>({ data, renderItem, ...props }: FlatListProps<Item>) => (
  <PlatformList
    keyboardShouldPersistTaps="handled"
    keyboardDismissMode="on-drag"
    // In screens. React Native's 21 keep a hundred rows drawn, and typing a search waits for them.
    windowSize={7}
    {...props}
    {...takeDrags(props)}
    data={data}
    renderItem={(row) => (
      <RowLineContext value={row.index < (data?.length ?? 0) - 1}>{renderItem(row)}</RowLineContext>
    )}
  />
);
