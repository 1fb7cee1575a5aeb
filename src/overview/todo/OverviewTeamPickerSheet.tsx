import { useState } from "react";
import { StyleSheet } from "react-native";
import { toPickedTeam } from "#/data/pickedEntities";
import { useTexts } from "#/i18n/entityLabels";
import { quoteQueryString2 } from "#/i18n/quotes";
import { refetchAll } from "#/overview/data/refetchAll";
import { useUserTeamsQuery } from "#/overview/data/useUserTeamsQuery";
import { QueryFailure } from "#/overview/page/QueryFailure";
import { OverviewFittedSheet } from "#/overview/sheets/OverviewFittedSheet";
import type { TeamChoice } from "#/overview/todo/OverviewToDoOption";
import { baseUnit } from "#/theme/Dimensions";
import { TeamThumbnail } from "#/ui/avatars/TeamThumbnail";
import { makeFilterTeams } from "#/ui/lists/searchFilters";
import { sortByStringKeyAlphabetical } from "#/ui/lists/sorting";
import { EmptySearch } from "#/ui/pickers/EmptySearch";
import { SingleListPicker } from "#/ui/pickers/SingleListPicker";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";
import { SheetHeader } from "#/ui/sheets/SheetHeader";

const MOST_TEAMS_WITHOUT_SEARCH = 10;

interface Props extends Pick<TeamChoice, "onSetSelectedTeam"> {
  componentId: string;
  selectedTeamId?: number;
  onClosePicker: () => void;
}

export function OverviewTeamPickerSheet({
  componentId,
  selectedTeamId,
  onSetSelectedTeam,
  onClosePicker,
}: Props) {
  const { t, i18n, labels } = useTexts();
  const { data, error, refetch } = useUserTeamsQuery();
  const { query, renderSearchBar } = useSearchBarProvider({ componentId });
  const [pendingId, setPendingId] = useState(selectedTeamId);

  const teams = data?.me?.teams ?? [];
  const isSearching = query.trim() !== "";
  const list = sortByStringKeyAlphabetical("name", teams.filter(makeFilterTeams(query))).map((team) => ({
    id: team.id,
    text: team.name,
    thumbnailComponent: <TeamThumbnail {...team} size={40} />,
  }));

  function apply() {
    const team = teams.find(({ id }) => id === pendingId);
    onSetSelectedTeam(team && toPickedTeam(team));
  }

  const renderHeader = (onCloseSheet: () => Promise<void>) => (
    <>
      <SheetHeader
        title={t("teams::selectATeam", labels)}
        style={styles.header}
        onCancel={() => void onCloseSheet()}
        onDone={() => {
          apply();
          void onCloseSheet();
        }}
      />
      {teams.length > MOST_TEAMS_WITHOUT_SEARCH && renderSearchBar()}
    </>
  );

  return (
    <OverviewFittedSheet show renderHeader={renderHeader} onClose={onClosePicker}>
      {({ onContentSizeChange }) => (
        <SingleListPicker
          list={list}
          selectedId={pendingId ?? null}
          canBeNotSelected={false}
          allowCompact
          listTitle={
            isSearching
              ? t("teams::teamNamesContainingQuery", { ...labels, query: quoteQueryString2(i18n, query) })
              : undefined
          }
          emptyState={
            isSearching ? (
              <EmptySearch emptyText={t("teams::emptyTeamSearch", labels)} />
            ) : (
              error && <QueryFailure error={error} onRetry={() => refetchAll({ refetch })} />
            )
          }
          onPick={(id) => setPendingId(id === pendingId ? undefined : id)}
          onRefetch={() => refetch()}
          onContentSizeChange={onContentSizeChange}
        />
      )}
    </OverviewFittedSheet>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: 2 * baseUnit, paddingBottom: baseUnit },
});
