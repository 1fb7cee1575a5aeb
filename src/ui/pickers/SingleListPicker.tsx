/*
 * Lists items of which one can be chosen, and reports a tapped row's id through onPick. It holds
 * no selection itself: the check mark moves once the parent passes another selectedId. The rows
 * are built first, with or without a leading "None", and each then draws its picture, texts and
 * mark from its item.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import type { IconComponent } from "#/theme/icons/Icon";
import { Thumbnail, type ThumbnailProps } from "#/ui/avatars/Thumbnail";
import { CheckmarkIcon } from "#/ui/icons/states";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";
import { FlatList } from "#/ui/lists/FlatList";
import { ListRow } from "#/ui/rows/ListRow";
import { SectionHeader } from "#/ui/rows/SectionHeader";
import { ThemedText } from "#/ui/text/ThemedText";

/**
 * Serves as both the picture's size and the minimum height of a row's body, which keeps the two in
 * step.
 */
const THUMBNAIL_SIZE = 56;

export interface SingleListPickerItem {
  /**
   * Must be unique in the list, as it is the row's key, and not 0 while the "None" row is shown.
   */
  id: number;
  text: string;
  subText?: string | null;
  thumbnail?: ThumbnailProps["thumbnail"];
  /** Replaces the thumbnail. */
  thumbnailComponent?: ReactNode;
}

interface Props {
  list: readonly SingleListPickerItem[];
  /** Leave it out if the rows open something, and none of them can be the chosen one. */
  selectedId?: number | null;
  onPick: (id: number) => void;
  /** true by default: the list begins with "None", whose id is 0. */
  canBeNotSelected?: boolean;
  listTitle?: string;
  /**
   * The "None" row counts as a row, so this needs an empty list and canBeNotSelected false.
   */
  emptyState?: ReactNode;
  footer?: ReactNode;
  onRefetch?: () => Promise<unknown>;
  onContentSizeChange?: (width: number, height: number) => void;
  /** Shown for items without a thumbnail. */
  thumbnailPlaceholder?: IconComponent;
  /** Rows without a thumbnail are as high as their text. */
  allowCompact?: boolean;
}

export function SingleListPicker({
  list,
  selectedId,
  onPick,
  canBeNotSelected = true,
  listTitle,
  emptyState,
  footer,
  onRefetch,
  onContentSizeChange,
  thumbnailPlaceholder,
  allowCompact = false,
}: Props) {
  const { t } = useTranslation();
  const none = { id: 0, text: t("common::none") };
  // With selectedId 0 "None" is checked; with null no row is, since null equals no id.
  const items: readonly SingleListPickerItem[] = canBeNotSelected ? [none, ...list] : list;
  // An empty list that comes with an empty state goes without its title.
  const showTitle = listTitle && !(list.length === 0 && emptyState);

  // A placeholder alone is enough to give each row a picture; with none of the three the row has
  // no left icon. The component wins over a thumbnail.
  const renderThumbnail = ({ thumbnail, thumbnailComponent }: SingleListPickerItem) =>
    (thumbnail || thumbnailComponent || thumbnailPlaceholder) && (
      <View style={styles.thumbnail}>
        {thumbnailComponent ?? (
          <Thumbnail thumbnail={thumbnail} placeholder={thumbnailPlaceholder} size={THUMBNAIL_SIZE} />
        )}
      </View>
    );

  // extraData passes the selection along, because the check marks depend on it and it isn't part
  // of data. An undefined selectedId makes the rows plain buttons without a checked state.
  return (
    <FlatList
      data={items}
      keyExtractor={({ id }) => String(id)}
      extraData={selectedId}
      renderItem={({ item }) => (
        <ListRow
          role={selectedId === undefined ? "button" : "radio"}
          aria-checked={selectedId === undefined ? undefined : item.id === selectedId}
          style={styles.row}
          leftIcon={renderThumbnail(item)}
          body={
            <View style={!allowCompact && styles.body}>
              <ThemedText color="textDefault" size="Normal">
                {item.text}
              </ThemedText>
              {item.subText ? (
                <ThemedText color="textSupporting" size="Small">
                  {item.subText}
                </ThemedText>
              ) : null}
            </View>
          }
          rightIcon={item.id === selectedId ? <CheckmarkIcon size={20} fill={Colors.iconEmphasis} /> : null}
          onPress={() => onPick(item.id)}
        />
      )}
      ListHeaderComponent={<>{showTitle && <SectionHeader title={listTitle} />}</>}
      ListEmptyComponent={<View>{emptyState}</View>}
      ListFooterComponent={<>{footer}</>}
      refreshControl={onRefetch && <AsyncRefreshControl onRefresh={onRefetch} />}
      onContentSizeChange={onContentSizeChange}
    />
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: 2 * baseUnit },
  thumbnail: { paddingRight: baseUnit },
  /** Rows without a picture are as high as those with one. */
  body: { minHeight: THUMBNAIL_SIZE, justifyContent: "center" },
});
