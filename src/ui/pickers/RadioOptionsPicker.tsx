/*
 * Narrows the options by the debounced query, shows them as a radio list, and on a tap hands the
 * chosen text to onPick before leaving the screen. The list works with ids, while the caller gets
 * the value.
 */
import { makeSearch } from "#/i18n/strings";
import type { PropsOf } from "#/layouts/screens";
import { navigation } from "#/platform/navigation/navigation";
import { SingleListPicker } from "#/ui/pickers/SingleListPicker";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";

type Props = PropsOf<"screens.radiooptions.picker">;

/** Lets the person search for and pick one of many texts. */
export function RadioOptionsPicker({ componentId, options, pickedIndex, onPick }: Props) {
  const { debouncedQuery, renderSearchBar } = useSearchBarProvider({ componentId });
  const isFound = makeSearch(debouncedQuery);
  // Looks in the unfiltered options, so a changed search can't hide the match. An unknown id
  // yields an empty text.
  const choose = (pickedId: number) => {
    onPick(options.find(({ id }) => id === pickedId)?.value ?? "");
    void navigation.pop(componentId);
  };
  return (
    <>
      {renderSearchBar()}
      <SingleListPicker
        list={options.filter(({ value }) => isFound(value)).map(({ id, value }) => ({ id, text: value }))}
        selectedId={pickedIndex}
        canBeNotSelected={false}
        allowCompact
        onPick={choose}
      />
    </>
  );
}
