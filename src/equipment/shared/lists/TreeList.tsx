import type { ReactNode } from "react";
import { StyleSheet, Text } from "react-native";
import type { Place } from "#/data/pickedEntities";
import { type EquipmentKind, equipmentLayouts, placeholders } from "#/equipment/shared/equipmentKinds";
import { ChildCountLink } from "#/equipment/shared/lists/ChildCountLink";
import { describePlace } from "#/equipment/shared/lists/describePlace";
import { useTranslation } from "#/i18n/i18n";
import type { ComponentLayout } from "#/platform/navigation/types";
import { ThumbnailDot, type ThumbnailProps } from "#/ui/avatars/Thumbnail";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";
import { FlatList } from "#/ui/lists/FlatList";
import { ListItemThumbnail } from "#/ui/lists/ListItemThumbnail";
import { LoadMoreFooter } from "#/ui/lists/LoadMoreFooter";
import { SectionHeader } from "#/ui/rows/SectionHeader";

export interface TreeRow {
  id: number;
  name: string;
  parentId?: number | null;
  parent?: Place | null;
  childrenCount?: number | null;
  quickCreated?: boolean | null;
  thumbnail?: ThumbnailProps["thumbnail"];
}

export interface TreeListActions {
  /** Below the last row. */
  footer?: ReactNode;
  onFetchMore?: () => Promise<unknown>;
  onOpen: (layout: ComponentLayout) => void;
}

interface Props<Row> extends TreeListActions {
  kind: EquipmentKind;
  /** Those with a `parentId` are indented. */
  rows: readonly Row[];
  title?: string;
  getBodyText: (row: Row) => string | null | undefined;
}

const CHILD_IMAGE_SIZE = 32;

export function TreeList<Row extends TreeRow>({
  kind,
  rows,
  title,
  getBodyText,
  footer,
  onFetchMore,
  onOpen,
}: Props<Row>) {
  const { t } = useTranslation();

  function renderBody(row: Row, emphasis: Text["props"]["style"]) {
    const text = describePlace(t, row, getBodyText(row));
    return !!text && <Text style={[ListItemThumbnail.bodyTextStyle, emphasis]}>{text}</Text>;
  }

  return (
    <FlatList
      data={rows}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <ListItemThumbnail
          title={item.name}
          thumbnail={item.thumbnail}
          thumbnailPlaceholder={placeholders[kind]}
          thumbnailSize={item.parentId ? CHILD_IMAGE_SIZE : undefined}
          dot={item.quickCreated ? ThumbnailDot.UNREAD : ThumbnailDot.NONE}
          style={!!item.parentId && styles.child}
          centeredContent
          renderBody={(emphasis) => renderBody(item, emphasis)}
          link={
            !item.parentId &&
            !!item.childrenCount && (
              <ChildCountLink
                kind={kind}
                count={item.childrenCount}
                onPress={() => onOpen(equipmentLayouts[kind].children(item.id))}
              />
            )
          }
          onPress={() => onOpen(equipmentLayouts[kind].details(item.id))}
        />
      )}
      ListHeaderComponent={<>{!!title && <SectionHeader title={title} />}</>}
      ListFooterComponent={
        <>
          <LoadMoreFooter hasMore onFetchMore={onFetchMore} text={t("actions.showMore")} />
          {footer}
        </>
      }
      refreshControl={<AsyncRefreshControl />}
    />
  );
}

const styles = StyleSheet.create({ child: { paddingLeft: ListItemThumbnail.IMAGE_SIZE } });
