/*
 * Shows the members of a conversation as a searchable list sorted by name, where a tap on a member
 * opens the actions for them. One details query feeds the list, the right to add people and those
 * actions. The button in the navigation bar and the one in the empty state set the same flag,
 * which opens the sheet for adding. That sheet sits beside the query handler and not inside it, so
 * its selection doesn't depend on what the handler renders.
 */
import { useTranslation } from "#/i18n/i18n";
import { getFullName } from "#/i18n/names";
import { quoteQueryString2 } from "#/i18n/quotes";
import { makeAddButton } from "#/layouts/buttons";
import type { PropsOf } from "#/layouts/screens";
import { useConversationDetailsQuery } from "#/messaging/conversations/details/useConversationDetailsQuery";
import { ConversationAddMembersSheetContainer } from "#/messaging/conversations/members/ConversationAddMembersSheetContainer";
import { useMemberActions } from "#/messaging/conversations/members/useMemberActions";
import { UserAvatar } from "#/ui/avatars/UserAvatar";
import { useBooleanState } from "#/ui/hooks/useBooleanState";
import { filterUsers } from "#/ui/lists/searchFilters";
import { sortByStringKeyAlphabetical } from "#/ui/lists/sorting";
import { DynamicNavigationButtons } from "#/ui/navigation/DynamicNavigationButtons";
import { ProvideDynamicNavigationButton } from "#/ui/navigation/ProvideDynamicNavigationButton";
import { EmptySearch } from "#/ui/pickers/EmptySearch";
import { SingleListPicker } from "#/ui/pickers/SingleListPicker";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";

type Props = PropsOf<"screens.conversation.members">;

export function ConversationMemberListContainer({ componentId, conversationId }: Props) {
  const { t, i18n } = useTranslation();
  // The handler below gets the state of the request without `data`; its render function reads the
  // conversation from this closure, and so has to check that there is one.
  const { data, ...request } = useConversationDetailsQuery({ id: conversationId });
  const { query, renderSearchBar } = useSearchBarProvider({ componentId });
  const { showMemberActions } = useMemberActions(componentId, conversationId);
  const [isAdding, startAdding, stopAdding] = useBooleanState();

  const conversation = data?.conversation;
  // False until the conversation has loaded, so neither way of adding people is offered before the
  // right to do so is known.
  const canAdd = !!conversation?.canEditUsers;
  // Spaces alone don't count as a search: the list then gets no title, and an empty one uses the
  // text for being alone instead of the one for no matches.
  const isSearching = !!query.trim();
  // The filter works on the users as they were loaded, before they are cut down to what the picker
  // takes. While there is no conversation this is an empty list.
  const rows = filterUsers(conversation?.users ?? [], query).map((user) => ({
    id: user.id,
    text: getFullName(user),
    thumbnail: user.img,
  }));

  return (
    <ProvideDynamicNavigationButton
      componentId={componentId}
      id="GoToAddMembers"
      makeButton={makeAddButton}
      show={canAdd}
      onPress={startAdding}
    >
      <DynamicNavigationButtons componentId={componentId} />
      <StandardQueryHandlerContainer componentId={componentId} {...request}>
        {() =>
          conversation && (
            <>
              {renderSearchBar()}
              <SingleListPicker
                allowCompact
                canBeNotSelected={false}
                thumbnailPlaceholder={UserAvatar}
                list={sortByStringKeyAlphabetical("text", rows)}
                listTitle={
                  isSearching
                    ? t("conversations::participants.namesContaining", {
                        queryString: quoteQueryString2(i18n, query),
                      })
                    : undefined
                }
                onPick={(id) => showMemberActions(conversation, id)}
                onRefetch={request.refetch}
                emptyState={
                  <EmptySearch
                    emptyText={t(`conversations::participants.${isSearching ? "emptyText" : "alone"}`)}
                    createText={t("conversations::actions.addToConversation")}
                    onCreate={canAdd ? startAdding : undefined}
                  />
                }
              />
            </>
          )
        }
      </StandardQueryHandlerContainer>
      <ConversationAddMembersSheetContainer
        show={isAdding}
        conversationId={conversationId}
        parentId={componentId}
        onClose={stopAdding}
      />
    </ProvideDynamicNavigationButton>
  );
}
