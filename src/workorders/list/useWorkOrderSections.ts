import { useDeferredValue } from "react";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { makeWorkOrderSections } from "#/workorders/list/makeWorkOrderSections";
import type { WorkOrderSection } from "#/workorders/list/workOrderSections";

interface Options extends Omit<Parameters<typeof makeWorkOrderSections>[0], "query" | "onClear"> {
  clearFilters: () => void;
  updateQuery: (text: string) => void;
}

/** The sections of one of the lists. */
export function useWorkOrderSections(typed: string, options: Options): WorkOrderSection[] {
  const { t } = useTranslation();
  const labels = useEntityLabels();
  const { clearFilters, updateQuery } = options;
  // The search field shows each letter at once; the list, with its thousands of rows, follows when there is time.
  const query = useDeferredValue(typed);
  const onClear = () => {
    clearFilters();
    updateQuery("");
  };
  return makeWorkOrderSections({ ...options, query, onClear }, t, labels);
}
