import { defaultError } from "#/data/errors/logErrorAndGetMessage";
import { IUserVisibility } from "#/data/schema.generated";
import { useTranslation } from "#/i18n/i18n";
import { getFullName } from "#/i18n/names";
import { quoteQueryString2 } from "#/i18n/quotes";
import { useAssigneePickerQuery } from "#/people/shared/useAssigneePickerQuery";
import { UserAvatar } from "#/ui/avatars/UserAvatar";
import { EmptyListIntro } from "#/ui/lists/EmptyListIntro";
import { filterUsers } from "#/ui/lists/searchFilters";
import { sortUsersByName } from "#/ui/lists/sorting";
import { RefetchContext, useAsyncRefresh } from "#/ui/lists/useAsyncRefresh";
import { EmptySearch } from "#/ui/pickers/EmptySearch";
import { SingleListPicker } from "#/ui/pickers/SingleListPicker";
import { CenteredLoader } from "#/ui/query/CenteredLoader";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";

interface Props {
  selectedId?: number;
  onPick: (userId: number) => void;
}

/** The people whom time or a cost can be booked for. */
export function FollowerListPicker({ selectedId, onPick }: Props) {
  const { t, i18n } = useTranslation();
  const { query, renderSearchBar } = useSearchBarProvider({ componentId: "UserListPicker" });
  const { data, error, loading, refetch } = useAssigneePickerQuery({
    includeUsers: true,
    includeTeams: false,
    userFilter: IUserVisibility.Assignees,
  });
  const [isReloading, reload] = useAsyncRefresh(refetch);
  if (!data?.me)
    return loading || isReloading ? (
      <CenteredLoader />
    ) : (
      // Around the sheet lies the container of the work order, which a pull would fetch instead.
      <RefetchContext value={refetch}>
        <EmptyListIntro
          title={error?.message ?? defaultError.error}
          callToAction={t("actions.tryAgain")}
          onAction={reload}
        />
      </RefetchContext>
    );

  const list = sortUsersByName(filterUsers(data.me.organization?.users2?.data ?? [], query)).map((user) => ({
    id: user.id,
    text: getFullName(user),
    thumbnail: user.img,
  }));
  const isSearching = query.trim() !== "";
  return (
    <>
      {renderSearchBar()}
      <SingleListPicker
        list={list}
        selectedId={selectedId ?? null}
        canBeNotSelected={false}
        thumbnailPlaceholder={UserAvatar}
        allowCompact
        listTitle={
          isSearching ? t("users-list::searchTitle", { query: quoteQueryString2(i18n, query) }) : undefined
        }
        emptyState={
          <EmptySearch
            emptyText={t(isSearching ? "users-list::errors.noOne" : "users-list::errors.onlyOne")}
          />
        }
        onRefetch={refetch}
        onPick={onPick}
      />
    </>
  );
}
