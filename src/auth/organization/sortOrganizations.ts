interface Named {
  name?: string | null;
}

/** Sorts a long list by name, so that people find theirs; a short one keeps the service's order. */
export const sortOrganizations = <Organization extends Named>(
  organizations: readonly Organization[],
): readonly Organization[] =>
  organizations.length > 6
    ? organizations.toSorted((a, b) => (a.name ?? "").localeCompare(b.name ?? ""))
    : organizations;
