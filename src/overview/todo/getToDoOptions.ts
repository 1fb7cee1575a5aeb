import type { OverviewQueries } from "#/overview/data/useOverviewQueries";
import type { OpenStatusSheet } from "#/overview/sheets/useStatusSheet";
import type { OverviewToDoOption, TeamChoice } from "#/overview/todo/OverviewToDoOption";

type Page = { hasMore: boolean; data: OverviewToDoOption["workOrders"] } | null | undefined;

const getRows = (page: Page, count: number | undefined) => ({
  hasMore: page?.hasMore ?? false,
  workOrders: page?.data ?? [],
  workOrderCount: count ?? 0,
});

/** The three cards: the person's work, that of their teams, and the rest. */
export function getToDoOptions(
  { teams, statistics, toDo, teamList, onRefetchQueries }: OverviewQueries,
  choice: Pick<TeamChoice, "selectedTeam" | "onSetSelectedTeam">,
  openSheet: OpenStatusSheet,
): OverviewToDoOption[] {
  const lists = toDo.data?.me?.organization;
  const listsState = { loading: toDo.loading, error: lists ? undefined : toDo.error, onRefetchQueries };

  const ofTeam = teamList.data?.me?.organization;
  const teamRows = getRows(ofTeam?.workOrders, ofTeam?.workOrderCount);
  const myTeamsCount = statistics.data?.me?.teamCount ?? teams.data?.me?.teams.length ?? 0;
  const orgTeamsCount = lists?.teamsCount ?? (myTeamsCount || undefined);
  // What an empty card says depends on whether the organization has teams at all.
  const lacksCount = teamRows.workOrders.length === 0 && orgTeamsCount === undefined;

  // Without the person's teams, "everything else" holds their work too.
  const teamsError = teams.data ? undefined : teams.error;
  return [
    {
      optionKey: "me",
      ...listsState,
      ...getRows(lists?.assignedToMeWOs, lists?.assignedToMeWOCount),
      onViewAll: () => openSheet("assignedToMe"),
    },
    {
      optionKey: "team",
      loading: teamList.loading || (lacksCount && toDo.loading),
      error: (ofTeam ? undefined : teamList.error) ?? (lacksCount ? toDo.error : undefined),
      ...teamRows,
      ...choice,
      myTeamsCount,
      orgTeamsCount,
      onRefetchQueries,
      onViewAll: () => openSheet("selectedTeam"),
    },
    {
      optionKey: "other",
      ...listsState,
      ...(teamsError
        ? { ...getRows(undefined, 0), error: teamsError }
        : getRows(lists?.otherWOs, lists?.otherWOCount)),
      onViewAll: () => openSheet("everythingElse"),
    },
  ];
}
