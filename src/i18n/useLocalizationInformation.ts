import { IFirstDayOfWeek } from "#/data/schema.generated";
import { getLocaleFromDateFormat } from "#/i18n/dateStyles";
import { getCurrentLocale } from "#/i18n/i18n";
import { useAuthUserRole } from "#/session/AuthUserContext";

/** How the person and their organization write dates, times and amounts. */
export function useLocalizationInformation() {
  const { user, organization } = useAuthUserRole();
  const { locale, dateFormatLocale } = user?.properties?.localizationInformation ?? {};
  const { timeZone, currency } = organization?.localizationInformation ?? {};
  return {
    userLocalizationInfo: {
      locale: locale || getCurrentLocale(),
      dateFormatLocale: dateFormatLocale || getLocaleFromDateFormat().code,
      firstDayOfWeek: user?.customizations?.firstDayOfWeek ?? IFirstDayOfWeek.Monday,
    },
    orgLocalizationInfo: {
      timeZone: timeZone || "UTC",
      currency: {
        currency: currency?.currency || "USD",
        currencySymbol: currency?.currencySymbol || "$",
      },
    },
  };
}
