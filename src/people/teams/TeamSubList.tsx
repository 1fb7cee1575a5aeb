/*
 * Renders one kind of a team's belongings as a searchable list and offers to add more to those who
 * may edit the team. The loaded team and the text of the search bar go into the caller's
 * `getRows`, and the resulting rows are sorted by their text here. The function for adding comes
 * from the navigation button's provider, which hands it to the list, so the top bar and the empty
 * state lead to the same action.
 */
import { useTranslation } from "#/i18n/i18n";
import { quoteQueryString2 } from "#/i18n/quotes";
import { makeButton } from "#/layouts/buttons";
import { type DetailedTeam, useTeamDetailsQuery } from "#/people/teams/data/useTeamDetailsQuery";
import type { ComponentLayout, ComponentProps } from "#/platform/navigation/types";
import type { IconComponent } from "#/theme/icons/Icon";
import { sortByStringKeyAlphabetical } from "#/ui/lists/sorting";
import { DynamicNavigationButtons } from "#/ui/navigation/DynamicNavigationButtons";
import { ProvideDynamicNavigationButton } from "#/ui/navigation/ProvideDynamicNavigationButton";
import { EmptySearch } from "#/ui/pickers/EmptySearch";
import { SingleListPicker, type SingleListPickerItem } from "#/ui/pickers/SingleListPicker";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";

interface Props extends ComponentProps {
  teamId: number;
  /** The word for the rows in the title of the search results. */
  entities: string;
  placeholder?: IconComponent;
  /** The button that adds rows, for those who may edit the team. The empty list shows it too, with `longText`. */
  add: { buttonId: string; text: string; longText: string; getLayout: () => ComponentLayout };
  /**
   * Has to apply `query` itself: this component only sorts what it gets back.
   */
  getRows: (team: DetailedTeam, query: string) => SingleListPickerItem[];
  /**
   * `isSearching` tells a search without matches from a team that has no rows at all.
   */
  getEmptyText: (isSearching: boolean) => string;
  onPick: (team: DetailedTeam, id: number) => void;
}

/** A team's members, locations or assets, searched on the device. */
export function TeamSubList({
  componentId,
  teamId,
  entities,
  placeholder,
  add,
  getRows,
  getEmptyText,
  onPick,
}: Props) {
  const { t, i18n } = useTranslation();
  // `request` keeps `loading`, `error` and `refetch` together for the query handler below; the
  // list also uses `refetch` for its own refresh.
  const { team, ...request } = useTeamDetailsQuery(teamId, "cache-first");
  const { query, renderSearchBar } = useSearchBarProvider({ componentId });

  // Renders nothing as long as there is no team, so `getRows` and `onPick` can count on having
  // one.
  const renderList = (onAdd?: () => void) =>
    team && (
      <>
        {renderSearchBar()}
        <SingleListPicker
          list={sortByStringKeyAlphabetical("text", getRows(team, query))}
          listTitle={
            query &&
            t("teams-details::entitiesContainingQuery", { entities, query: quoteQueryString2(i18n, query) })
          }
          allowCompact
          canBeNotSelected={false}
          thumbnailPlaceholder={placeholder}
          emptyState={
            <EmptySearch emptyText={getEmptyText(query !== "")} createText={add.longText} onCreate={onAdd} />
          }
          onPick={(id) => onPick(team, id)}
          onRefetch={request.refetch}
        />
      </>
    );

  // The provider stands outside the query handler and is therefore there before the team is. Until
  // the team has arrived with `canEdit`, `show` is false.
  return (
    <ProvideDynamicNavigationButton
      componentId={componentId}
      id={add.buttonId}
      makeButton={(id) => makeButton(id, { text: add.text })}
      show={!!team?.canEdit}
      getLayout={add.getLayout}
    >
      {(onAdd) => (
        <>
          <DynamicNavigationButtons componentId={componentId} />
          <StandardQueryHandlerContainer componentId={componentId} {...request}>
            {() => renderList(onAdd)}
          </StandardQueryHandlerContainer>
        </>
      )}
    </ProvideDynamicNavigationButton>
  );
}
