/**
 * Holds the French text for the currency picker, which separates common currencies from the rest
 * and names the query in search results.
 */
export const currencies = {
  commonCurrencies: "Devises courantes",
  currenciesContainingQuery: "Devises avec les mots-clés {{query}}",
  currency: "Devise",
  otherCurrencies: "Autres devises",
  selectCurrency: "Choisir une devise",
} as const;
