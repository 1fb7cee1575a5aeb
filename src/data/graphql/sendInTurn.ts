import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { watchOrganization } from "#/data/session";
import { withTimeLimit } from "#/platform/runtime/withTimeLimit";

/** Each thing's latest change, whichever screen has sent it. */
const latest = new Map<string, Promise<unknown>>();

/** Resolves once the thing's earlier changes have been answered. */
async function waitForTurn(key: string): Promise<void> {
  const isSameOrganization = watchOrganization(getCurrentOrganizationId());
  await withTimeLimit(latest.get(key) ?? Promise.resolve()).catch(() => {});
  if (!isSameOrganization())
    throw new Error("The person has left the organization that this change belongs to.");
}

/**
 * For changes that show at once, one after another, of the thing that the key names. Each leaves only after the one
 * before it was answered: the person's last choice counts, and no late answer brings back what it has changed.
 */
export function sendInTurn<Answer>(
  key: string,
  send: (context: { after: Promise<void> }) => Promise<Answer>,
): Promise<Answer> {
  const change = send({ after: waitForTurn(key) });
  latest.set(key, change);
  return change;
}
