import { useState } from "react";
import { Keyboard } from "react-native";
import { refetchShown } from "#/data/graphql/refetchShown";
import { IWorkOrderPriority, IWorkOrderStatus } from "#/data/schema.generated";
import type { FormUpdate, Held } from "#/data/store/createFormSlice";
import type { AttachedProcedure, WorkOrderFormDraft } from "#/data/store/workOrderForm";
import { useTexts } from "#/i18n/entityLabels";
import { useDemoModeStop } from "#/onboarding/shared/useDemoModeStop";
import { getFormTemplateListPicker } from "#/layouts/procedures";
import { showAlert } from "#/platform/controls/showAlert";
import { navigation } from "#/platform/navigation/navigation";
import { useAppearance } from "#/platform/navigation/useAppearance";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { getThumbnailLocalIdAndClientAttachmentsForFormChange } from "#/ui/attachments/attachmentsOfForm";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { KeyboardAvoidingWrapper } from "#/ui/inputs/KeyboardAvoidingWrapper";
import { type DateSheet, DateSheets } from "#/workorders/shared/form/schedule/DateSheets";
import { useWorkOrderSubmit } from "#/workorders/shared/form/useWorkOrderSubmit";
import type { Occurrence } from "#/workorders/shared/form/formatRepeatableWorkOrderTitle";
import { getShownValues } from "#/workorders/shared/form/getShownValues";
import { useOrganizationWorkOrderCustomFieldsQuery } from "#/workorders/shared/form/useOrganizationWorkOrderCustomFieldsQuery";
import { useWorkOrderPickers } from "#/workorders/shared/form/useWorkOrderPickers";
import { WorkOrderFormView } from "#/workorders/shared/form/WorkOrderFormView";

const NEW_WORK_ORDER: WorkOrderFormDraft = {
  status: IWorkOrderStatus.Open,
  priority: IWorkOrderPriority.None,
};

interface Props {
  componentId: string;
  mode: "create" | "edit";
  form: Held<WorkOrderFormDraft>;
  defaultForm?: WorkOrderFormDraft;
  canSelectRequester: boolean;
  canEditProcedure: boolean;
  defaultNoCopyPartOnRecurring?: boolean;
  nextWorkOrder?: Occurrence | null;
  lastWorkOrder?: Occurrence | null;
  onChange: (update: FormUpdate<WorkOrderFormDraft>) => void;
  /** Sends, tells a failure, and closes the form after a success. */
  onSubmit: () => Promise<unknown>;
  onTemplateFormPick: (procedure: AttachedProcedure) => void;
  onGoToFormBuilder: () => void;
  /** Absent where the procedure has to stay. */
  onDetachProcedure?: () => void;
}

/** What creating and editing share. The screens own the draft and the mutation. */
export function WorkOrderFormContainer({
  defaultForm = NEW_WORK_ORDER,
  nextWorkOrder,
  onSubmit,
  onTemplateFormPick,
  onDetachProcedure,
  ...props
}: Props) {
  const { componentId, mode, form, onChange } = props;
  const { t, labels } = useTexts();
  const { workOrders } = useOrganizationPermissions();
  const { data } = useOrganizationWorkOrderCustomFieldsQuery();
  const [sheet, setSheet] = useState<DateSheet>();
  /** Back with the next due date: many clear one only to set another. */
  const [cleared, setCleared] = useState<WorkOrderFormDraft>();

  const values = getShownValues(form, defaultForm);
  const canSelectRequester = props.canSelectRequester && !!workOrders?.selectRequester;
  const pickers = useWorkOrderPickers({ ...props, defaultForm });
  const { banner, errors } = useWorkOrderSubmit({
    componentId,
    values,
    isEdit: mode === "edit",
    isDone: defaultForm.status === IWorkOrderStatus.Done,
    canSelectRequester,
    canEditProcedure: props.canEditProcedure,
    onSubmit,
  });

  useDemoModeStop(componentId, "workOrders");
  useAppearance(componentId, {
    // An outdated requirement would keep the person from saving. Without an answer the known ones stay.
    onAppear: () =>
      void refetchShown(
        "OrganizationFlagsProviderQuery",
        "RequiredFieldsProviderQuery",
        "WorkOrderFormEntitiesQuery",
      ),
  });

  const confirmDetach = () =>
    showAlert(
      t("titles.confirm"),
      t("work-orders-form::confirmDetachProcedure", { procedure: labels.procedure.toLowerCase() }),
      [
        { text: t("actions.cancel"), style: "cancel" },
        { text: t("actions.remove"), style: "destructive", onPress: onDetachProcedure },
      ],
    );

  function clearDueDate() {
    const { recurrence, startHoursFromDueDate } = values;
    setCleared({ recurrence, startHoursFromDueDate });
    onChange({ dueDate: null, recurrence: null, startHoursFromDueDate: -1 });
  }

  function openSheet(name: DateSheet) {
    Keyboard.dismiss();
    setSheet(name);
  }

  return (
    <BannerContainer banner={banner}>
      <KeyboardAvoidingWrapper>
        <FormScrollView backgroundColor="backgroundDefault">
          <WorkOrderFormView
            {...props}
            {...pickers}
            defaultForm={defaultForm}
            errors={errors}
            canSelectRequester={canSelectRequester}
            workOrderCustomFields={data?.me?.organization?.workOrderCustomFields}
            onAttachmentsChange={(update) =>
              onChange((old) =>
                getThumbnailLocalIdAndClientAttachmentsForFormChange(old, defaultForm, update),
              )
            }
            onDetachProcedure={onDetachProcedure && confirmDetach}
            onGoToFormTemplatePick={() =>
              void navigation.push(
                componentId,
                getFormTemplateListPicker({ backButton: " ", onPick: onTemplateFormPick }),
              )
            }
            onToggleDueDate={() => openSheet("dueDate")}
            onResetDueDate={clearDueDate}
            onToggleStartDate={() => openSheet("startDate")}
            onToggleRecurrence={() => openSheet("recurrence")}
          />
        </FormScrollView>
      </KeyboardAvoidingWrapper>
      <DateSheets
        componentId={componentId}
        shown={sheet}
        values={values}
        cleared={cleared}
        nextWorkOrder={nextWorkOrder}
        onChange={onChange}
        onClose={() => setSheet(undefined)}
      />
    </BannerContainer>
  );
}
