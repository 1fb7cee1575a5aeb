import { useState } from "react";
import { LayoutAnimation, StyleSheet, View } from "react-native";
import type { FetchMore } from "#/data/graphql/makeMoreFactory";
import { useTranslation } from "#/i18n/i18n";
import { getFullName } from "#/i18n/names";
import { quoteQueryString2 } from "#/i18n/quotes";
import { groupByRole } from "#/people/list/groupByRole";
import { PICTURE_SIZE, PictureSections } from "#/people/list/PictureSections";
import type { ListedUser } from "#/people/list/useOrganizationTeamsPeopleListQuery";
import { TeamBadgeList } from "#/people/teams/TeamBadgeList";
import { UserAvatar } from "#/ui/avatars/UserAvatar";
import { UserAddIcon } from "#/ui/icons/actions";
import { FloatingCreateButton } from "#/ui/lists/FloatingCreateButton";
import { LoadMoreFooter } from "#/ui/lists/LoadMoreFooter";
import { EmptySearch } from "#/ui/pickers/EmptySearch";

interface Props {
  users: readonly ListedUser[];
  query: string;
  loading: boolean;
  /** Absent for those who may not invite. */
  onInvite?: () => void;
  onFetchMore?: FetchMore;
  onUserPress: (id: number) => void;
}

export function TeamsPeopleUserList({ users, query, loading, onInvite, onFetchMore, onUserPress }: Props) {
  const { t, i18n } = useTranslation();
  const [isAtTop, setAtTop] = useState(true);

  function followScroll(offset: number) {
    if (offset <= 0 === isAtTop) return;
    LayoutAnimation.easeInEaseOut();
    setAtTop(!isAtTop);
  }

  const sections = query
    ? [
        {
          key: "found",
          title: t("users-list::searchTitle", { query: quoteQueryString2(i18n, query) }),
          loading,
          data: users,
        },
      ]
    : groupByRole(users).map(({ bucket, data }) => ({
        key: bucket,
        title: `${t(`teams-list::headers.${bucket}`)} (${data.length})`,
        loading,
        data,
      }));
  const inviteText = t("teams-details::actions.invitePeople");
  return (
    <View style={styles.fill}>
      {query && users.length === 0 ? (
        <EmptySearch emptyText={t("users-list::emptyUserSearch")} />
      ) : (
        <PictureSections
          sections={sections}
          getRow={(user) => ({
            picture: <UserAvatar src={user.img} size={PICTURE_SIZE} />,
            name: getFullName(user),
            details: user.teams.length > 0 ? <TeamBadgeList teams={user.teams} /> : null,
          })}
          ListFooterComponent={
            <>
              <LoadMoreFooter
                hasMore
                onFetchMore={onFetchMore}
                text={t("users-list::actions.showMoreUsers")}
              />
              {onInvite && <FloatingCreateButton.ForceBottomSpacer />}
            </>
          }
          onScroll={({ nativeEvent }) => followScroll(nativeEvent.contentOffset.y)}
          onPress={onUserPress}
        />
      )}
      {onInvite && (
        <FloatingCreateButton.Button
          iconOverride={UserAddIcon}
          label={inviteText}
          text={isAtTop ? inviteText : undefined}
          onPress={onInvite}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
