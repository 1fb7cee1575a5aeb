import { type ReactElement, useEffect, useEffectEvent, useState } from "react";
import { StyleSheet } from "react-native";
import { useSendPin } from "#/auth/workstation/useSendPin";
import { WorkstationForgotPinSheet } from "#/auth/workstation/WorkstationForgotPinSheet";
import type { WorkstationUser } from "#/auth/workstation/workstationRequests";
import { useTranslation } from "#/i18n/i18n";
import { getFullName } from "#/i18n/names";
import type { ScreenProps } from "#/layouts/screens";
import { LARGE_DEVICE_WRAPPER_WIDTH } from "#/platform/device/deviceClasses";
import { isScreenCovered } from "#/platform/navigation/navigation";
import { baseUnit } from "#/theme/Dimensions";
import { UserAvatar } from "#/ui/avatars/UserAvatar";
import { SafeAreaContainer } from "#/ui/containers/SafeAreaContainer";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";
import { ListItemThumbnail } from "#/ui/lists/ListItemThumbnail";
import { LoadMoreFooter } from "#/ui/lists/LoadMoreFooter";
import { filterUsers } from "#/ui/lists/searchFilters";
import { SectionList } from "#/ui/lists/SectionList";
import { EmptySearch } from "#/ui/pickers/EmptySearch";
import { CenteredLoader } from "#/ui/query/CenteredLoader";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";
import { ThemedText } from "#/ui/text/ThemedText";

export interface ClickableUserListProps {
  componentId: string;
  data: readonly WorkstationUser[];
  hasMore: boolean;
  isLoading: boolean;
  /** Why the last page couldn't be loaded; empty if it was. */
  failure: string;
  onFetchMore: () => Promise<void>;
  onRefetch: () => Promise<void>;
  onUserPress: (user: ScreenProps["screens.workstationmode.login"]) => void;
}

interface Props extends ClickableUserListProps {
  header: ReactElement;
}

const toLoginProps = ({ id, firstName, email, phone }: WorkstationUser) => ({
  userId: id,
  userName: firstName,
  email,
  phoneNumber: phone,
});

/** Tapping a person opens their sign-in or, if they have no PIN yet, offers to send them one. */
export function ClickableUserList({
  componentId,
  data,
  header,
  hasMore,
  isLoading,
  failure,
  onFetchMore,
  onRefetch,
  onUserPress,
}: Props) {
  const { t } = useTranslation();
  const { query, renderSearchBar } = useSearchBarProvider({ componentId, forceGrayBackground: true });
  const { isSending, sendPin } = useSendPin(componentId);
  const [newcomer, setNewcomer] = useState<WorkstationUser>();
  const users = filterUsers(data, query);

  // Only the people who are loaded are searched, and others of that name may be on the next pages.
  const isSearching = query !== "" && hasMore;
  const fetchMore = useEffectEvent(() => void onFetchMore());
  useEffect(() => {
    // Asked after each answer, since each brings new `data`: also one that starts over with the first page.
    if (isSearching && data.length > 0) fetchMore();
  }, [isSearching, data]);

  const renderFooter = () => {
    // No button: the next person found would come under the finger.
    if ((isSearching && !failure) || (isLoading && users.length === 0)) return <CenteredLoader />;
    if (query && users.length === 0 && !hasMore)
      return <EmptySearch emptyText={t("users-list::emptyUserSearch")} />;
    const hasNobody = users.length === 0 && !!failure;
    return (
      <>
        {hasNobody && (
          <ThemedText role="alert" color="error" size="Normal" textAlign="center" style={styles.failure}>
            {failure}
          </ThemedText>
        )}
        <LoadMoreFooter
          hasMore={hasMore}
          onFetchMore={onFetchMore}
          text={hasNobody ? t("actions.tryAgain") : t("actions.showMoreUsers")}
        />
      </>
    );
  };

  return (
    <SafeAreaContainer>
      <SectionList
        sections={[{ data: users }]}
        keyExtractor={({ id }: WorkstationUser) => String(id)}
        ListHeaderComponent={header}
        renderSectionHeader={() => <>{renderSearchBar()}</>}
        renderItem={({ item }) => (
          <ListItemThumbnail
            centeredContent
            style={styles.row}
            title={getFullName(item)}
            renderThumbnail={(size) => <UserAvatar src={item.img} size={size} />}
            onPress={() => (item.hasPin ? onUserPress(toLoginProps(item)) : setNewcomer(item))}
          />
        )}
        ListFooterComponent={renderFooter()}
        contentContainerStyle={styles.content}
        refreshControl={<AsyncRefreshControl onRefresh={onRefetch} />}
      />
      <WorkstationForgotPinSheet
        firstTimeUser
        show={newcomer !== undefined}
        disabled={isSending}
        email={newcomer?.email}
        phone={newcomer?.phone}
        onClose={() => setNewcomer(undefined)}
        onSubmit={(method) => {
          if (!newcomer) return;
          void sendPin(newcomer.id, method, () => {
            if (!isScreenCovered(componentId)) onUserPress(toLoginProps(newcomer));
            // The list must learn that the person has a PIN now, or it would offer them another one.
            void onRefetch();
          });
        }}
      />
    </SafeAreaContainer>
  );
}

const styles = StyleSheet.create({
  // On a tablet the names stay near the middle, where people look for them.
  content: { width: "100%", maxWidth: LARGE_DEVICE_WRAPPER_WIDTH, alignSelf: "center" },
  // In line with the search field above.
  row: { paddingLeft: baseUnit },
  failure: { padding: 2 * baseUnit },
});
