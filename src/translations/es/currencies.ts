/**
 * Spanish text for choosing a currency: group headings for common and other currencies, the picker
 * prompt, and a search heading that repeats the typed text through {{query}}.
 */
export const currencies = {
  commonCurrencies: "Monedas comunes",
  currenciesContainingQuery: "Monedas que contienen {{query}}",
  currency: "Moneda",
  otherCurrencies: "Otras monedas",
  selectCurrency: "Seleccione el tipo de moneda",
} as const;
