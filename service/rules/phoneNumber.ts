import { isSupportedCountry, isValidPhoneNumber, parsePhoneNumberFromString } from "libphonenumber-js/min";

export const isPhoneNumber = (value: string): boolean => isValidPhoneNumber(value);

/** People write the numbers of their colleagues as they dial them; the locale names the country. */
export function toInternational(value: string, locale: string): string {
  const { region = "" } = new Intl.Locale(locale).maximize();
  return parsePhoneNumberFromString(value, isSupportedCountry(region) ? region : undefined)?.number ?? value;
}

export const prettyPhoneNumber = (value: string): string =>
  parsePhoneNumberFromString(value)?.formatInternational() ?? value;
