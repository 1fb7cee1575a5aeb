import type { I18n } from "#/i18n/i18n";
import { quoteQueryString2 } from "#/i18n/quotes";
import { makeSearch } from "#/i18n/strings";
import { currencyNames } from "#/settings/preferences/currencyNames";

export interface Currency {
  codeISO: string;
  currencyName: string;
}

const commonCodes = new Set(["USD", "CAD", "AUD", "GBP", "EUR"]);
const all = Object.entries(currencyNames).map(([codeISO, currencyName]) => ({ codeISO, currencyName }));
const common = all.filter(({ codeISO }) => commonCodes.has(codeISO));
const others = all.filter(({ codeISO }) => !commonCodes.has(codeISO));

export function getCurrencySections(i18n: I18n, query: string): { title: string; data: Currency[] }[] {
  if (query === "")
    return [
      { title: i18n.t("currencies::commonCurrencies"), data: common },
      { title: i18n.t("currencies::otherCurrencies"), data: others },
    ];
  const data = [...common, ...others].filter(({ codeISO, currencyName }) =>
    [codeISO, currencyName].some(makeSearch(query)),
  );
  return [
    {
      title: i18n.t("currencies::currenciesContainingQuery", { query: quoteQueryString2(i18n, query) }),
      data,
    },
  ];
}
