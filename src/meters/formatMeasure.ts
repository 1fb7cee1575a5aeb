import { showNumber } from "#/i18n/numbers";

/** "12.5 bar". */
export const formatMeasure = (value?: number | string | null, unit?: string | null): string =>
  `${showNumber(value)} ${unit ?? ""}`.trim();
