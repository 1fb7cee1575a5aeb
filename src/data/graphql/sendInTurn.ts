import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { watchOrganization } from "#/data/session";
import { withTimeLimit } from "#/platform/runtime/withTimeLimit";

/** By key, the latest change, whichever screen has sent it. */
const latest = new Map<string, Promise<unknown>>();

/** Resolves once the earlier changes under this key have been answered. */
async function waitForTurn(key: string): Promise<void> {
  const isSameOrganization = watchOrganization(getCurrentOrganizationId());
  await withTimeLimit(latest.get(key) ?? Promise.resolve()).catch(() => {});
  if (!isSameOrganization())
    throw new Error("The person has left the organization that this change belongs to.");
}

/**
 * For changes that show before they are answered and may follow each other quickly, such as those of a status. The key
 * names what changes. Each change leaves only after the one before it was answered: the person's last choice wins, and
 * no late answer brings back an earlier one.
 */
export function sendInTurn<Answer>(
  key: string,
  send: (context: { after: Promise<void> }) => Promise<Answer>,
): Promise<Answer> {
  const change = send({ after: waitForTurn(key) });
  latest.set(key, change);
  return change;
}
