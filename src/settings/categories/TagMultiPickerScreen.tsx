/*
 * Lets the person pick several tags and hands them to the caller when the submit button in the
 * navigation bar is pressed. Until then the selection lives in local state. The search text
 * filters the loaded tags and also serves as the label proposed for a new one, and a tag created
 * that way joins the selection on return.
 */
import { useState } from "react";
import type { PickedTag } from "#/data/pickedEntities";
import { getGenderContextForEntityLabel, useTexts } from "#/i18n/entityLabels";
import { getCreateTag } from "#/layouts/categories";
import type { PropsOf } from "#/layouts/screens";
import { navigation } from "#/platform/navigation/navigation";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { useTagListQuery } from "#/settings/categories/useTagListQuery";
import { filterTags } from "#/ui/lists/searchFilters";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";
import { EmptySearch } from "#/ui/pickers/EmptySearch";
import { MultiListPicker } from "#/ui/pickers/MultiListPicker";
import { resolvePickedValues } from "#/ui/pickers/pickedValues";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";
import { useSearchTitle } from "#/ui/search/useSearchTitle";

type Props = PropsOf<"screens.tag.multipicker">;

export function TagMultiPickerScreen({ componentId, pickedValues = [], onPick }: Props) {
  const { t, i18n, labels } = useTexts();
  const canCreate = useOrganizationPermissions().tags?.create === true;
  const { query, clearQuery, renderSearchBar } = useSearchBarProvider({ componentId });
  const title = useSearchTitle(labels.categories, query);
  const { data, ...request } = useTagListQuery();
  // `pickedValues` only sets the start: later changes of the prop don't reach this state, and
  // leaving without submitting reports nothing.
  const [picked, setPicked] = useState(pickedValues);

  // `navigation.pop` is evaluated as an argument, so leaving the screen has already begun when
  // `onPick` runs. The caller receives the pop's result and can use it to time its own work.
  useNavigationButtonPress(() => onPick(picked, navigation.pop(componentId)), componentId, "SubmitTagPick");

  // Clearing the query brings the full list back after each pick, ready for the next search.
  function pick(values: PickedTag[]) {
    setPicked(values);
    clearQuery();
  }

  // Combines the new tag with the selection and takes the same path as a press in the list, so the
  // search is cleared too.
  const pickCreated = (tag: PickedTag) => pick(resolvePickedValues(picked, tag));

  // The created tag comes back through `onDone`, not through the query's list.
  function create(defaultLabel: string) {
    void navigation.push(componentId, getCreateTag({ defaultLabel, onDone: pickCreated }));
  }

  const tags = data?.me?.organization?.tags;
  const found = filterTags<PickedTag>(tags ?? [], query);
  // The context carries the grammatical gender of the word for a category, for languages where
  // "create" phrases depend on it.
  const createText = t("actions.createEntity", {
    entity: labels.category,
    context: getGenderContextForEntityLabel(i18n, "category"),
  });

  // With no match the picker gets no section at all, instead of a title above an empty one.
  // Without the permission, both the footer row and the empty state's create action are left out.
  return (
    <>
      {renderSearchBar()}
      <StandardQueryHandlerContainer componentId={componentId} {...request}>
        {() =>
          tags && (
            <MultiListPicker
              sections={found.length > 0 ? [{ title, data: found }] : []}
              getRowInfo={({ label }) => ({ text: label })}
              pickedValues={picked}
              onPick={pick}
              footer={
                canCreate && (
                  <MultiListPicker.CreateRow icon text={createText} onPress={() => create(query)} />
                )
              }
              emptyState={
                <EmptySearch
                  query={query}
                  entitiesName={labels.categories}
                  createText={createText}
                  onCreate={canCreate ? create : undefined}
                />
              }
            />
          )
        }
      </StandardQueryHandlerContainer>
    </>
  );
}
