import { fallbackLocale } from "#/i18n/locales";
import { getDeviceSeparators, readInParts, type Separators, showNumber } from "#/i18n/numbers";

/** Cents from an amount in main units. */
export const convertCurrencyToDbFormat = (amount: number): number => Math.round(amount * 100);

/** Reads an amount in main units. Yields cents. */
export const readCents = (text: string): number | undefined => readInParts(text, 100);

/** Shows cents in a field, in main units. */
export const showCents = (cents: number): string => showNumber(cents / 100);

/** The amount with the organization's own symbol, in the device's way to write numbers ("-$1,234.56"). */
export function formatCentsCurrency(
  cents: number,
  { orgLocalizationInfo }: { orgLocalizationInfo: { currency: { currencySymbol: string } } },
  { decimal, group }: Pick<Separators, "decimal" | "group"> = getDeviceSeparators(),
): string {
  const [whole = "", fraction = ""] = (Math.abs(cents) / 100).toFixed(2).split(".");
  const grouped = whole.replaceAll(/\B(?=(\d{3})+$)/g, group);
  const sign = cents < 0 ? "-" : "";
  return `${sign}${orgLocalizationInfo.currency.currencySymbol}${grouped}${decimal}${fraction}`;
}

type CurrencyDisplay = "symbol" | "narrowSymbol";

function detectNarrowSymbol(): CurrencyDisplay {
  try {
    const options = { style: "currency", currency: "USD", currencyDisplay: "narrowSymbol" } as const;
    new Intl.NumberFormat(fallbackLocale, options).format(0);
    return "narrowSymbol";
  } catch {
    return "symbol";
  }
}

/** Older systems only know the longer symbols ("CA$"). */
const narrowSymbol = detectNarrowSymbol();

export const getCurrencySymbol = (currency: string): string =>
  new Intl.NumberFormat(fallbackLocale, {
    style: "currency",
    currency,
    currencyDisplay: narrowSymbol,
    minimumFractionDigits: 0,
    maximumFractionDigits: 0,
  })
    .format(0)
    .replaceAll(/\d/g, "")
    .trim();
