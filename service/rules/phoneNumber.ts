import { isValidPhoneNumber, parsePhoneNumberFromString } from "libphonenumber-js/min";

export const isPhoneNumber = (value: string): boolean => isValidPhoneNumber(value);

export const prettyPhoneNumber = (value: string): string =>
  parsePhoneNumberFromString(value)?.formatInternational() ?? value;
