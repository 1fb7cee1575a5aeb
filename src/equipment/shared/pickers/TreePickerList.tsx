import { StyleSheet } from "react-native";
import { type EquipmentKind, placeholders } from "#/equipment/shared/equipmentKinds";
import { ChildCountLink } from "#/equipment/shared/lists/ChildCountLink";
import { describePlace } from "#/equipment/shared/lists/describePlace";
import type { TreeRow } from "#/equipment/shared/lists/TreeList";
import { useTranslation } from "#/i18n/i18n";
import { Thumbnail } from "#/ui/avatars/Thumbnail";
import { LoadMoreFooter } from "#/ui/lists/LoadMoreFooter";
import { MultiListPicker } from "#/ui/pickers/MultiListPicker";

export interface TreePickerListProps<Row> {
  /** The search as typed. */
  query: string;
  pickedValues: readonly Row[];
  singleOnly?: boolean;
  /** "All" and "None". */
  standardOptions?: readonly Row[];
  /** All rows have the same parent. */
  isChildrenOnlyList?: boolean;
  onPick: (picked: Row[]) => void;
  onNavigateToChildrenList: (parent: Row) => void;
  /** Absent where nothing is to be created. */
  onCreate?: () => void;
  onFetchMore?: () => Promise<unknown>;
}

interface Props<Row> extends Omit<TreePickerListProps<Row>, "query" | "standardOptions"> {
  kind: EquipmentKind;
  sections: readonly { title: string; data: readonly Row[] }[];
  getSubText: (row: Row) => string | null | undefined;
  createText: string;
}

export function TreePickerList<Row extends TreeRow>({
  kind,
  sections,
  getSubText,
  createText,
  isChildrenOnlyList = false,
  onNavigateToChildrenList,
  onCreate,
  onFetchMore,
  ...picker
}: Props<Row>) {
  const { t } = useTranslation();
  const isChild = ({ parentId }: Row) => !!parentId && !isChildrenOnlyList;
  const renderThumbnail = (row: Row, size: number) =>
    row.id < 0 ? null : (
      <Thumbnail
        thumbnail={row.thumbnail}
        placeholder={placeholders[kind]}
        size={size}
        style={isChild(row) && styles.child}
      />
    );

  return (
    <MultiListPicker
      {...picker}
      sections={sections.map((section) => ({ ...section, renderThumbnail }))}
      getRowInfo={(row) => ({
        text: row.name,
        subText: row.id < 0 ? undefined : describePlace(t, row, getSubText(row)),
        link: !!row.childrenCount && (
          <ChildCountLink
            kind={kind}
            count={row.childrenCount}
            onPress={() => onNavigateToChildrenList(row)}
          />
        ),
      })}
      footer={
        <>
          {onCreate && <MultiListPicker.CreateRow icon text={createText} onPress={onCreate} />}
          <LoadMoreFooter hasMore onFetchMore={onFetchMore} text={t("actions.showMore")} />
        </>
      }
    />
  );
}

const styles = StyleSheet.create({ child: { marginLeft: MultiListPicker.ThumbnailSize } });
