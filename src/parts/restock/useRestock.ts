import { createOnce, type SendableDraft } from "#/data/graphql/late/createOnce";
import { sendInTurn } from "#/data/graphql/late/sendInTurn";
import type { Errand } from "#/data/graphql/Errand";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import type { IRestockPartInput } from "#/data/schema.generated";
import { getFormKey } from "#/data/store/createFormSlice";
import { partForm } from "#/data/store/partForm";
import { showNumber } from "#/i18n/numbers";
import { PartHistoryDocument } from "#/parts/details/PartHistory.generated";
import { type IRestockPartMutation, RestockPartDocument } from "#/parts/restock/RestockPart.generated";
import { useAuthUserRole } from "#/session/AuthUserContext";

/** Gives the function that changes a part's stock, once. */
export function useRestock(draft: SendableDraft) {
  const { user } = useAuthUserRole();
  const [restockPart] = useZLMutation(RestockPartDocument);

  /** All that has happened to the part: the newest tells what came later. Only the person's own restocks have a quantity. */
  async function findChanges(partId: number, errand: Errand, limit: number) {
    const { part } = await errand.query(PartHistoryDocument, {
      id: partId,
      pagination: { limit },
    });
    return (part?.history?.thread?.data ?? []).map((message) => {
      const isOwn = message.__typename === "SystemPartRestockedMessage" && message.author?.id === user?.id;
      const { newValue, oldValue } = (isOwn && message.extraData?.restockQuantity) || {};
      const quantity = Number(newValue ?? 0) - Number(oldValue ?? 0);
      return { id: message.id, quantity, label: showNumber(quantity) };
    });
  }

  return (input: IRestockPartInput): Promise<{ data?: IRestockPartMutation }> => {
    let history: Awaited<ReturnType<typeof findChanges>> = [];
    return createOnce(draft, input, {
      async findAlike({ partId }, errand, limit) {
        history = await findChanges(partId ?? 0, errand, limit);
        return history;
      },
      isAlike: ({ quantity }, { restockQuantity }) => quantity === restockQuantity,
      // The part's form may be sending another quantity, or send one next.
      send: () =>
        sendInTurn(getFormKey(partForm, input.partId ?? 0), (context) =>
          restockPart({ variables: { input }, context }),
        ),
      async edit(made) {
        // An earlier correction may have arrived, too.
        const arrived = history.filter(({ id }) => id >= made.id);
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
