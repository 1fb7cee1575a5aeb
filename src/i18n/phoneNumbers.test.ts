import { expect, test } from "vitest";
import {
  formatPrettyPhoneNumber,
  getHomeCountryCode,
  phoneNumberCountries,
  tryCompletePhoneNumber,
  tryFormatPhoneNumber,
  tryToPrettyPhoneNumber,
  validatePhoneNumber,
} from "#/i18n/phoneNumbers";

test.each([
  ["514-555-1234", "CA", "+15145551234"],
  ["0033612345678", "US", "+33612345678"],
  ["+0033612345678", "US", "+33612345678"],
  ["06 12 34 56 78", "FR", "+33612345678"],
  ["06 6981 2345", "IT", "+390669812345"],
  ["555", "US", null],
  ["", "US", null],
])("%s typed in %s is stored as %s", (typed, country, stored) => {
  expect(tryFormatPhoneNumber(typed, country)).toBe(stored);
});

test.each([
  ["06 12 34 56 78", ["+33698765432", "+447400123456"], "+33612345678"],
  ["020 7946 0018", [null, "+447400123456"], "+442079460018"],
  ["(202) 555-0171", [null, "+447400123456"], "+12025550171"],
])("%s typed on an American phone beside %o is stored as %s", (typed, known, stored) => {
  expect(tryCompletePhoneNumber(typed, getHomeCountryCode(...known))).toBe(stored);
});

test("numbers are shown the way people at home write them", () => {
  expect(formatPrettyPhoneNumber("+15145551234")).toBe("(514) 555-1234");
  expect(formatPrettyPhoneNumber("+33612345678")).toBe("+33 6 12 34 56 78");
  expect([tryToPrettyPhoneNumber("reception"), tryToPrettyPhoneNumber("")]).toEqual(["reception", null]);
  expect(tryToPrettyPhoneNumber("202-555-0171 (Ann)")).toBe("202-555-0171 (Ann)");
  expect(validatePhoneNumber("+1514555", "CA")).toBe(false);
});

test("flags belong to their countries", () => {
  expect(phoneNumberCountries.find(({ name }) => name === "Canada")).toEqual({
    id: "CA",
    name: "Canada",
    emoji: "🇨🇦",
  });
});
