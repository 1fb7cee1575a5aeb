import { startOfMinute } from "date-fns";
import { useDeferredValue } from "react";
import { useTexts } from "#/i18n/entityLabels";
import { useAtThisMoment } from "#/platform/device/useAtThisMoment";
import { makeWorkOrderSections } from "#/workorders/list/makeWorkOrderSections";
import type { WorkOrderSection } from "#/workorders/list/workOrderSections";

interface Options extends Omit<Parameters<typeof makeWorkOrderSections>[0], "query" | "now" | "onClear"> {
  clearFilters: () => void;
  updateQuery: (text: string) => void;
}

/** The sections of one of the lists. */
export function useWorkOrderSections(typed: string, options: Options): WorkOrderSection[] {
  const { t, labels } = useTexts();
  const { clearFilters, updateQuery } = options;
  // The search field shows each letter at once; the list, with its thousands of rows, follows when there is time.
  const query = useDeferredValue(typed);
  const onClear = () => {
    clearFilters();
    updateQuery("");
  };
  const hasDueDate = !!options.filters.dueDate;
  const minute = useAtThisMoment((now) => (hasDueDate ? startOfMinute(now).getTime() : 0));
  return makeWorkOrderSections({ ...options, query, now: new Date(minute), onClear }, t, labels);
}
