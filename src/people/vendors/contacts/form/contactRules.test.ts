import { expect, test } from "vitest";
import { checkContact, getContactChanges, isValidEmail } from "#/people/vendors/contacts/form/contactRules";

const blank = { name: "", role: "", email: "", phoneNumber: "", extension: "", color: "#1887FC" };

test.each([
  ["O'Neil+desk@Lifts-24.example", true],
  ["", false],
  ["a@example", false],
  ["a..b@lifts.example", false],
  ["a@-lifts.example", false],
  ["a b@lifts.example", false],
])("%s is an address: %s", (text, isValid) => {
  expect(isValidEmail(text)).toBe(isValid);
});

test.each([
  [{ name: " ", extension: "4", email: "x" }, { name: "name" }],
  [{ name: "Ann", extension: "4", email: "x" }, { extension: "extension" }],
  [{ name: "Ann", email: "x" }, { email: "email" }],
  [
    { name: "Ann", phoneNumber: " " },
    { email: "none", phoneNumber: "none" },
  ],
  [{ name: "Ann", email: " ann@lifts.example " }, null],
])("for %o only the first error is reported", (values, errors) => {
  expect(checkContact({ ...blank, ...values })).toEqual(errors);
});

test("an edit checks and sends only the changed fields, in a clean format", () => {
  const stored = { ...blank, email: "orders@lifts" };
  const form = { ...stored, phoneNumber: " 06 12 34 56 78" };
  expect(checkContact(form, stored)).toBeNull();
  expect(getContactChanges({ ...form, email: "a@b.example " }, "FR", stored)).toEqual({
    email: "a@b.example",
    phoneNumber: "+33612345678",
  });
});

test("on an American phone, a Briton's contact may have an American number", () => {
  const { phoneNumber } = getContactChanges({ ...blank, phoneNumber: "(202) 555-0171" }, "GB");
  expect(phoneNumber).toBe("+12025550171");
});

test.each([
  ["(202) 555-0171", "+12025550171"],
  ["00 1 202 555 0171", "+12025550171"],
  ["2025550171,12", "2025550171,12"],
  ["(202) 555-0171 (Ann)", "(202) 555-0171 (Ann)"],
  ["555-0171", "555-0171"],
  ["06 12 34 56 78", "06 12 34 56 78"],
  ["1-800-FLOWERS", "1-800-FLOWERS"],
])("%s is sent as %s", (phoneNumber, sent) => {
  expect(getContactChanges({ ...blank, phoneNumber }, "US").phoneNumber).toBe(sent);
});
