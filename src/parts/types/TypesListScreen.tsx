import type { ScreenProps } from "#/layouts/screens";
import { EntitySectionList } from "#/ui/details/EntitySectionList";
import { sortByStringKeyAlphabetical } from "#/ui/lists/sorting";

/** The types of one part or asset. */
export const TypesListScreen = ({ types, decorateItemText }: ScreenProps["screens.types.list"]) => (
  <EntitySectionList
    sections={[{ data: sortByStringKeyAlphabetical("label", types), decorateItemText }]}
    getRowInfo={({ label }) => ({ text: label })}
  />
);
