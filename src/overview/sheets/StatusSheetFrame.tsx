import { type ReactElement, useRef, useState } from "react";
import type { ScreenProps } from "#/layouts/screens";
import { setNavigationTab } from "#/layouts/tabNavigation";
import { getCreateWorkOrder } from "#/layouts/workOrders";
import { type FittedSheet, OverviewFittedSheet } from "#/overview/sheets/OverviewFittedSheet";
import { OverviewSheetHeader } from "#/overview/sheets/OverviewSheetHeader";
import { OverviewSheetList, type SheetQuery } from "#/overview/sheets/OverviewSheetList";
import { useVariantHeader } from "#/overview/sheets/useVariantHeader";
import { VariantEmptyState } from "#/overview/sheets/VariantEmptyState";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentLayout } from "#/platform/navigation/types";
import { useFreshData } from "#/ui/query/useFreshData";
import { SHEET_ANIMATION_CLOSE_DURATION } from "#/ui/sheets/sheetMeasures";

export type StatusSheetProps = ScreenProps["modals.overviewstatus"] & { componentId: string };

interface Props<Item> extends StatusSheetProps {
  query: SheetQuery;
  items: readonly Item[];
  getDetails: (id: number) => ComponentLayout;
  renderRow: (item: Item, onNavigate: () => void) => ReactElement;
}

/** The sheet around a list of work orders or requests, and every way out of it. */
export function StatusSheetFrame<Item extends { id: number }>({
  componentId,
  prevComponentId,
  variant,
  selectedTeam,
  onSetPreviousSheetVariant,
  query,
  items,
  getDetails,
  renderRow,
}: Props<Item>) {
  const header = useVariantHeader(variant, selectedTeam);
  const [show, setShow] = useState(true);
  const isLeaving = useRef(false);
  useFreshData({ componentId, ...query, alwaysRefetchOnAppear: false });

  function dismiss() {
    setShow(false);
    setTimeout(
      () => void navigation.dismissModal(componentId).catch(() => {}),
      SHEET_ANIMATION_CLOSE_DURATION + 50,
    );
  }

  /** Only once: the rows can still be tapped while the sheet slides away. */
  function leave({ onCloseSheet }: FittedSheet, then: () => unknown, delay = SHEET_ANIMATION_CLOSE_DURATION) {
    if (isLeaving.current) return;
    isLeaving.current = true;
    void onCloseSheet();
    setTimeout(then, delay);
  }

  function openDetails(id: number) {
    onSetPreviousSheetVariant(variant);
    void navigation.push(prevComponentId, getDetails(id));
  }

  const createWorkOrder = () =>
    navigation.push(prevComponentId, getCreateWorkOrder({ onDone: prevComponentId }));

  return (
    <OverviewFittedSheet
      show={show}
      hasMore={!!query.onFetchMore}
      renderHeader={(onCloseSheet) => <OverviewSheetHeader {...header} onCloseSheet={onCloseSheet} />}
      onClose={dismiss}
    >
      {(sheet) => (
        <OverviewSheetList
          query={query}
          items={items}
          renderRow={(item) => renderRow(item, () => leave(sheet, () => openDetails(item.id)))}
          emptyState={
            <VariantEmptyState
              variant={variant}
              onCreateWorkOrder={() => leave(sheet, createWorkOrder, 0)}
              onGoToWorkOrders={() => leave(sheet, () => setNavigationTab("TAB_WORK_ORDERS"))}
            />
          }
          onContentSizeChange={sheet.onContentSizeChange}
        />
      )}
    </OverviewFittedSheet>
  );
}
