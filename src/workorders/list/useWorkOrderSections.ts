import { useDeferredValue } from "react";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { makeWorkOrderSections } from "#/workorders/list/makeWorkOrderSections";
import type { WorkOrderSection } from "#/workorders/list/workOrderSections";

interface Options extends Omit<Parameters<typeof makeWorkOrderSections>[0], "query" | "onClear"> {
  clearFilters: () => void;
  updateQuery: (text: string) => void;
}

/** What one of the lists shows. */
export function useWorkOrderSections(typed: string, options: Options): WorkOrderSection[] {
  const { t } = useTranslation();
  const labels = useEntityLabels();
  const { clearFilters, updateQuery } = options;
  // Letters appear as they are typed; thousands of rows follow when there is time.
  const query = useDeferredValue(typed);
  const onClear = () => {
    clearFilters();
    updateQuery("");
  };
  return makeWorkOrderSections({ ...options, query, onClear }, t, labels);
}
