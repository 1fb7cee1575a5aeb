import { equal } from "@wry/equality";
import { useState } from "react";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import type { SavedFilter } from "#/data/store/workOrderList";
import { useTranslation } from "#/i18n/i18n";
import type { PropsOf } from "#/layouts/screens";
import { getWorkOrderSavedFilterListPicker } from "#/layouts/workOrders";
import { Analytics } from "#/outside/Analytics";
import { isScreenCovered, navigation } from "#/platform/navigation/navigation";
import { showAlert } from "#/platform/controls/showAlert";
import { useOrganizationFlags } from "#/session/organizationFlags";
import type { BannerRecord } from "#/ui/feedback/Banner";
import { useTellFailure } from "#/ui/feedback/useTellFailure";
import { useMemoizedCallback } from "#/platform/runtime/useMemoizedCallback";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";
import {
  defaultFilters,
  type FilterSelection,
  getFiltersFromSelectedOptions,
  getSelectedFiltersFromProps,
} from "#/workorders/shared/filters/filterSelections";
import { getSupportedFilters } from "#/workorders/shared/filters/getSupportedFilters";
import { parseSavedFilters } from "#/workorders/shared/filters/saved/parseSavedFilters";
import { type SaveFiltersForm, SaveFiltersModal } from "#/workorders/shared/filters/saved/SaveFiltersModal";
import { useSaveWorkOrderFilters } from "#/workorders/shared/filters/saved/useSaveWorkOrderFilters";
import { useWorkOrderFilters } from "#/workorders/shared/filters/useWorkOrderFilters";
import { WorkOrderFilter } from "#/workorders/shared/filters/WorkOrderFilter";

type Props = PropsOf<"screens.workorders.filter">;

const EMPTY_FORM: SaveFiltersForm = { label: "" };

const getSelection = (filters?: FilterSelection): FilterSelection => ({ ...defaultFilters, ...filters });

/** Edits a copy of the filters, which "Apply" hands over to the list. */
export function WorkOrderFilterScreen({ componentId, backToComponentId }: Props) {
  const { t } = useTranslation();
  const list = useWorkOrderFilters();
  const { activeSavedFilters, view } = list;
  const supportedFilters = getSupportedFilters(view, useOrganizationFlags(), list.filters);
  const saveFilters = useSaveWorkOrderFilters();
  const [selection, setSelection] = useState(() => getSelection(getSelectedFiltersFromProps(list.filters)));
  const [banner, setBanner] = useState<BannerRecord | null>(null);
  const [isSheetShown, setSheetShown] = useState(false);
  const [form, setForm] = useState(EMPTY_FORM);
  const tellFailure = useTellFailure(setBanner);
  const { submit } = useSubmission({ locksScreen: true });

  const reference = activeSavedFilters && parseSavedFilters(activeSavedFilters.filters);
  const hasChanges = !equal(selection, getSelection(getSelectedFiltersFromProps(reference)));

  function clear() {
    list.clearFilters();
    setSelection(defaultFilters);
  }
  useNavigationButtonPress(clear, componentId, "WorkOrderFilterClearAll");

  function applySaved(picked: SavedFilter) {
    const filters = parseSavedFilters(picked.filters);
    if (!filters) {
      showAlert(t("errors.filterCorrupted"));
      return;
    }
    list.setFiltersFromSelectedOptions({
      selectedFilterOptions: getSelectedFiltersFromProps(filters),
      selectedSavedFilters: picked,
    });
    void navigation.popTo(backToComponentId);
  }

  const goToSavedFilterListPicker = (chosen = activeSavedFilters) =>
    void navigation.push(
      backToComponentId,
      getWorkOrderSavedFilterListPicker({
        title: t("filtersLabel"),
        activeSavedFilters: chosen,
        backButton: " ",
        onPick: ([picked]) => picked && applySaved(picked),
        onClearFilters: clear,
        onForget: list.clearSavedFilters,
      }),
    );

  // "Clear Filters" works also while they are being saved.
  const isShown = useMemoizedCallback((saved: FilterSelection) => saved === selection);

  async function save(submitted: SaveFiltersForm) {
    setBanner(null);
    const filters = JSON.stringify(getFiltersFromSelectedOptions({ selectedFilterOptions: selection }));
    const sent = saveFilters({ filters, ...submitted });
    const run = await runSingleMutation(sent, {
      requires: "filters",
      onError(error) {
        setForm(submitted);
        tellFailure(error);
      },
    });
    const saved = run.success && run.data.filters;
    if (!saved) return;
    // Its name isn't reported: a person has written it.
    Analytics.trackMutation("workOrderFilters.save", {
      workOrderFiltersId: saved.id,
      filters: saved.filters,
      scope: submitted.scope,
    });
    if (isScreenCovered(componentId) || !isShown(selection)) return;
    list.setSavedFilters(saved);
    goToSavedFilterListPicker(saved);
  }

  return (
    <>
      <WorkOrderFilter
        componentId={componentId}
        currentView={view}
        supportedFilters={supportedFilters}
        filterEntities={list.filterEntities}
        selection={selection}
        onSelectionChange={(changes) => setSelection((before) => ({ ...before, ...changes }))}
        activeSavedFiltersLabel={activeSavedFilters?.label}
        onGoToSavedFilterListPicker={() => goToSavedFilterListPicker()}
        showUnreadsFirst={list.showUnreadsFirst}
        onShowUnreadsFirstChange={list.updateShowUnreadsFirst}
        sortBy={list.sortBy}
        onSortChange={list.updateSortBy}
        pageSize={list.pageSize}
        onPageSizeChange={list.updatePageSize}
        banner={banner}
        onSave={hasChanges ? () => setSheetShown(true) : undefined}
        onApply={() => {
          list.setFiltersFromSelectedOptions({ selectedFilterOptions: selection });
          void navigation.pop(componentId);
        }}
      />
      <SaveFiltersModal
        form={form}
        onChange={setForm}
        show={isSheetShown}
        onClose={() => {
          setSheetShown(false);
          setForm(EMPTY_FORM);
        }}
        onSubmit={(submitted) => void submit(() => save(submitted))}
      />
    </>
  );
}
