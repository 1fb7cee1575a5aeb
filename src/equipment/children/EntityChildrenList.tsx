import { StyleSheet, View } from "react-native";
import {
  type EquipmentKind,
  placeholders,
  useCanCreateChild,
  useKindLabels,
} from "#/equipment/shared/equipmentKinds";
import type { TreeRow } from "#/equipment/shared/lists/TreeList";
import { useTranslation } from "#/i18n/i18n";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderWidth } from "#/theme/Dimensions";
import { Thumbnail, ThumbnailDot } from "#/ui/avatars/Thumbnail";
import { Touchable } from "#/ui/controls/Touchable";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";
import { FlatList } from "#/ui/lists/FlatList";
import { ListItemThumbnail } from "#/ui/lists/ListItemThumbnail";
import { LoadMoreFooter } from "#/ui/lists/LoadMoreFooter";
import { sortByStringKeyAlphabetical } from "#/ui/lists/sorting";
import { CreateRow } from "#/ui/pickers/CreateRow";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  type: EquipmentKind;
  parent: TreeRow;
  rows: readonly TreeRow[];
  onNavigateToDetails: (id: number) => void;
  onCreate: () => void;
  onShowMore?: () => Promise<unknown>;
}

/** An asset or a location, and below it the list of its children. */
export function EntityChildrenList({ type, parent, rows, onNavigateToDetails, onCreate, onShowMore }: Props) {
  const { t } = useTranslation();
  const labels = useKindLabels(type);
  const canCreate = useCanCreateChild(type);
  return (
    <FlatList
      data={sortByStringKeyAlphabetical("name", rows)}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <ListItemThumbnail
          title={item.name}
          thumbnail={item.thumbnail}
          thumbnailPlaceholder={placeholders[type]}
          dot={item.quickCreated ? ThumbnailDot.UNREAD : ThumbnailDot.NONE}
          centeredContent
          onPress={() => onNavigateToDetails(item.id)}
        />
      )}
      ListHeaderComponent={
        <View style={styles.header}>
          <Touchable aria-label={parent.name} onPress={() => onNavigateToDetails(parent.id)}>
            <Thumbnail thumbnail={parent.thumbnail} placeholder={placeholders[type]} size={100} />
          </Touchable>
          <ThemedText color="textDefault" size="Big" weight="SemiBold" textAlign="center" numberOfLines={2}>
            {parent.name}
          </ThemedText>
          <ThemedText color="textSupporting" size="Small">
            {t("sub-entities::countSubEntity", { ...labels, count: parent.childrenCount ?? 0 })}
          </ThemedText>
        </View>
      }
      ListFooterComponent={
        <>
          {canCreate && (
            <CreateRow icon text={t("sub-entities::createSubEntity", labels)} onPress={onCreate} />
          )}
          <LoadMoreFooter hasMore onFetchMore={onShowMore} text={t("actions.showMore")} />
        </>
      }
      refreshControl={<AsyncRefreshControl />}
    />
  );
}

const styles = StyleSheet.create({
  header: {
    alignItems: "center",
    gap: baseUnit,
    padding: 2 * baseUnit,
    borderBottomWidth: borderWidth,
    borderBottomColor: Colors.borderDefault,
  },
});
