import { useZLQuery } from "#/data/graphql/useZLQuery";
import { useTranslation } from "#/i18n/i18n";
import { getFullName } from "#/i18n/names";
import { quoteQueryString2 } from "#/i18n/quotes";
import { useConversationDetailsQuery } from "#/messaging/conversations/details/useConversationDetailsQuery";
import { ConversationAddMembersQueryDocument } from "#/messaging/conversations/members/ConversationAddMembersQuery.generated";
import type { IConversationAddMembersUserFragment } from "#/messaging/conversations/members/ConversationAddMembersUser.generated";
import { filterUsers } from "#/ui/lists/searchFilters";
import { sortByStringKeyAlphabetical } from "#/ui/lists/sorting";
import { EmptySearch } from "#/ui/pickers/EmptySearch";
import { MultiListPicker } from "#/ui/pickers/MultiListPicker";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";

type Candidate = IConversationAddMembersUserFragment;

interface Props {
  conversationId: number;
  parentId: string;
  selected: Candidate[];
  onSelect: (selected: Candidate[]) => void;
}

/** The people of the organization who aren't in the conversation. */
export function CandidatePicker({ conversationId, parentId, selected, onSelect }: Props) {
  const { t, i18n } = useTranslation();
  const { query, clearQuery, renderSearchBar } = useSearchBarProvider({ componentId: parentId });
  const members = useConversationDetailsQuery({ id: conversationId });
  const memberIds = members.data?.conversation?.users.map(({ id }) => id);
  const others = useZLQuery(ConversationAddMembersQueryDocument, {
    skip: !memberIds,
    variables: { excludedUsers: memberIds ?? [] },
  });
  const { loading, error, refetch } = memberIds ? others : members;
  const candidates = others.data?.me?.organization?.users2?.data;

  const isSearching = !!query.trim();
  const title = isSearching
    ? t("conversations::participants.namesContaining", { queryString: quoteQueryString2(i18n, query) })
    : undefined;
  const reason = (memberIds?.length ?? 0) > 1 ? "noOneElse" : "onePersonArmy";
  const emptyState = isSearching ? (
    <EmptySearch query={query} entitiesName={t("conversations::names")} />
  ) : (
    <EmptySearch
      title={t(`conversations::invitation.${reason}Title`)}
      emptyText={t(`conversations::invitation.${reason}Text`)}
    />
  );

  return (
    <>
      {renderSearchBar()}
      <StandardQueryHandlerContainer componentId={parentId} {...{ loading, error, refetch }}>
        {() =>
          candidates && (
            <MultiListPicker
              sections={[
                { title, data: sortByStringKeyAlphabetical("firstName", filterUsers(candidates, query)) },
              ]}
              getRowInfo={(user) => ({ text: getFullName(user), img: user.img })}
              pickedValues={selected}
              onPick={(values) => {
                clearQuery();
                onSelect(values);
              }}
              emptyState={emptyState}
            />
          )
        }
      </StandardQueryHandlerContainer>
    </>
  );
}
