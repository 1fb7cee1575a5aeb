import { fallbackLocale } from "#/i18n/locales";
import { deviceSeparators, numberify, type Separators } from "#/i18n/numbers";

const centsToDollars = (cents: number): number => cents / 100;

export const dollarsToCents = (dollars: number): number => Math.round(dollars * 100);

/** Cents from an amount in main units, typed or counted. */
export const convertCurrencyToDbFormat = (amount: string | number): number =>
  dollarsToCents(typeof amount === "string" ? numberify(amount) : amount);

export const convertCurrencyToDisplayFormat = centsToDollars;

/** The amount with the organization's own symbol, in the device's way to write numbers ("-$1,234.56"). */
export function formatCentsCurrency(
  cents: number,
  { orgLocalizationInfo }: { orgLocalizationInfo: { currency: { currencySymbol: string } } },
  { decimal, group }: Separators = deviceSeparators,
): string {
  const [whole = "", fraction = ""] = centsToDollars(Math.abs(cents)).toFixed(2).split(".");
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
