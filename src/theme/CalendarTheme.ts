import { Colors } from "#/theme/Colors";
import { Fonts } from "#/theme/Fonts";

/** The style of the month calendar. */
export const CalendarTheme = {
  arrowColor: Colors.accent,
  dayTextColor: Colors.black,
  monthTextColor: Colors.black,
  selectedDayBackgroundColor: Colors.accent,
  selectedDayTextColor: Colors.white,
  textDayFontSize: Fonts.sizeNormal,
  textDayHeaderFontSize: Fonts.sizeSmall,
  textDisabledColor: Colors.mediumGray,
  textMonthFontSize: Fonts.sizeNormal,
  textMonthFontWeight: Fonts.weightSemiBold,
  textSectionTitleColor: Colors.black,
  todayTextColor: Colors.accent,
  /** The circle of a day, and the dots below its number. */
  day: { width: 40, height: 40, borderRadius: 20, alignItems: "center", justifyContent: "center" },
  dot: { width: 8, height: 8, borderRadius: 4, marginTop: 1, marginHorizontal: 1 },
} as const;
