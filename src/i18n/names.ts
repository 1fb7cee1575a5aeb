export const getFullName = ({
  firstName,
  lastName,
}: {
  firstName?: string | null;
  lastName?: string | null;
}): string => `${firstName ?? ""} ${lastName ?? ""}`.trim();

/** A typed name: the last name is everything after the first blank, or empty. */
export function splitFullName(name: string): { firstName: string; lastName: string } {
  const [, firstName = "", lastName = ""] = /^(\S*)\s*([^]*)$/.exec(name.trim()) ?? [];
  return { firstName, lastName };
}
