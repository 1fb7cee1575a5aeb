import { IWorkOrderExpenditureType } from "#/data/schema.generated";
import type { FormUpdate } from "#/data/store/createFormSlice";
import type { WorkOrderExpenditureForm } from "#/data/store/workOrderExpenditureForm";
import type { AttachmentsUpdate } from "#/data/upload/ClientAttachment";
import { useTranslation } from "#/i18n/i18n";
import { readCents } from "#/i18n/money";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { isPermissionAllowed, useOrganizationPermissions } from "#/session/organizationPermissions";
import { pickValue } from "#/ui/pickers/pickValue";
import { SingleListPicker } from "#/ui/pickers/SingleListPicker";
import { BOTTOM_SHEET_HEIGHTS } from "#/ui/sheets/sheetMeasures";
import { ExpenditureInputs } from "#/workorders/details/costs/ExpenditureInputs";
import {
  getExpenditureTypeLabel2,
  WORK_ORDER_EXPENDITURE_TYPES,
} from "#/workorders/details/costs/expenditureTypes";
import { EntrySheet } from "#/workorders/details/entries/EntrySheet";

interface Props {
  /** What the person has changed. */
  form: Partial<WorkOrderExpenditureForm>;
  /** Shown where nothing was changed. */
  defaultForm: Partial<WorkOrderExpenditureForm>;
  isEditing?: boolean;
  onChange: (update: FormUpdate<WorkOrderExpenditureForm>) => void;
  /** Says whether it was taken. */
  onSubmit: () => Promise<boolean>;
  onClose: () => void;
}

export function WorkOrderExpenditureSheet({
  form,
  defaultForm,
  isEditing = false,
  onChange,
  onSubmit,
  onClose,
}: Props) {
  const { t } = useTranslation();
  const mayPickUser = isPermissionAllowed(useOrganizationPermissions().workOrderExpenditures?.create);
  const myId = useAuthUserRole().user?.id;
  const userId = pickValue(form, defaultForm, "userId", mayPickUser ? undefined : myId);
  const type = pickValue(form, defaultForm, "type", IWorkOrderExpenditureType.Labor);
  const cost = pickValue(form, defaultForm, "cost", "");
  const clientAttachments = pickValue(form, defaultForm, "clientAttachments", []);
  const updateAttachments = (update: AttachmentsUpdate) =>
    onChange((draft) => {
      const held = draft.clientAttachments ?? defaultForm.clientAttachments ?? [];
      const next = update(held);
      return next === held ? {} : { clientAttachments: next };
    });

  return (
    <EntrySheet
      titles={{
        UserSelect: t(isEditing ? "work-orders-expenditures::actions.changeUser" : "actions.selectUser"),
        TypeSelect: t(
          isEditing
            ? "work-orders-expenditures::actions.changeCostCategory"
            : "work-orders-expenditures::actions.selectCostCategory",
        ),
        Inputs: t(isEditing ? "actions.editCost" : "actions.addCost"),
      }}
      firstStep="TypeSelect"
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
          onPick={(id) => onChange({ type: WORK_ORDER_EXPENDITURE_TYPES[id] })}
        />
      }
      typeHeight={BOTTOM_SHEET_HEIGHTS.DEFAULT}
      // Whoever may not see the amount corrects the rest, and leaves it alone.
      isValid={(isEditing && form.cost === undefined) || readCents(cost) !== undefined}
      attachments={clientAttachments}
      onPickUser={(userId) => onChange({ userId })}
      onSubmit={onSubmit}
      onClose={onClose}
    >
      <ExpenditureInputs
        cost={cost}
        isCostChanged={form.cost !== undefined}
        description={pickValue(form, defaultForm, "description", "")}
        clientAttachments={clientAttachments}
        onChange={onChange}
        onUpdateAttachments={updateAttachments}
      />
    </EntrySheet>
  );
}
