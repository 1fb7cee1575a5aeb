import { deviceSeparators, type Separators } from "#/i18n/numbers";

/**
 * Reads a measured value. Where the phone's region writes decimals with a comma, its number keys have no point: there a
 * comma is read as one. Elsewhere "1,200" may mean 1200 or 1.2, so it is refused.
 */
export function readDecimal(
  text: string,
  { decimal }: Pick<Separators, "decimal"> = deviceSeparators,
): number | undefined {
  const plain = text.trim().replace(decimal, ".");
  const number = /^[+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?$/i.test(plain) ? Number(plain) : Number.NaN;
  return Number.isFinite(number) ? number : undefined;
}
