/*
 * Checks the readable texts of roles and which roles somebody can give to others.
 */
import { expect, test } from "vitest";
import { IEntityPermissionValue, IOrganizationRole } from "#/data/schema.generated";
import { i18n } from "#/i18n/i18n";
import { getSelectableRoles, getUserReadableRole } from "#/people/shared/roles";

const { Admin, Member, Requester } = IOrganizationRole;
const { Deny, NotSet } = IEntityPermissionValue;

// The first row has neither role nor right, so the fallbacks Member and Deny give the limited
// text. Deny changes nothing for Admin and Requester, as only a member's text depends on it.
test.each([
  [undefined, undefined, "Full User (Limited Visibility)"],
  [Member, NotSet, "Full User"],
  [Admin, Deny, "Administrator"],
  [Requester, Deny, "Requester"],
])("the role %s with the right to see all work orders %s reads %s", (role, value, text) => {
  expect(getUserReadableRole(i18n, { role, permissions: { workOrderViewAll: { value } } })).toBe(text);
});

test("only administrators can give the role of administrator", () => {
  expect(getSelectableRoles(Admin)).toEqual([Admin, Member, Requester]);
  expect(getSelectableRoles(Member)).toEqual([Member, Requester]);
});
