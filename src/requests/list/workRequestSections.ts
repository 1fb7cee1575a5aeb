import { IWorkRequestStatus } from "#/data/schema.generated";
import type { EntityLabels } from "#/i18n/entityLabels";
import type { I18n } from "#/i18n/i18n";
import { quoteQueryString2 } from "#/i18n/quotes";
import type { IRequesterWorkRequestListWorkRequestFragment } from "#/requests/shared/RequesterWorkRequestListWorkRequest.generated";
import { filterWorkRequests } from "#/ui/lists/searchFilters";

type Row = IRequesterWorkRequestListWorkRequestFragment;

export interface EmptyRequestRow {
  id: "empty";
  emptyType: "OPEN_ADMIN" | "OPEN";
}

export interface WorkRequestListSection {
  key: string;
  title?: string;
  data: readonly (Row | EmptyRequestRow)[];
  onLoadMore?: () => Promise<unknown>;
  onLoadMoreText?: string;
}

interface LoadedList {
  rows: readonly Row[];
  /** Only while there is more. */
  onLoadMore?: () => Promise<unknown>;
}

type RequestLists = Record<"open" | "completed" | "declined", LoadedList>;

export const hasRequests = ({ rows, onLoadMore }: LoadedList): boolean => rows.length > 0 || !!onLoadMore;

interface Reader {
  userId?: number;
  canApprove: boolean;
  canCreate: boolean;
}

export function formatWorkRequests(
  { t }: I18n,
  labels: EntityLabels,
  lists: RequestLists,
  { userId, canApprove, canCreate }: Reader,
): WorkRequestListSection[] {
  // Only people who both send and approve requests see their own in separate sections.
  const isOwn = ({ creator }: Row) => canApprove && canCreate && creator?.id === userId;
  const groups = [
    ["myAccepted", IWorkRequestStatus.Approved, true],
    ["myPending", IWorkRequestStatus.Pending, true],
    ["accepted", IWorkRequestStatus.Approved, false],
    ["pending", IWorkRequestStatus.Pending, false],
  ] as const;
  const open = groups.flatMap(([key, status, holdsOwn]): WorkRequestListSection[] => {
    const data = lists.open.rows.filter((row) => row.requestStatus === status && isOwn(row) === holdsOwn);
    return data.length > 0 ? [{ key, title: t(`work-requests-list::sections.${key}`, labels), data }] : [];
  });
  const nothingOpen: WorkRequestListSection = {
    key: "empty",
    data: [{ id: "empty", emptyType: canApprove ? "OPEN_ADMIN" : "OPEN" }],
  };
  const showMore = t("actions.showMore");

  const closed = (
    [
      ["completed", IWorkRequestStatus.Done, "showPreviousCompleted"],
      ["declined", IWorkRequestStatus.Rejected, "showPreviousDeclined"],
    ] as const
  ).flatMap(([key, status, showFirst]) => {
    const { onLoadMore } = lists[key];
    // A request whose work order was opened again is still in the cached list of completed ones.
    const rows = lists[key].rows.filter((row) => row.requestStatus === status);
    if (!hasRequests({ rows, onLoadMore })) return [];
    return {
      key,
      title: t(`work-requests-list::sections.${key}`, labels),
      data: rows,
      onLoadMore,
      onLoadMoreText: rows.length > 0 ? showMore : t(`work-requests-list::actions.${showFirst}`),
    };
  });

  // The next page of open requests may belong to any of their sections, so "Show more" stands below the last.
  const lastOpen = {
    ...(open.at(-1) ?? nothingOpen),
    onLoadMore: lists.open.onLoadMore,
    onLoadMoreText: showMore,
  };
  return [...open.slice(0, -1), lastOpen, ...closed];
}

/**
 * Searches what is loaded: "Show more" leads to the others. A request that was closed a moment ago may be in two lists, but
 * is shown once.
 */
export function formatWorkRequestsWithQuery(
  i18n: I18n,
  labels: EntityLabels,
  { open, completed, declined }: RequestLists,
  query: string,
): WorkRequestListSection[] {
  const lists = [open, completed, declined];
  const rows = new Map(lists.flatMap((list) => list.rows).map((row) => [row.id, row]));
  const unfinished = lists.flatMap(({ onLoadMore }) => onLoadMore ?? []);
  const additionalText = i18n.t("work-requests-list::title.containingQuery", {
    query: quoteQueryString2(i18n, query),
  });
  const title = i18n.t("work-requests-list::title.titleWithQuery", { ...labels, additionalText });
  const data = filterWorkRequests([...rows.values()], query).workRequests;
  const onLoadMore = () => Promise.all(unfinished.map((loadMore) => loadMore()));
  return [
    {
      key: "found",
      title,
      data,
      ...(unfinished.length > 0 && { onLoadMore, onLoadMoreText: i18n.t("actions.showMore") }),
    },
  ];
}
