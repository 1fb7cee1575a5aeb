import { type RefObject, useRef, useState } from "react";
import { type LayoutChangeEvent, useWindowDimensions } from "react-native";
import { ScrollView } from "#/ui/containers/ScrollView";
import { AIM_TIME } from "#/platform/controls/aimTime";
import { useMemoizedCallback } from "#/platform/runtime/useMemoizedCallback";
import {
  getRowRange,
  getTotalHeight,
  type RowHeights,
  type RowRange,
  SPARE_ROWS,
} from "#/workorders/details/procedure/rowWindow";
import type { IWorkOrderFormRowFragment } from "#/workorders/shared/data/details/WorkOrderFormRowFragment.generated";

export interface RowWindow extends RowRange {
  heights: RowHeights;
}

/**
 * Says which rows are near enough to be drawn: if all the hundreds were, every tick and keystroke would wait for their
 * layout. The kit's lists are no use here, as they drop a row that is being typed in or is uploading.
 */
export function useRowWindow(
  rows: readonly IWorkOrderFormRowFragment[],
  scrollView: RefObject<ScrollView | null>,
) {
  const screenHeight = useWindowDimensions().height;
  // Heights, not positions: browsers don't tell when a row above has pushed one down.
  const measured = useRef({ header: 0, rows: new Map<number, number>() });
  const grownAt = useRef(new Map<number, number>());
  const wantedRowId = useRef<number>(undefined);
  const [rowWindow, setRowWindow] = useState<RowWindow>(() => ({
    ...getRowRange(rows, new Map(), 0, screenHeight),
    heights: new Map(),
  }));

  function followScroll(offset: number) {
    const { header, rows: heights } = measured.current;
    const range = getRowRange(rows, heights, offset - header, offset - header + screenHeight);
    if (range.first !== rowWindow.first || range.last !== rowWindow.last)
      setRowWindow({ ...range, heights: new Map(heights) });
  }

  /** Where a far row lies is a guess until those above it are drawn: the jump is repeated as they are. */
  const scrollToRow = useMemoizedCallback((rowId: number) => {
    const { header, rows: heights } = measured.current;
    const place = rows.findIndex(({ id }) => id === rowId);
    const above = rows.slice(0, Math.max(place, 0));
    const isNear = wantedRowId.current === undefined && place >= rowWindow.first && place <= rowWindow.last;
    const isKnown = above.slice(-SPARE_ROWS).every(({ id }) => heights.has(id));
    wantedRowId.current = isKnown ? undefined : rowId;
    if (place >= 0)
      scrollView.current?.scrollTo({
        y: header + getTotalHeight(above, heights),
        animated: isNear && isKnown,
      });
  });

  const onRowLayout = useMemoizedCallback(({ nativeEvent: { layout } }: LayoutChangeEvent, rowId: number) => {
    const { rows: heights } = measured.current;
    // Rounded to whole pixels, a row that has only moved may be one higher.
    if (layout.height > (heights.get(rowId) ?? Infinity) + 1) grownAt.current.set(rowId, performance.now());
    // In a browser the rows of a covered screen have no height.
    if (layout.height > 0) heights.set(rowId, layout.height);
    if (wantedRowId.current !== undefined)
      setTimeout(() => wantedRowId.current !== undefined && scrollToRow(wantedRowId.current));
  });

  const hasJustGrown = (rowId: number) =>
    performance.now() - (grownAt.current.get(rowId) ?? -Infinity) < AIM_TIME;

  function onHeaderLayout({ nativeEvent }: LayoutChangeEvent) {
    measured.current.header = nativeEvent.layout.height;
  }

  return { rowWindow, hasJustGrown, followScroll, scrollToRow, onRowLayout, onHeaderLayout };
}
