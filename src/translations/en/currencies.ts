/**
 * Holds the English texts for choosing a currency, including headings for common, other and
 * matching ones.
 */
export const currencies = {
  commonCurrencies: "Common currencies",
  currenciesContainingQuery: "Currencies containing {{query}}",
  currency: "Currency",
  otherCurrencies: "Other currencies",
  selectCurrency: "Select currency",
} as const;
