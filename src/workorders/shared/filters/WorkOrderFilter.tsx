import { StyleSheet, View } from "react-native";
import { WorkOrderSortType, type WorkOrderListView } from "#/data/store/workOrderList";
import { useTranslation } from "#/i18n/i18n";
import { BottomButtonBar } from "#/ui/controls/BottomButtonBar";
import { Button } from "#/ui/controls/Button";
import type { BannerRecord } from "#/ui/feedback/Banner";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import { useLayout } from "#/ui/hooks/useLayout";
import { Rows } from "#/ui/rows/Rows";
import { SectionHeader } from "#/ui/rows/SectionHeader";
import { Spacer } from "#/ui/containers/Spacer";
import type { FilterSelection } from "#/workorders/shared/filters/filterSelections";
import type { OfferedFilter } from "#/workorders/shared/filters/getSupportedFilters";
import { MyFiltersRow } from "#/workorders/shared/filters/saved/MyFiltersRow";
import { ResultsPerPagePicker } from "#/workorders/shared/filters/rows/ResultsPerPagePicker";
import { ShowUnreadFirstRow } from "#/workorders/shared/filters/rows/ShowUnreadFirstRow";
import type { FilterEntities } from "#/workorders/shared/filters/useWorkOrderFilterEntities";
import { WorkOrderFilterRow } from "#/workorders/shared/filters/rows/WorkOrderFilterRow";
import { WorkOrderSortByPicker } from "#/workorders/shared/filters/rows/WorkOrderSortByPicker";

interface Props {
  componentId: string;
  currentView: WorkOrderListView;
  supportedFilters: readonly OfferedFilter[];
  filterEntities?: FilterEntities;
  selection: FilterSelection;
  onSelectionChange: (changes: FilterSelection) => void;
  activeSavedFiltersLabel?: string;
  onGoToSavedFilterListPicker: () => void;
  showUnreadsFirst: boolean;
  onShowUnreadsFirstChange: (choice: { showUnreadFirst: boolean }) => void;
  sortBy: WorkOrderSortType;
  onSortChange: (choice: { sortBy: WorkOrderSortType }) => void;
  pageSize: number;
  onPageSizeChange: (choice: { pageSize?: number }) => void;
  banner: BannerRecord | null;
  /** Absent while there is nothing new to save. */
  onSave?: () => void;
  onApply: () => void;
}

export function WorkOrderFilter({
  componentId,
  currentView,
  supportedFilters,
  filterEntities,
  selection,
  onSelectionChange,
  activeSavedFiltersLabel,
  onGoToSavedFilterListPicker,
  showUnreadsFirst,
  onShowUnreadsFirstChange,
  sortBy,
  onSortChange,
  pageSize,
  onPageSizeChange,
  banner,
  onSave,
  onApply,
}: Props) {
  const { t } = useTranslation();
  const { height, onLayout } = useLayout();
  const isDoneList = currentView === "LIST_DONE";
  return (
    <BannerContainer banner={banner}>
      <FormScrollView onLayout={onLayout}>
        <Rows>
          <MyFiltersRow
            selectedFiltersLabel={activeSavedFiltersLabel ?? t("actions.select")}
            onGoToSavedFilterListPicker={onGoToSavedFilterListPicker}
          />
        </Rows>
        {currentView !== "CALENDAR" && (
          <>
            <Spacer.SmallLegacyGray />
            <Rows>
              <ShowUnreadFirstRow
                showUnreadsFirst={showUnreadsFirst}
                onShowUnreadsFirstChange={onShowUnreadsFirstChange}
              />
              <WorkOrderSortByPicker
                sortBy={isDoneList ? WorkOrderSortType.LastUpdatedDesc : sortBy}
                readOnly={isDoneList}
                onSortChange={onSortChange}
              />
            </Rows>
          </>
        )}
        <SectionHeader title={t("filtersLabel")} />
        <Rows>
          {supportedFilters.map((kind) => (
            <WorkOrderFilterRow
              key={kind}
              componentId={componentId}
              kind={kind}
              selection={selection}
              currentView={currentView}
              filterEntities={filterEntities}
              onChange={onSelectionChange}
            />
          ))}
        </Rows>
        <Spacer.SmallLegacyGray />
        <Rows>
          <ResultsPerPagePicker pageSize={pageSize} onPageSizeChange={onPageSizeChange} />
        </Rows>
        {/* Lets the last rows be scrolled up to the top: once opened, they are long. */}
        <View style={{ height: Math.max(50, height - 100) }} />
      </FormScrollView>
      <BottomButtonBar
        leftButton={
          onSave && <Button text={t("actions.saveFilter")} btnStyle="lightTheme" sharesRow onPress={onSave} />
        }
        rightButton={<Button text={t("actions.apply")} sharesRow style={styles.apply} onPress={onApply} />}
      />
    </BannerContainer>
  );
}

const styles = StyleSheet.create({
  // "Apply" stays in the middle, where the thumb goes, when "Save filter" appears.
  apply: { flexGrow: 4 },
});
