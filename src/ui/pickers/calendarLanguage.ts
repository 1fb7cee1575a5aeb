import { LocaleConfig } from "react-native-calendars";
import { getMonths, getMonthsShort, getWeekDays, getWeekDaysShort } from "#/i18n/calendarNames";
import { i18n, onLanguageChanged } from "#/i18n/i18n";

/** The month calendar keeps its own names. Where one is drawn, this file is imported too. */
function speak(): void {
  const { language } = i18n;
  LocaleConfig.locales[language] = {
    monthNames: getMonths(i18n),
    monthNamesShort: getMonthsShort(i18n),
    dayNames: getWeekDays(i18n),
    dayNamesShort: getWeekDaysShort(i18n),
  };
  LocaleConfig.defaultLocale = language;
}

speak();
onLanguageChanged(speak);
