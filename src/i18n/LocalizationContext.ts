import { createContext } from "react";
import { getLocaleFromDateFormat } from "#/i18n/dateStyles";

/** How the signed-in person and their organization write dates and amounts. */
export interface LocalizationInformation {
  userLocalizationInfo: { dateFormatLocale: string };
  orgLocalizationInfo: { currency: { currency: string; currencySymbol: string } };
}

/** Filled where it is known who is signed in. */
export const LocalizationContext = createContext<LocalizationInformation>({
  userLocalizationInfo: { dateFormatLocale: getLocaleFromDateFormat().code },
  orgLocalizationInfo: { currency: { currency: "USD", currencySymbol: "$" } },
});
