import type { IMarkEntityReadInput } from "#/data/schema.generated";
import { isNetworkError } from "#/data/errors/errorKinds";
import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { onMissedChanges } from "#/data/graphql/missedChanges";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { watchOrganization } from "#/data/session";
import { MarkEntityReadDocument } from "#/messaging/shared/MarkEntityRead.generated";
import { UserUnreadsQueryDocument } from "#/session/UserUnreadsQuery.generated";

/** The functions that stop waiting for a connection, by the entity that was seen. */
const waits = new Map<string, () => void>();

/**
 * Tells the service up to which moment the person has seen something. Without a connection it does so again once there
 * is one, or the entity would stay marked as unread.
 */
export function useMarkEntityReadMutation() {
  const [markEntityRead, { client }] = useZLMutation(MarkEntityReadDocument);

  async function markRead(input: IMarkEntityReadInput) {
    const seen = `${input.entityType}${input.entityId}`;
    waits.get(seen)?.();
    const isStillHere = watchOrganization(getCurrentOrganizationId());
    try {
      return await markEntityRead({ variables: { input } });
    } catch (error) {
      if (error instanceof Error && isNetworkError(error)) {
        const stopWaiting = onMissedChanges(() => {
          stopWaiting();
          if (isStillHere()) markReadLate(input).catch(() => {});
        });
        waits.set(seen, stopWaiting);
      }
      throw error;
    }
  }

  async function markReadLate(input: IMarkEntityReadInput) {
    await markRead(input);
    // The unread counts are asked for as soon as the connection is back, perhaps before this arrived.
    await client.refetchQueries({ include: [UserUnreadsQueryDocument] });
  }

  return markRead;
}
