import { CombinedGraphQLErrors, type ErrorLike } from "@apollo/client";

/** Where the thing that was asked for belongs, if that is another one of the person's organizations. */
export function getDemandedOrganizationId(error: ErrorLike | undefined): number | undefined {
  const { code, organizationId } = (CombinedGraphQLErrors.is(error) && error.extensions) || {};
  return code === "ORGANIZATION_REDIRECT" && typeof organizationId === "number" ? organizationId : undefined;
}
