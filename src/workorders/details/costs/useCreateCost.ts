import { createOnce, type SendableDraft } from "#/data/graphql/late/createOnce";
import type { Errand } from "#/data/graphql/Errand";
import { PAGE_SIZE } from "#/data/graphql/pagination";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import type { IWorkOrderExpenditureInput } from "#/data/schema.generated";
import { showCents } from "#/i18n/money";
import { useAuthUserRole } from "#/session/AuthUserContext";
import {
  CreateWorkOrderExpenditureDocument,
  type ICreateWorkOrderExpenditureMutation,
} from "#/workorders/details/costs/CreateWorkOrderExpenditure.generated";
import { EditWorkOrderExpenditureDocument } from "#/workorders/details/costs/overview/EditWorkOrderExpenditure.generated";
import { WorkOrderExpenditureUserDetailsQueryDocument } from "#/workorders/details/costs/overview/WorkOrderExpenditureUserDetailsQuery.generated";

/** Gives the function that books a draft's cost, once. */
export function useCreateCost(draft: SendableDraft) {
  const myId = useAuthUserRole().user?.id;
  const [create] = useZLMutation(CreateWorkOrderExpenditureDocument);
  const [edit] = useZLMutation(EditWorkOrderExpenditureDocument);
  const getFilters = ({ userId = myId }: IWorkOrderExpenditureInput) => ({ userId });

  async function findCosts(input: IWorkOrderExpenditureInput, errand: Errand) {
    const { workOrder } = await errand.query(WorkOrderExpenditureUserDetailsQueryDocument, {
      id: input.workOrderId,
      filters: getFilters(input),
      currentUserPagination: { limit: PAGE_SIZE },
    });
    const costs = workOrder?.currentUserExpenditureInfo?.expenditures?.data ?? [];
    return costs.map(({ id, type, cost }) => ({ id, type, cost, label: showCents(cost ?? 0) }));
  }

  return (input: IWorkOrderExpenditureInput): Promise<{ data?: ICreateWorkOrderExpenditureMutation }> =>
    createOnce(draft, input, {
      findAlike: findCosts,
      isAlike: ({ type, cost }, sent) => type === sent.type && cost === sent.cost,
      send: () =>
        create({
          variables: {
            input: { workOrderExpenditure: input },
            type: input.type,
            filters: getFilters(input),
          },
        }),
      async edit({ id: workOrderExpenditureId }, workOrderExpenditure) {
        const { data } = await edit({
          variables: { input: { workOrderExpenditureId, workOrderExpenditure }, filters: getFilters(input) },
        });
        return data?.editWorkOrderExpenditure;
      },
      toAnswer: (createWorkOrderExpenditure) => ({ data: { createWorkOrderExpenditure } }),
    });
}
