import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { getCorrectionId } from "#/data/store/corrections";
import { workOrderExpenditureForm } from "#/data/store/workOrderExpenditureForm";
import { readCents, showCents } from "#/i18n/money";
import { Analytics } from "#/outside/Analytics";
import { getThumbnailAndAttachmentsForEdit } from "#/ui/attachments/attachmentsForMutation";
import { getThumbnailLocalIdAndClientAttachmentsForEdit } from "#/ui/attachments/attachmentsOfForm";
import { useDraft } from "#/ui/entities/useDraft";
import { type MergedQuery, useMergedDraft } from "#/ui/entities/useMergedDraft";
import { EditWorkOrderExpenditureDocument } from "#/workorders/details/costs/overview/EditWorkOrderExpenditure.generated";
import type { IWorkOrderExpenditureUserDetailsQuery } from "#/workorders/details/costs/overview/WorkOrderExpenditureUserDetailsQuery.generated";
import type { IWorkOrderExpenditureFragment } from "#/workorders/details/costs/WorkOrderExpenditure.generated";
import { WorkOrderExpenditureSheet } from "#/workorders/details/costs/WorkOrderExpenditureSheet";

interface Props {
  expenditure: IWorkOrderExpenditureFragment;
  /** The list that holds it. */
  query: MergedQuery<IWorkOrderExpenditureUserDetailsQuery>;
  onEdited: () => unknown;
  onClose: () => void;
}

const toForm = (expenditure: IWorkOrderExpenditureFragment) => ({
  userId: expenditure.user?.id,
  type: expenditure.type,
  cost: expenditure.cost ? showCents(expenditure.cost) : "",
  description: expenditure.description?.text ?? "",
  clientAttachments: getThumbnailLocalIdAndClientAttachmentsForEdit(expenditure).clientAttachments,
});

export function WorkOrderExpenditureSheetEditContainer({ expenditure, query, onEdited, onClose }: Props) {
  const { id: workOrderExpenditureId } = expenditure;
  const workOrderId = query.data?.workOrder?.id;
  const formId = getCorrectionId(workOrderId, workOrderExpenditureId);
  const { saveDraft, ...draft } = useDraft(workOrderExpenditureForm, formId);
  const [edit] = useZLMutation(EditWorkOrderExpenditureDocument);
  const { form, onChangeForm, sendMerged } = useMergedDraft(draft, query, ({ workOrder }) => {
    const costs = workOrder?.currentUserExpenditureInfo?.expenditures?.data;
    const latest = costs?.find(({ id }) => id === workOrderExpenditureId);
    return latest && toForm(latest);
  });

  async function submit(): Promise<boolean> {
    const pending = sendMerged(({ userId, type, cost, description, clientAttachments }) =>
      edit({
        variables: {
          input: {
            workOrderExpenditureId,
            workOrderExpenditure: {
              userId,
              type,
              cost: cost === undefined ? undefined : readCents(cost),
              description,
              attachments: getThumbnailAndAttachmentsForEdit(clientAttachments).newAttachments,
            },
          },
          filters: { userId: userId ?? expenditure.user?.id },
        },
      }),
    );
    const saved = await saveDraft(runSingleMutation(pending, { addsTo: workOrderId }));
    if (saved) {
      Analytics.trackMutation("workOrderExpenditure.edit", { workOrderExpenditureId });
      onEdited();
    }
    return !!saved;
  }

  return (
    <WorkOrderExpenditureSheet
      isEditing
      form={form}
      defaultForm={toForm(expenditure)}
      onChange={onChangeForm}
      onSubmit={submit}
      onClose={onClose}
    />
  );
}
