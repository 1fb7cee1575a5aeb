import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { watchOrganization } from "#/offline/shared/session";
import { withTimeLimit } from "#/platform/runtime/withTimeLimit";
import { ChangeWorkOrderStatusDocument } from "#/workorders/shared/details/ChangeWorkOrderStatus.generated";

/** In milliseconds. A dead connection must not hold up the next change for ever. */
const LONGEST_WAIT = 60_000;

/** Each work order's latest change, whichever screen has sent it. */
const latest = new Map<number, Promise<unknown>>();

/** Resolves once the work order's earlier changes have been answered. */
async function waitForTurn(workOrderId: number): Promise<void> {
  const maySend = watchOrganization(getCurrentOrganizationId() ?? 0);
  await withTimeLimit(latest.get(workOrderId) ?? Promise.resolve(), LONGEST_WAIT).catch(() => {});
  if (!maySend()) throw new Error("The person has left the organization that this change belongs to.");
}

/** A change shows at once, but leaves only after the one before it was answered: the person's last choice counts. */
export function useChangeWorkOrderStatusMutation() {
  const [mutate] = useZLMutation(ChangeWorkOrderStatusDocument);
  return (options: Parameters<typeof mutate>[0] & { variables: { input: { workOrderId: number } } }) => {
    const { workOrderId } = options.variables.input;
    const change = mutate({ ...options, context: { after: waitForTurn(workOrderId) } });
    latest.set(workOrderId, change);
    return change;
  };
}
