import {
  AsYouType,
  type CountryCode,
  getCountryCallingCode as getCallingCode,
  isSupportedCountry,
  parsePhoneNumberFromString as parse,
} from "libphonenumber-js";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { areaCodes, countryNames } from "#/i18n/countryNames";
import { logger } from "#/outside/logger";
import { getDeviceCountry } from "#/platform/device/device";

const DEFAULT_COUNTRY = "US";

export interface PhoneNumberCountry {
  id: string;
  /** Its flag. */
  emoji: string;
  name: string;
}

/** A flag is made of the letters of its country, each from the block of regional indicators. */
export const getFlag = (id: string): string =>
  String.fromCodePoint(...Array.from(id, (letter) => 0x1f1e6 - 65 + letter.charCodeAt(0)));

export const phoneNumberCountries: readonly PhoneNumberCountry[] = Object.entries(countryNames).flatMap(
  ([id, name]) => (isSupportedCountry(id) ? { id, name, emoji: getFlag(id) } : []),
);

/** Other regions are reported and count as the United States. */
function ensureCountry(country: string | null, from: string): CountryCode {
  if (country !== null && isSupportedCountry(country)) return country;
  logger.error("Country not supported, defaulting to US", { from, country });
  return DEFAULT_COUNTRY;
}

const parseIn = (phoneNumber: string, country: string) =>
  parse(phoneNumber, isSupportedCountry(country) ? country : DEFAULT_COUNTRY);

export function getDeviceCountryCode(): string {
  const from = "phoneNumber::getDeviceCountryCode";
  try {
    return ensureCountry(getDeviceCountry(), from);
  } catch (error) {
    logErrorAndGetMessage(error, from);
    return DEFAULT_COUNTRY;
  }
}

/** The region of an international number. */
export const tryGetPhoneNumberCountryCode = (phoneNumber: string): string | undefined =>
  parse(phoneNumber)?.country;

/** An international number in its parts. What can't be read is reported, without the number: it is somebody's own. */
function parseInternational(phoneNumber: string, from: string) {
  const parsed = parse(phoneNumber);
  if (!parsed) logErrorAndGetMessage("The phone number can't be read.", from);
  return parsed;
}

export const getPhoneNumberCountryCode = (phoneNumber: string): string =>
  parseInternational(phoneNumber, "phoneNumber::getPhoneNumberCountryCode")?.country ?? DEFAULT_COUNTRY;

/**
 * Where a number that is typed without its country belongs. The one that it replaces tells it best, then the person's own:
 * Android only knows the country of its language, and "es-MX" is also spoken in Texas.
 */
export const getHomeCountryCode = (...known: (string | null | undefined)[]): string =>
  known.map((phoneNumber) => tryGetPhoneNumberCountryCode(phoneNumber ?? "")).find(Boolean) ??
  getDeviceCountryCode();

/** The digits after the calling code. */
export const getNationalPhoneNumber = (phoneNumber: string): string =>
  parseInternational(phoneNumber, "phoneNumber::getNationalPhoneNumber")?.nationalNumber ?? phoneNumber;

export const getCountryCallingCode = (country: string): string =>
  getCallingCode(ensureCountry(country, "phoneNumber::getCountryCallingCode"));

/** The digits that all numbers of the country begin with, where there are such. */
export const getNationalCode = (country: string): string | null =>
  (isSupportedCountry(country) && areaCodes[country]) || null;

/** Whether the number has a length that exists there. It may still belong to nobody. */
export const validatePhoneNumber = (phoneNumber: string, country: string): boolean =>
  parseIn(phoneNumber, country)?.isPossible() ?? false;

const isValid = (phoneNumber: string, country: string = DEFAULT_COUNTRY): boolean =>
  parseIn(phoneNumber, country)?.isValid() ?? false;

/** The number as it is stored ("+15145551234"), if it is one. Two zeros may stand for the "+". */
export function tryFormatPhoneNumber(phoneNumber: string, country: string): string | null {
  const candidates = [phoneNumber, phoneNumber.replace(/^\+?00/, "+")];
  const valid = candidates.find((candidate) => isValid(candidate, country));
  return valid === undefined ? null : formatAsE164(valid, country);
}

/** The same for a number typed without its country. What isn't one at home may be one of the device's country. */
export const tryCompletePhoneNumber = (phoneNumber: string, homeCountry: string): string | null =>
  tryFormatPhoneNumber(phoneNumber, homeCountry) ?? tryFormatPhoneNumber(phoneNumber, getDeviceCountryCode());

/** Whether words stand beside the number ("(202) 555-0171 (Ann)"). An "x" begins an extension. */
const hasNote = (phoneNumber: string): boolean => /(?!x)\p{L}/iu.test(phoneNumber);

/** A number with an extension ("2025550171,12") or a note stays as it was typed: this form has no room for them. */
function formatAsE164(phoneNumber: string, country: string): string {
  const parsed = parseIn(phoneNumber, country);
  return parsed && !parsed.ext && !hasNote(phoneNumber) ? parsed.number : phoneNumber;
}

/** The way people write it at home where the calling code is 1, else the international way. */
export function formatPrettyPhoneNumber(phoneNumber: string, country: string = DEFAULT_COUNTRY): string {
  const parsed = parseIn(phoneNumber, country);
  if (!parsed) return phoneNumber;
  return parsed.countryCallingCode === "1" ? parsed.formatNational() : parsed.formatInternational();
}

export function tryToPrettyPhoneNumber(phoneNumber: string | null | undefined): string | null {
  if (!phoneNumber) return null;
  return isValid(phoneNumber) && !hasNote(phoneNumber) ? formatPrettyPhoneNumber(phoneNumber) : phoneNumber;
}

/** The beginning of a number as people write it ("(514) 555"). */
export const formatPhoneNumberAsTyped = (text: string, country: string): string =>
  new AsYouType(isSupportedCountry(country) ? country : DEFAULT_COUNTRY).input(text);
