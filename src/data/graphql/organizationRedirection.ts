/** Longest wait for the service to answer in the new organization, in milliseconds. */
const TIMEOUT = 10_000;
/** The service may demand the next switch only after this many milliseconds. */
const PAUSE = 2000;

interface OrganizationRedirection {
  organizationId: number;
  end: () => void;
  wait: () => Promise<void>;
}

let pending: OrganizationRedirection | undefined;
let lastStart = 0;

/** Starts the switch to an organization; it ends with the first answer that comes from there. */
export function redirectingOrganization(organizationId: number): Promise<void> {
  pending?.end();
  lastStart = Date.now();
  const ended = new Promise<void>((resolve) => {
    const end = () => {
      clearTimeout(timer);
      pending = undefined;
      resolve();
    };
    const timer = setTimeout(end, TIMEOUT);
    pending = { organizationId, end, wait: () => ended };
  });
  return ended;
}

export const isRedirectingToOrganization = (): boolean => pending !== undefined;

export const waitForCurrentOrganizationRedirection = async (): Promise<void> => pending?.wait();

/** For a sign-out: nobody is left who would ask the organization anything. */
export const endOrganizationRedirection = (): void => pending?.end();

/** An answer came from this organization. */
export function organizationRedirectionApplied(organizationId: number): void {
  if (pending?.organizationId === organizationId) pending.end();
}

type Extensions = Record<string, unknown> | undefined;

/** The organization that an answer demands. */
export function getDemandedOrganizationId(extensions: Extensions): number | undefined {
  const organizationId = extensions?.code === "ORGANIZATION_REDIRECT" && extensions.organizationId;
  return typeof organizationId === "number" ? organizationId : undefined;
}

/** Obeys an answer that demands another organization; false where it doesn't, or comes too soon after the last. */
export function handleOrganizationRedirection(
  extensions: Extensions,
  switchOrganization: (organizationId: number) => void,
): boolean {
  const organizationId = getDemandedOrganizationId(extensions);
  if (organizationId === undefined || Date.now() - lastStart <= PAUSE) return false;
  // In this order: the switch first waits for a redirection under way, and would wait for its own.
  switchOrganization(organizationId);
  void redirectingOrganization(organizationId);
  return true;
}
