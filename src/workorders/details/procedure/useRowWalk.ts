import { useState } from "react";
import { useMemoizedCallback } from "#/platform/runtime/useMemoizedCallback";
import { getNextRowId } from "#/workorders/shared/unfilledRows";
import type { IWorkOrderFormRowFragment } from "#/workorders/shared/data/details/WorkOrderFormRowFragment.generated";

/** Leads through the rows that are still unfilled. The handlers keep their identity. */
export function useRowWalk(rows: readonly IWorkOrderFormRowFragment[], scrollToRow: (rowId: number) => void) {
  // The next row is chosen when the focus moves. Chosen after a row is filled, it would be the first one again.
  const [{ focusedRowId, nextRowId }, setPlace] = useState<{ focusedRowId?: number; nextRowId?: number }>(
    () => ({ nextRowId: getNextRowId(rows) }),
  );
  const [skippedRows, setSkippedRows] = useState<ReadonlySet<number>>(new Set());

  const focusRow = useMemoizedCallback((rowId: number) => {
    if (rowId !== focusedRowId) setPlace({ focusedRowId: rowId, nextRowId: getNextRowId(rows, rowId) });
  });

  function goTo(rowId: number | undefined) {
    if (rowId === undefined) return;
    scrollToRow(rowId);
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
  };
}
