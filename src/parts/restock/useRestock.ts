import { createOnce, type SendableDraft } from "#/data/graphql/late/createOnce";
import type { Errand } from "#/data/graphql/Errand";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import type { IRestockPartInput } from "#/data/schema.generated";
import { PartHistoryDocument } from "#/parts/details/PartHistory.generated";
import { type IRestockPartMutation, RestockPartDocument } from "#/parts/restock/RestockPart.generated";
import { useAuthUserRole } from "#/session/AuthUserContext";

/** Gives the function that changes a part's stock, once. */
export function useRestock(draft: SendableDraft) {
  const { user } = useAuthUserRole();
  const [restockPart] = useZLMutation(RestockPartDocument);

  /** The person's own ones, newest first. */
  async function findRestocks(partId: number, errand: Errand, limit: number) {
    const { part } = await errand.query(PartHistoryDocument, {
      id: partId,
      pagination: { limit },
    });
    return (part?.history?.thread?.data ?? []).flatMap((message) => {
      if (message.__typename !== "SystemPartRestockedMessage" || message.author?.id !== user?.id) return [];
      const { newValue, oldValue } = message.extraData?.restockQuantity ?? {};
      return { id: message.id, quantity: Number(newValue) - Number(oldValue) };
    });
  }

  return (input: IRestockPartInput): Promise<{ data?: IRestockPartMutation }> => {
    let restocks: Awaited<ReturnType<typeof findRestocks>> = [];
    return createOnce(draft, input, {
      async findAlike({ partId }, errand, limit) {
        restocks = await findRestocks(partId ?? 0, errand, limit);
        return restocks;
      },
      isAlike: ({ quantity }, { restockQuantity }) => quantity === restockQuantity,
      send: () => restockPart({ variables: { input } }),
      async edit(made) {
        // An earlier correction may have arrived, too.
        const arrived = restocks.filter(({ id }) => id >= made.id);
        const restockQuantity =
          (input.restockQuantity ?? 0) - arrived.reduce((sum, { quantity }) => sum + quantity, 0);
        if (restockQuantity === 0) return { success: true };
        const { data } = await restockPart({ variables: { input: { ...input, restockQuantity } } });
        return data?.restockPart;
      },
      toAnswer: (outcome) => ({ data: { restockPart: outcome } }),
    });
  };
}
