import { createOnce, type SendableDraft } from "#/data/graphql/late/createOnce";
import type { Errand } from "#/data/graphql/Errand";
import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import type { IRestockPartInput } from "#/data/schema.generated";
import { PartHistoryDocument } from "#/parts/details/PartHistory.generated";
import { type IRestockPartMutation, RestockPartDocument } from "#/parts/restock/RestockPart.generated";
import { useAuthUserRole } from "#/session/AuthUserContext";

/** Gives the function that changes a part's stock, once. */
export function useRestock(draft: SendableDraft) {
  const { user } = useAuthUserRole();
  const [restockPart] = useZLMutation(RestockPartDocument);

  async function findAlike({ partId, restockQuantity }: IRestockPartInput, errand: Errand) {
    const { part } = await errand.query(PartHistoryDocument, {
      id: partId ?? 0,
      pagination: { limit: ZL_PAGINATION_LIMIT.VERY_SMALL },
    });
    return (part?.history?.thread?.data ?? []).filter((message) => {
      if (message.__typename !== "SystemPartRestockedMessage" || message.author?.id !== user?.id)
        return false;
      const { newValue, oldValue } = message.extraData?.restockQuantity ?? {};
      return Number(newValue) - Number(oldValue) === restockQuantity;
    });
  }

  return (input: IRestockPartInput): Promise<{ data?: IRestockPartMutation }> =>
    createOnce(draft, input, {
      findAlike,
      send: () => restockPart({ variables: { input } }),
      async edit(_, _changes, sent) {
        const restockQuantity = (input.restockQuantity ?? 0) - (sent.restockQuantity ?? 0);
        if (restockQuantity === 0) return { success: true };
        const { data } = await restockPart({ variables: { input: { ...input, restockQuantity } } });
        return data?.restockPart;
      },
      toAnswer: (outcome) => ({ data: { restockPart: outcome } }),
    });
}
