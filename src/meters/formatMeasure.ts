/** "12.5 bar". */
export const formatMeasure = (value?: number | string | null, unit?: string | null): string =>
  `${value ?? ""} ${unit ?? ""}`.trim();
