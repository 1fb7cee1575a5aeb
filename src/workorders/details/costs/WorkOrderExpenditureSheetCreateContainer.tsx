import { showMutationFailure } from "#/data/errors/showMutationFailure";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useWorkOrderExpenditureForm } from "#/data/store/workOrderExpenditureForm";
import { Analytics } from "#/outside/Analytics";
import { useCreateCost } from "#/workorders/details/costs/useCreateCost";
import {
  type CostSheetResult,
  WorkOrderExpenditureSheet,
} from "#/workorders/details/costs/WorkOrderExpenditureSheet";

interface Props {
  workOrderId: number;
  /** Whose cost it is, unless another is chosen. */
  userId?: number;
  show: boolean;
  onClose: () => void;
}

export function WorkOrderExpenditureSheetCreateContainer({ workOrderId, userId, ...sheet }: Props) {
  const { form = {}, onChangeForm } = useWorkOrderExpenditureForm(workOrderId);
  const create = useCreateCost({ form, onChangeForm });

  async function submit(entry: CostSheetResult): Promise<boolean> {
    const pending = create({ ...entry, workOrderId });
    const run = await runSingleMutation(pending);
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
