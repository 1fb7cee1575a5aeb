import type { FlatListProps } from "#/ui/lists/listProps";
import { WindowedList } from "#/ui/lists/WindowedList.web";
import { RowLineContext } from "#/ui/rows/Rows";

export function FlatList<Item>({ data, renderItem, keyExtractor, ...list }: FlatListProps<Item>) {
  const entries = (data ?? []).map((item, index, { length }) => ({
    key: keyExtractor(item, index),
    render: () => <RowLineContext value={index < length - 1}>{renderItem({ item, index })}</RowLineContext>,
  }));
  return <WindowedList {...list} entries={entries} />;
}
