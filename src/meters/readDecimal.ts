import { deviceSeparators, type Separators } from "#/i18n/numbers";

/**
 * A measured value as it was typed. A comma counts only where the phone's own numbers have one before their decimals:
 * its keys offer no point there. Elsewhere, whether it groups or divides would be a guess.
 */
export function readDecimal(
  text: string,
  { decimal }: Pick<Separators, "decimal"> = deviceSeparators,
): number | undefined {
  const plain = text.trim().replace(decimal, ".");
  const number = /^[+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?$/i.test(plain) ? Number(plain) : Number.NaN;
  return Number.isFinite(number) ? number : undefined;
}
