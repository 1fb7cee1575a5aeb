import { showMutationFailure } from "#/data/errors/showMutationFailure";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { Analytics } from "#/outside/Analytics";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { CreateWorkOrderExpenditureDocument } from "#/workorders/details/costs/CreateWorkOrderExpenditure.generated";
import {
  type CostSheetResult,
  WorkOrderExpenditureSheet,
} from "#/workorders/details/costs/WorkOrderExpenditureSheet";

interface Props {
  componentId: string;
  workOrderId: number;
  /** Whose cost it is, unless another is chosen. */
  userId?: number;
  show: boolean;
  onClose: () => void;
}

export function WorkOrderExpenditureSheetCreateContainer({
  componentId,
  workOrderId,
  userId,
  ...sheet
}: Props) {
  const [create] = useZLMutation(CreateWorkOrderExpenditureDocument);
  const myId = useAuthUserRole().user?.id;

  async function submit(entry: CostSheetResult): Promise<boolean> {
    const variables = {
      input: { workOrderExpenditure: { ...entry, workOrderId } },
      type: entry.type,
      filters: { userId: entry.userId ?? myId },
    };
    const run = await runSingleMutation(componentId, "createWorkOrderExpenditure", create({ variables }));
    if (run.success)
      Analytics.trackMutation("workOrderExpenditure.create", {
        workOrderExpenditureId: run.data.workOrderExpenditure?.id,
        hasDescription: !!entry.description,
        hasUserId: !!entry.userId,
      });
    else showMutationFailure(run);
    return run.success;
  }

  return (
    <WorkOrderExpenditureSheet {...sheet} formId={workOrderId} defaultForm={{ userId }} onSubmit={submit} />
  );
}
