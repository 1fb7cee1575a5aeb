import { expect, test } from "vitest";
import { IWorkRequestStatus } from "#/data/schema.generated";
import { i18n } from "#/i18n/i18n";
import { canReview, getApprovedDescription } from "#/requests/details/review";

const { Pending, Approved } = IWorkRequestStatus;
const ME = 1;

test.each([
  [{ requestStatus: Pending, creator: { id: ME } }, false, false, true],
  [{ requestStatus: Pending, creator: { id: 2 } }, false, false, false],
  [{ requestStatus: Pending, creator: null }, true, true, true],
  [{ requestStatus: Approved, creator: { id: ME } }, true, false, false],
  [{ requestStatus: Pending, creator: { id: ME }, deletedAt: "2027-01-01" }, true, false, false],
])("%j, right to approve %s: accept %s, reject %s", (request, canApprove, canAccept, canReject) => {
  expect(canReview(request, ME, canApprove)).toMatchObject({ canAccept, canReject });
});

test.each([
  ["It drips.", [], "It drips."],
  ["", ["a@b.example", "555"], "Requester contact information:\na@b.example\n555"],
  ["It drips.", ["555"], "It drips.\n\nRequester contact information:\n555"],
])("the description %j with the contacts %j becomes %j", (text, values, description) => {
  const request = { description: { text, tokens: [] }, contactInfo: values.map((value) => ({ value })) };
  expect(getApprovedDescription(i18n, request)).toBe(description);
});
