import { FlatList as PlatformList } from "react-native";
import type { FlatListProps } from "#/ui/lists/listProps";

/** A list of any length. */
export const FlatList = <Item,>(props: FlatListProps<Item>) => <PlatformList {...props} />;
