import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { peekAuthUser } from "#/data/storage/sessionValues";
import type { Whereabouts } from "#/data/store/unanswered";
import { getShownScreen } from "#/platform/navigation/navigation";

export const getWhereabouts = (): Whereabouts => ({
  name: getShownScreen().name,
  organizationId: getCurrentOrganizationId(),
});

/** Each organization has its own work order #2. */
export function nameInOrganization({ name, organizationId }: Whereabouts): string | undefined {
  const organization =
    organizationId !== getCurrentOrganizationId() &&
    peekAuthUser()?.organizations?.find((joined) => joined.id === organizationId);
  return organization && name ? `${organization.name}, ${name}` : name;
}

/** Gives a function that puts the name of the present screen before a text, once the person has gone on to another. */
export function rememberScreen(): (text: string) => string {
  const { id } = getShownScreen();
  const place = getWhereabouts();
  return (text) => {
    const name = id !== getShownScreen().id && nameInOrganization(place);
    // After a sign-out there is no text, and nothing is told.
    return name && text ? `${name}: ${text}` : text;
  };
}
