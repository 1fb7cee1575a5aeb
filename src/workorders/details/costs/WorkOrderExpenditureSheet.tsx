import { type IAttachmentInput, IWorkOrderExpenditureType } from "#/data/schema.generated";
import type { FormId } from "#/data/store/createFormSlice";
import {
  useWorkOrderExpenditureForm,
  type WorkOrderExpenditureForm,
} from "#/data/store/workOrderExpenditureForm";
import type { AttachmentsUpdate } from "#/data/upload/ClientAttachment";
import { useTranslation } from "#/i18n/i18n";
import { readCents } from "#/i18n/money";
import { isPermissionAllowed, useOrganizationPermissions } from "#/session/organizationPermissions";
import { getThumbnailAndAttachmentsForEdit } from "#/ui/attachments/attachmentsForMutation";
import { pickValue } from "#/ui/pickers/pickValue";
import { SingleListPicker } from "#/ui/pickers/SingleListPicker";
import { BOTTOM_SHEET_HEIGHTS } from "#/ui/sheets/sheetMeasures";
import { ExpenditureInputs } from "#/workorders/details/costs/ExpenditureInputs";
import {
  getExpenditureTypeLabel2,
  WORK_ORDER_EXPENDITURE_TYPES,
} from "#/workorders/details/costs/expenditureTypes";
import { EntrySheet } from "#/workorders/details/entries/EntrySheet";

type Form = Partial<WorkOrderExpenditureForm>;

/** What the person has changed, with the category and the amount in cents. */
export interface CostSheetResult extends Pick<Form, "userId" | "description"> {
  type: IWorkOrderExpenditureType;
  cost: number;
  attachments?: IAttachmentInput[];
}

interface Props {
  /** Names the draft. */
  formId: FormId;
  show: boolean;
  /** Shown where nothing was changed. */
  defaultForm: Form;
  isEditing?: boolean;
  /** Says whether it was taken. */
  onSubmit: (result: CostSheetResult) => Promise<boolean>;
  onClose: () => void;
}

export function WorkOrderExpenditureSheet({
  formId,
  show,
  defaultForm,
  isEditing = false,
  onSubmit,
  onClose,
}: Props) {
  const { t } = useTranslation();
  const { form = {}, onChangeForm } = useWorkOrderExpenditureForm(formId);
  const mayPickUser = isPermissionAllowed(useOrganizationPermissions().workOrderExpenditures?.create);
  const userId = pickValue(form, defaultForm, "userId", undefined);
  const type = pickValue(form, defaultForm, "type", IWorkOrderExpenditureType.Labor);
  const cost = pickValue(form, defaultForm, "cost", "");
  const cents = readCents(cost);
  const clientAttachments = pickValue(form, defaultForm, "clientAttachments", []);
  const startWith = (known?: number) => (mayPickUser && !known ? "UserSelect" : "TypeSelect");

  async function submit(): Promise<boolean> {
    if (cents === undefined) return false;
    const { newAttachments: attachments } = getThumbnailAndAttachmentsForEdit(form.clientAttachments);
    return onSubmit({
      userId,
      type,
      cost: cents,
      description: form.description,
      attachments,
    });
  }

  const updateAttachments = (update: AttachmentsUpdate) =>
    onChangeForm((draft) => {
      const held = draft.clientAttachments ?? defaultForm.clientAttachments ?? [];
      const next = update(held);
      return next === held ? {} : { clientAttachments: next };
    });

  return (
    <EntrySheet
      show={show}
      titles={{
        UserSelect: t(isEditing ? "work-orders-expenditures::actions.changeUser" : "actions.selectUser"),
        TypeSelect: t(
          isEditing
            ? "work-orders-expenditures::actions.changeCostCategory"
            : "work-orders-expenditures::actions.selectCostCategory",
        ),
        Inputs: t(isEditing ? "actions.editCost" : "actions.addCost"),
      }}
      firstStep={startWith(userId)}
      stepAfterReset={startWith(defaultForm.userId)}
      mayPickUser={mayPickUser}
      userId={userId}
      userHeight={BOTTOM_SHEET_HEIGHTS.MAX}
      typePicker={
        <SingleListPicker
          list={WORK_ORDER_EXPENDITURE_TYPES.map((each, id) => ({
            id,
            text: getExpenditureTypeLabel2({ t }, each),
          }))}
          selectedId={WORK_ORDER_EXPENDITURE_TYPES.indexOf(type)}
          canBeNotSelected={false}
          allowCompact
          onPick={(id) => onChangeForm({ type: WORK_ORDER_EXPENDITURE_TYPES[id] })}
        />
      }
      typeHeight={BOTTOM_SHEET_HEIGHTS.DEFAULT}
      isValid={cents !== undefined}
      attachments={clientAttachments}
      onPickUser={(userId) => onChangeForm({ userId })}
      onSubmit={submit}
      onRestore={() => onChangeForm((held) => ({ ...form, ...held }))}
      onClose={() => {
        onChangeForm(null);
        onClose();
      }}
    >
      <ExpenditureInputs
        cost={cost}
        isCostChanged={form.cost !== undefined}
        description={pickValue(form, defaultForm, "description", "")}
        clientAttachments={clientAttachments}
        onChange={onChangeForm}
        onUpdateAttachments={updateAttachments}
      />
    </EntrySheet>
  );
}
