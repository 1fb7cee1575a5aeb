import { showMutationFailure } from "#/data/errors/showMutationFailure";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { showCents } from "#/i18n/money";
import { Analytics } from "#/outside/Analytics";
import { getThumbnailLocalIdAndClientAttachmentsForEdit } from "#/ui/attachments/attachmentsOfForm";
import { EditWorkOrderExpenditureDocument } from "#/workorders/details/costs/overview/EditWorkOrderExpenditure.generated";
import type { IWorkOrderExpenditureFragment } from "#/workorders/details/costs/WorkOrderExpenditure.generated";
import {
  type CostSheetResult,
  WorkOrderExpenditureSheet,
} from "#/workorders/details/costs/WorkOrderExpenditureSheet";

interface Props {
  expenditure: IWorkOrderExpenditureFragment;
  onEdited: () => unknown;
  onClose: () => void;
}

export function WorkOrderExpenditureSheetEditContainer({ expenditure, onEdited, onClose }: Props) {
  const { id: workOrderExpenditureId, user, type, cost, description } = expenditure;
  const [edit] = useZLMutation(EditWorkOrderExpenditureDocument);

  async function submit(workOrderExpenditure: CostSheetResult): Promise<boolean> {
    const variables = {
      input: { workOrderExpenditureId, workOrderExpenditure },
      filters: { userId: workOrderExpenditure.userId },
    };
    const run = await runSingleMutation(edit({ variables }));
    if (run.success) {
      Analytics.trackMutation("workOrderExpenditure.edit", { workOrderExpenditureId });
      onEdited();
    } else showMutationFailure(run);
    return run.success;
  }

  return (
    <WorkOrderExpenditureSheet
      show
      isEditing
      formId={`edit-${workOrderExpenditureId}`}
      defaultForm={{
        userId: user?.id,
        type,
        cost: cost ? showCents(cost) : "",
        description: description?.text ?? "",
        clientAttachments: getThumbnailLocalIdAndClientAttachmentsForEdit(expenditure).clientAttachments,
      }}
      onSubmit={submit}
      onClose={onClose}
    />
  );
}
