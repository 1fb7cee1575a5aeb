/*
 * Offers a few page sizes in the same expandable row as the filters, with the current size as a
 * selection of one.
 */
import { useTranslation } from "#/i18n/i18n";
import { FilterOptionsPicker } from "#/workorders/shared/filters/rows/FilterOptionsPicker";
import { makeSelection } from "#/workorders/shared/filters/filterSelections";
import { WORK_ORDER_LIST_DEFAULT_PAGE_SIZE } from "#/workorders/shared/data/list/useWorkOrderListQuery";

const pageSizes = [25, 50, 100, 200].map((size) => ({ value: size, label: String(size) }));

interface Props {
  /**
   * Should be one of pageSizes: another, such as 30, would be listed as an unknown option.
   */
  pageSize: number;
  /** Receives no size if the person unticks the chosen one. */
  onPageSizeChange: (choice: { pageSize?: number }) => void;
}

export function ResultsPerPagePicker({ pageSize, onPageSizeChange }: Props) {
  const { t } = useTranslation();
  return (
    <FilterOptionsPicker
      name={t("filters.resultsPerPage")}
      options={pageSizes}
      selectedOptions={makeSelection([pageSize])}
      isSingleSelect
      isNotDefaultSelection={pageSize !== WORK_ORDER_LIST_DEFAULT_PAGE_SIZE}
      onChange={(selection) => {
        // Selection keys are texts: "100" becomes 100. An empty selection leaves chosen undefined.
        const [chosen] = Object.keys(selection).map(Number);
        onPageSizeChange({ pageSize: chosen });
      }}
    />
  );
}
