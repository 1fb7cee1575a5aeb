import { IWorkOrderTimeType } from "#/data/schema.generated";
import type { I18n } from "#/i18n/i18n";

/** In the order in which they are offered. */
export const WORK_ORDER_TIME_TYPES = [
  IWorkOrderTimeType.Work,
  IWorkOrderTimeType.Inspection,
  IWorkOrderTimeType.Other,
] as const;

const LABELS = {
  WORK: { english: "Work Time", key: "work-orders-time::workTime" },
  INSPECTION: { english: "Inspection", key: "work-orders-time::inspectionTime" },
  OTHER: { english: "Other", key: "work-orders-time::otherTime" },
} as const;

/** English in every language. A newer service may know more categories than this version. */
export const getTimeTypeLabel = (type: IWorkOrderTimeType): string => (LABELS[type] ?? LABELS.OTHER).english;

export const getTimeTypeLabel2 = ({ t }: Pick<I18n, "t">, type: IWorkOrderTimeType): string =>
  type in LABELS ? t(LABELS[type].key) : "Unknown";
