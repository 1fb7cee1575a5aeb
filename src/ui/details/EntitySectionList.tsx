import type { ReactElement, ReactNode } from "react";
import { UserAvatar } from "#/ui/avatars/UserAvatar";
import { EntityRowTexts } from "#/ui/lists/EntityRowTexts";
import { SectionList } from "#/ui/lists/SectionList";
import { getPickedKey, type PickedValue } from "#/ui/pickers/pickedValues";
import { ListRow } from "#/ui/rows/ListRow";
import { SectionHeader } from "#/ui/rows/SectionHeader";

const THUMBNAIL_SIZE = 36;

interface EntitySection<Entity> {
  title?: string;
  data: readonly Entity[];
  /** For entities without an `img`. */
  renderThumbnail?: (entity: Entity, size: number) => ReactNode;
  decorateItemText?: (text: string) => ReactNode;
}

export interface EntityRowInfo {
  text: string;
  subText?: string;
  img?: string | null;
  onPress?: () => void;
}

interface Props<Entity extends PickedValue> {
  sections: readonly EntitySection<Entity>[];
  getRowInfo: (entity: Entity) => EntityRowInfo;
  emptyState?: ReactElement;
  footer?: ReactElement;
}

/** A list of entities. A tap on one calls its `onPress`. */
function List<Entity extends PickedValue>({ sections, getRowInfo, emptyState, footer }: Props<Entity>) {
  const renderRow = (entity: Entity, { renderThumbnail, decorateItemText }: EntitySection<Entity>) => {
    const { text, subText, img, onPress } = getRowInfo(entity);
    return (
      <ListRow
        leftIcon={
          img ? <UserAvatar src={img} size={THUMBNAIL_SIZE} /> : renderThumbnail?.(entity, THUMBNAIL_SIZE)
        }
        body={<EntityRowTexts text={text} subText={subText} decorateText={decorateItemText} />}
        rightIcon={null}
        onPress={onPress}
      />
    );
  };
  return (
    <SectionList
      sections={sections}
      keyExtractor={(entity: Entity) => getPickedKey(entity)}
      renderItem={({ item, section }) => renderRow(item, section)}
      renderSectionHeader={({ section: { title } }) => (title ? <SectionHeader title={title} /> : null)}
      ListEmptyComponent={emptyState}
      ListFooterComponent={footer}
    />
  );
}

export const EntitySectionList = Object.assign(List, { ThumbnailSize: THUMBNAIL_SIZE });
