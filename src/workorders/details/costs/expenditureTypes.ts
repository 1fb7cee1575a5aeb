import { IWorkOrderExpenditureType } from "#/data/schema.generated";
import type { I18n } from "#/i18n/i18n";

/** In the order in which they are offered. */
export const WORK_ORDER_EXPENDITURE_TYPES = [
  IWorkOrderExpenditureType.Labor,
  IWorkOrderExpenditureType.Travel,
  IWorkOrderExpenditureType.Other,
] as const;

const KEYS = { LABOR: "labor", TRAVEL: "travel", OTHER: "other" } as const;

/** A newer service may know more categories than this version. */
export const getExpenditureTypeKey = (type: IWorkOrderExpenditureType) => KEYS[type] ?? KEYS.OTHER;

export const getExpenditureTypeLabel2 = ({ t }: Pick<I18n, "t">, type: IWorkOrderExpenditureType): string =>
  t(`work-orders-expenditures::expenditureTypes.${getExpenditureTypeKey(type)}`);
