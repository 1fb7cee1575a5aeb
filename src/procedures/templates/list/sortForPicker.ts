import { getFullName } from "#/i18n/names";
import type { IFormTemplateListTemplateFragment } from "#/procedures/templates/operations/FormTemplateListTemplate.generated";
import { naturalSortString } from "#/ui/lists/sorting";

type Template = Pick<IFormTemplateListTemplateFragment, "title" | "creator">;

const getCreatorName = ({ creator }: Template) => (creator ? getFullName(creator) : "");

/** The person's own templates first, then the others by their creators; each group by title. */
export const sortForPicker = <Item extends Template>(templates: readonly Item[], userId: number): Item[] =>
  templates.toSorted((a, b) => {
    if (a.creator?.id === b.creator?.id) return naturalSortString(a.title, b.title);
    if (a.creator?.id === userId) return -1;
    if (b.creator?.id === userId) return 1;
    return naturalSortString(getCreatorName(a), getCreatorName(b));
  });
