import { use } from "react";
import { IWorkOrderPriority } from "#/data/schema.generated";
import type { PriorityLabels } from "#/data/store/contextCache";
import { useTranslation } from "#/i18n/i18n";
import type { Translate } from "#/i18n/Translate";
import { WorkOrderPriorityLabelsContext } from "#/session/workOrderPriorityLabels";

/** In English, as the service sends them for an organization that has never named its priorities. */
const DEFAULT_WO_PRIORITY_LABELS: Record<IWorkOrderPriority, string> = {
  [IWorkOrderPriority.None]: "None",
  [IWorkOrderPriority.Low]: "Low",
  [IWorkOrderPriority.Medium]: "Medium",
  [IWorkOrderPriority.High]: "High",
};

const priorities = [
  IWorkOrderPriority.None,
  IWorkOrderPriority.Low,
  IWorkOrderPriority.Medium,
  IWorkOrderPriority.High,
] as const;

/** The organization doesn't use this priority. */
const HIDDEN = "{hidden}";

/** A name that differs only in its capitals is the organization's own. */
const isDefaultPriorityLabel = (priority: IWorkOrderPriority, label: string): boolean =>
  label === DEFAULT_WO_PRIORITY_LABELS[priority];

/** One value for each priority. */
const byPriority = <Value>(
  get: (priority: IWorkOrderPriority) => Value,
): Record<IWorkOrderPriority, Value> => ({
  [IWorkOrderPriority.None]: get(IWorkOrderPriority.None),
  [IWorkOrderPriority.Low]: get(IWorkOrderPriority.Low),
  [IWorkOrderPriority.Medium]: get(IWorkOrderPriority.Medium),
  [IWorkOrderPriority.High]: get(IWorkOrderPriority.High),
});

function getWorkOrderPriorityLabelsForContext(serverLabels: PriorityLabels | null | undefined, t: Translate) {
  const rawLabels = byPriority(
    (priority) => serverLabels?.[priority] || DEFAULT_WO_PRIORITY_LABELS[priority],
  );
  const labels = {
    ...byPriority((priority) =>
      isDefaultPriorityLabel(priority, rawLabels[priority])
        ? t("workOrders::priorityLabel", { priority: priority.toLowerCase() })
        : rawLabels[priority],
    ),
    long: byPriority((priority) => {
      const label = rawLabels[priority];
      if (isDefaultPriorityLabel(priority, label))
        return t("workOrders::priorityLabel", { priority: priority.toLowerCase(), context: "long" });
      return label === HIDDEN ? "" : label;
    }),
  };
  const options = priorities
    .filter((priority) => rawLabels[priority] !== HIDDEN)
    .map((value) => ({ value, label: labels[value] }));
  return { labels, rawLabels, options };
}

let last:
  | {
      serverLabels: PriorityLabels | null;
      t: Translate;
      labels: ReturnType<typeof getWorkOrderPriorityLabelsForContext>;
    }
  | undefined;

/** The names of the priorities, in the reader's language where the organization has no own. */
export function useWorkOrderPriorityLabels() {
  const { t } = useTranslation();
  return getSharedLabels(use(WorkOrderPriorityLabelsContext), t);
}

/** Every row of a list asks for them: they are made once. */
function getSharedLabels(serverLabels: PriorityLabels | null, t: Translate) {
  if (last?.serverLabels !== serverLabels || last.t !== t) {
    last = { serverLabels, t, labels: getWorkOrderPriorityLabelsForContext(serverLabels, t) };
  }
  return last.labels;
}
