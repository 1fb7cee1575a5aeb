import { type RefObject, useRef, useState } from "react";
import type { LayoutChangeEvent } from "react-native";
import { ScrollView } from "#/ui/containers/ScrollView";
import { useMemoizedCallback } from "#/ui/hooks/useMemoizedCallback";
import { getNextRowId } from "#/workorders/details/procedure/unfilledRows";
import type { IWorkOrderFormRowFragment } from "#/workorders/shared/details/WorkOrderFormRowFragment.generated";

/** Leads through the rows that are still unfilled. The handlers keep their identity. */
export function useRowWalk(
  rows: readonly IWorkOrderFormRowFragment[],
  scrollView: RefObject<ScrollView | null>,
) {
  // The next row is chosen when the focus moves: filling a row must not send "Next" back to the top.
  const [{ focusedRowId, nextRowId }, setPlace] = useState<{ focusedRowId?: number; nextRowId?: number }>(
    () => ({ nextRowId: getNextRowId(rows) }),
  );
  const [skippedRows, setSkippedRows] = useState<ReadonlySet<number>>(new Set());
  // Heights, not positions: browsers don't tell when a row above has pushed one down.
  const layout = useRef<{ header: number; rows: Map<number, number>; wantedRowId?: number }>({
    header: 0,
    rows: new Map(),
  });

  const focusRow = useMemoizedCallback((rowId: number) => {
    if (rowId !== focusedRowId) setPlace({ focusedRowId: rowId, nextRowId: getNextRowId(rows, rowId) });
  });

  /** The far rows of a long procedure may not be drawn yet. */
  function scrollTo(rowId: number) {
    const { header, rows: heights } = layout.current;
    layout.current.wantedRowId = heights.has(rowId) ? undefined : rowId;
    if (!heights.has(rowId)) return;
    const above = rows.slice(
      0,
      rows.findIndex(({ id }) => id === rowId),
    );
    scrollView.current?.scrollTo({ y: above.reduce((y, { id }) => y + (heights.get(id) ?? 0), header) });
  }

  function goTo(rowId: number | undefined) {
    if (rowId === undefined) return;
    scrollTo(rowId);
    focusRow(rowId);
  }

  return {
    focusedRowId,
    nextRowId,
    skippedRows,
    focusRow,
    goToFirstUnfilledRow: useMemoizedCallback(() => goTo(getNextRowId(rows))),
    goToNextRow: useMemoizedCallback(() => {
      if (focusedRowId !== undefined) setSkippedRows(new Set(skippedRows).add(focusedRowId));
      goTo(nextRowId);
    }),
    onHeaderLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      layout.current.header = nativeEvent.layout.height;
    },
    onRowLayout: useMemoizedCallback(({ nativeEvent }: LayoutChangeEvent, rowId: number) => {
      layout.current.rows.set(rowId, nativeEvent.layout.height);
      if (rowId === layout.current.wantedRowId) setTimeout(() => scrollTo(rowId));
    }),
  };
}
