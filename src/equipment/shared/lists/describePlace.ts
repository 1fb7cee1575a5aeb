import type { TreeRow } from "#/equipment/shared/lists/TreeList";
import { describeParent } from "#/i18n/describeParent";
import type { Translate } from "#/i18n/Translate";

/** Below the name of a row: its parent, if `groupWithParent` hasn't found that in the list, and what else is known. */
export const describePlace = (
  t: Translate,
  { parentId, parent }: TreeRow,
  text: string | null | undefined,
): string => [!parentId && describeParent(t, parent), text].filter(Boolean).join(", ");
