import type { FlatListProps } from "#/ui/lists/listProps";
import { WindowedList } from "#/ui/lists/WindowedList.web";

export function FlatList<Item>({ data, renderItem, keyExtractor, ...list }: FlatListProps<Item>) {
  const entries = (data ?? []).map((item, index) => ({
    key: keyExtractor(item, index),
    render: () => renderItem({ item, index }),
  }));
  return <WindowedList {...list} entries={entries} />;
}
