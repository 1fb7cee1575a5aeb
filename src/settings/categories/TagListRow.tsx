/*
 * Renders one tag as a list row, with an icon picked by its label; the press handler is passed
 * through to the row unchanged.
 */
import { getTagIcon } from "#/settings/categories/getTagIcon";
import { Thumbnail } from "#/ui/avatars/Thumbnail";
import { EntityRowTexts } from "#/ui/lists/EntityRowTexts";
import { ListRow } from "#/ui/rows/ListRow";

interface Props {
  label: string;
  onPress: () => void;
}

export const TagListRow = ({ label, ...row }: Props) => (
  <ListRow
    {...row}
    leftIcon={<Thumbnail placeholder={getTagIcon(label)} size={40} />}
    body={<EntityRowTexts text={label} />}
  />
);
