// oxlint-disable-next-line no-restricted-imports -- The one place that may.
import { FlatList as PlatformList } from "react-native";
import type { FlatListProps } from "#/ui/lists/listProps";

/**
 * A list of any length. As in `ScrollView`, the first tap counts while the keyboard is up. Dragging puts the keyboard
 * away: after a search the last rows lie under it.
 */
export const FlatList = <Item,>(props: FlatListProps<Item>) => (
  <PlatformList keyboardShouldPersistTaps="handled" keyboardDismissMode="on-drag" {...props} />
);
