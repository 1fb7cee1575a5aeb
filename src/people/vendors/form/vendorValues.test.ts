import { expect, test } from "vitest";
import { getShownContacts, getVendorUpdate } from "#/people/vendors/form/vendorValues";

test("somebody whose contact was made another person's, and who is then added again, is a contact beside them", () => {
  const paula = { name: "Paula", email: "paula@lifts.example" };
  const stored = [{ id: 1, ...paula }];
  const vendorContacts = [
    { id: 1, name: "Tim", email: "tim@lifts.example" },
    { localId: "new", ...paula },
  ];
  expect(getShownContacts(stored, vendorContacts).map(({ id }) => id)).toEqual([1, undefined]);
  expect(getVendorUpdate({ vendorContacts }, 7, stored).vendorContacts).toMatchObject([
    { id: 1, name: "Tim" },
    { id: undefined, name: "Paula" },
  ]);
});
