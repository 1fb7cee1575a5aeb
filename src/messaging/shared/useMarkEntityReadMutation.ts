import { isNetworkError } from "#/data/errors/errorKinds";
import { hearsOfChanges, onMissedChanges } from "#/data/graphql/late/missedChanges";
import { refetchShown } from "#/data/graphql/refetchShown";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import type { IMarkEntityReadInput } from "#/data/schema.generated";
import { MarkEntityReadDocument } from "#/messaging/shared/MarkEntityRead.generated";

/** The functions that stop waiting for a connection, by the entity that was seen. */
const waits = new Map<string, () => void>();

/**
 * Tells the service up to which moment the person has seen something. Without a connection it does so again once there
 * is one, or the entity would stay marked as unread.
 */
export function useMarkEntityReadMutation() {
  const [markEntityRead] = useZLMutation(MarkEntityReadDocument);

  async function markRead(input: IMarkEntityReadInput, isLate = false) {
    const seen = `${input.entityType}${input.entityId}`;
    waits.get(seen)?.();
    try {
      const answer = await markEntityRead({ variables: { input } });
      // Otherwise the service pushes the unread counts. After a gap they are asked for at once, perhaps too early.
      if (isLate || !hearsOfChanges()) void refetchShown("UserUnreadsQuery");
      return answer;
    } catch (error) {
      if (error instanceof Error && isNetworkError(error)) {
        const stopWaiting = onMissedChanges(() => {
          stopWaiting();
          markRead(input, true).catch(() => {});
        });
        waits.set(seen, stopWaiting);
      }
      throw error;
    }
  }

  return (input: IMarkEntityReadInput) => markRead(input);
}
