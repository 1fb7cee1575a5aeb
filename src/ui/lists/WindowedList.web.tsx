import {
  type ComponentType,
  type CSSProperties,
  isValidElement,
  memo,
  type ReactElement,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from "react";
import { useTranslation } from "#/i18n/i18n";
import { ScrollView } from "#/ui/containers/ScrollView";
import { useMemoizedCallback } from "#/platform/runtime/useMemoizedCallback";
import type { FlatListProps, ListProps } from "#/ui/lists/listProps";
import { approach, getRange, getSpacers, makeHeights, type Range, type Spacers } from "#/ui/lists/listWindow";
import { makePlaceKeeper } from "#/ui/lists/makePlaceKeeper.web";

export interface WindowedListEntry {
  key: string;
  isHeader?: boolean;
  render: () => ReactElement | null;
}

/** How many new rows a phone can render between two frames. */
const STEP = 3;

interface Props extends ListProps, Pick<FlatListProps<unknown>, "inverted" | "ref"> {
  entries: WindowedListEntry[];
  hasStickyHeaders?: boolean;
}

/**
 * Renders only the visible rows and some around them. React Native for Web's own lists render hundreds, which takes a
 * phone half a second.
 *
 * The rendered rows lie in the normal flow between two spacers, so they can have any height. The spacers stand for the
 * other rows, whose heights are remembered or guessed.
 */
export function WindowedList({
  entries,
  hasStickyHeaders = false,
  inverted = false,
  ref,
  style,
  ListHeaderComponent,
  ListFooterComponent,
  ListEmptyComponent,
  extraData,
  ...scrollView
}: Props) {
  const scroller = useRef<ScrollView>(null);
  const list = useRef<HTMLDivElement>(null);
  const [heights] = useState(makeHeights<WindowedListEntry>);
  const [keepPlace] = useState(makePlaceKeeper);
  const [shown, setShown] = useState<Range & Spacers>({
    first: 0,
    last: 10,
    before: 0,
    after: 0,
    beforePinned: 0,
  });
  const isMeasured = useRef(false);

  const update = useMemoizedCallback(() => {
    // The first rows must appear before more are rendered. The observer calls again once it has measured them.
    if (!isMeasured.current) return;
    const node: HTMLElement | undefined = scroller.current?.getScrollableNode();
    if (!node || !list.current || node.clientHeight === 0) return;
    if (inverted) keepPlace(node, list.current);
    const height = node.clientHeight;
    const [frame, rows] = [node.getBoundingClientRect(), list.current.getBoundingClientRect()];
    const top = inverted ? rows.bottom - frame.bottom : frame.top - rows.top;
    const offsets = heights.getOffsets(entries);
    const wanted = getRange(offsets, top - height / 2, top + 1.5 * height);
    const inSight = getRange(offsets, top, top + height);
    const isInSight = inSight.first < shown.last && inSight.last > shown.first;
    const range = approach(shown, isInSight ? wanted : inSight, STEP);
    const next = { ...range, ...getSpacers(entries, offsets, range, hasStickyHeaders) };
    if (!isSame(shown, next)) setShown(next);
  });

  const onResize = useMemoizedCallback((changes: ResizeObserverEntry[]) => {
    for (const { target, borderBoxSize } of changes) {
      if (target instanceof HTMLElement) heights.set(target.dataset, borderBoxSize[0]?.blockSize ?? 0);
    }
    isMeasured.current = true;
    update();
  });
  const [observer] = useState(() => new ResizeObserver(onResize));

  useLayoutEffect(() => {
    const node: HTMLElement | undefined = scroller.current?.getScrollableNode();
    if (!node) return undefined;
    node.addEventListener("scroll", update, { passive: true });
    observer.observe(node);
    return () => {
      node.removeEventListener("scroll", update);
      observer.disconnect();
    };
  }, [observer, update]);

  useLayoutEffect(update, [entries, update]);

  useLayoutEffect(() => {
    const node: HTMLElement | undefined = scroller.current?.getScrollableNode();
    if (!inverted || !node?.clientHeight || !list.current) return;
    node.style.setProperty("overflow-anchor", "none");
    keepPlace(node, list.current);
  });

  useImperativeHandle(
    ref,
    () => ({
      scrollToOffset: ({ offset }) =>
        scroller.current?.scrollTo({ y: inverted ? -offset : offset, animated: false }),
    }),
    [inverted],
  );

  const { t } = useTranslation();
  const status = useRef<HTMLDivElement>(null);
  // Screen readers hear how much a search leaves. That it leaves nothing, the list says itself, sometimes in a row.
  const count = entries.filter(({ isHeader, key }) => !isHeader && !key.endsWith(":empty")).length;
  useEffect(() => {
    const isSearching = document.activeElement?.matches("[inputmode=search]");
    if (status.current)
      status.current.textContent = isSearching && count > 0 ? t("foundCount", { count }) : "";
  }, [count, t]);

  const pinned = shown.pinned === undefined ? undefined : entries[shown.pinned];
  const renderCell = (entry: WindowedListEntry) => (
    <Cell
      key={entry.key}
      entry={entry}
      isSticky={hasStickyHeaders}
      observer={observer}
      extraData={extraData}
    />
  );
  // `column-reverse` keeps the scroll position relative to the bottom: older rows that are added above move nothing.
  if (inverted)
    return (
      <ScrollView {...scrollView} style={[style, { flexDirection: "column-reverse" }]} ref={scroller}>
        {renderPart(ListFooterComponent)}
        {entries.length === 0 && renderPart(ListEmptyComponent)}
        <div ref={list}>
          {/* Not `shown.after`, which is a render late: the browser would scroll if the list got shorter meanwhile. */}
          <div style={{ height: getSpacers(entries, heights.getOffsets(entries), shown, false).after }} />
          {entries.slice(shown.first, shown.last).map(renderCell).toReversed()}
          <div style={{ height: shown.before }} />
        </div>
        {renderPart(ListHeaderComponent)}
      </ScrollView>
    );

  return (
    <ScrollView {...scrollView} style={style} ref={scroller}>
      <div ref={status} role="status" style={unseen} />
      {renderPart(ListHeaderComponent)}
      {entries.length === 0 && renderPart(ListEmptyComponent)}
      <div ref={list}>
        <div style={{ height: shown.beforePinned }} />
        {pinned && renderCell(pinned)}
        <div style={{ height: shown.before }} />
        {entries.slice(shown.first, shown.last).map(renderCell)}
        <div style={{ height: shown.after }} />
      </div>
      {renderPart(ListFooterComponent)}
    </ScrollView>
  );
}

const isSame = (a: Range & Spacers, b: Range & Spacers) =>
  a.first === b.first &&
  a.last === b.last &&
  a.before === b.before &&
  a.after === b.after &&
  a.pinned === b.pinned &&
  a.beforePinned === b.beforePinned;

function renderPart(Part: ComponentType | ReactElement | null | undefined) {
  if (!Part || isValidElement(Part)) return Part;
  return <Part />;
}

interface CellProps {
  entry: WindowedListEntry;
  isSticky: boolean;
  observer: ResizeObserver;
  /** Only makes the row render again when it changes. */
  extraData: unknown;
}

/** `memo`, because scrolling renders the list again and again, and the rows that stay needn't be. */
const Cell = memo(function CellOfEntry({ entry, isSticky, observer }: CellProps) {
  const { key, isHeader = false, render } = entry;
  return (
    <div
      ref={(node) => {
        if (!node) return undefined;
        observer.observe(node);
        return () => observer.unobserve(node);
      }}
      data-key={key}
      data-header={isHeader || undefined}
      style={isSticky && isHeader ? stickyCell : cell}
    >
      {render()}
    </div>
  );
});

const unseen: CSSProperties = { position: "absolute", overflow: "hidden", width: 1, height: 1, opacity: 0 };

/** A column, as every React Native view is, so that the row takes the whole width. */
const cell: CSSProperties = { display: "flex", flexDirection: "column" };
const stickyCell: CSSProperties = { ...cell, position: "sticky", top: 0, zIndex: 1 };
