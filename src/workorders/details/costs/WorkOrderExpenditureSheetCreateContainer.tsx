import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { IWorkOrderExpenditureType } from "#/data/schema.generated";
import { workOrderExpenditureForm } from "#/data/store/workOrderExpenditureForm";
import { readCents } from "#/i18n/money";
import { renewCopy } from "#/offline/shared/renewCopy";
import { Analytics } from "#/outside/Analytics";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { getThumbnailAndAttachmentsForEdit } from "#/ui/attachments/attachmentsForMutation";
import { useDraft } from "#/ui/entities/useDraft";
import { useCreateCost } from "#/workorders/details/costs/useCreateCost";
import { WorkOrderExpenditureSheet } from "#/workorders/details/costs/WorkOrderExpenditureSheet";

interface Props {
  workOrderId: number;
  /** Whose cost it is, unless another is chosen. */
  userId?: number;
  onClose: () => void;
}

/** Books a new cost. All screens of a work order share the draft for one person's costs. */
export function WorkOrderExpenditureSheetCreateContainer({ workOrderId, userId, onClose }: Props) {
  const { user, organization } = useAuthUserRole();
  const formId = `${workOrderId}-${userId ?? user?.id}`;
  const { form, onChangeForm, saveDraft } = useDraft(workOrderExpenditureForm, formId);
  // The note goes with the draft, not before: an app that ends in between would book the cost again.
  const create = useCreateCost({ form, onChangeForm: (note) => note.attempt && onChangeForm(note) });

  async function submit(): Promise<boolean> {
    const { type = IWorkOrderExpenditureType.Labor, description, clientAttachments } = form;
    const pending = create({
      workOrderId,
      userId: form.userId ?? userId,
      type,
      cost: readCents(form.cost ?? "") ?? 0,
      description,
      attachments: getThumbnailAndAttachmentsForEdit(clientAttachments).newAttachments,
    });
    const saved = await saveDraft(runSingleMutation(pending, { addsTo: workOrderId }));
    if (saved) {
      const costs = saved.workOrderExpenditure?.workOrder?.expenditureInfo;
      const answer = costs && { expenditureInfo: { ...costs, totalCost: costs.workOrderTotalCost } };
      void renewCopy({ organizationId: organization?.id ?? 0, workOrderId }, { answer });
      Analytics.trackMutation("workOrderExpenditure.create", {
        workOrderExpenditureId: saved.workOrderExpenditure?.id,
        hasDescription: !!description,
        hasUserId: !!(form.userId ?? userId),
      });
    }
    return !!saved;
  }

  return (
    <WorkOrderExpenditureSheet
      form={form}
      defaultForm={{ userId }}
      onChange={onChangeForm}
      onSubmit={submit}
      onClose={onClose}
    />
  );
}
