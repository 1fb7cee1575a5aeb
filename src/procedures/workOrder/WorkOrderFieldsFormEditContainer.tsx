import { useApolloClient } from "@apollo/client/react";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { ICopyTemplateType, type IFormRowInput } from "#/data/schema.generated";
import { useTexts } from "#/i18n/entityLabels";
import { makeDoneButton } from "#/layouts/buttons";
import { getFormTemplateDetails } from "#/layouts/procedures";
import { navigation } from "#/platform/navigation/navigation";
import type { SelectedEntityIds } from "#/procedures/editor/editorProps";
import { FormTemplateFormBuilder } from "#/procedures/editor/FormTemplateFormBuilder";
import { useLiveEditing } from "#/procedures/editor/hosts/useLiveEditing";
import { lacksMeter } from "#/procedures/editor/itemRules";
import { useCopyFormToTemplate } from "#/procedures/templates/operations/mutations";
import { ArchiveWorkOrderFormRowDocument } from "#/procedures/workOrder/ArchiveWorkOrderFormRow.generated";
import { EditWorkOrderFormTitleDocument } from "#/procedures/workOrder/EditWorkOrderFormTitle.generated";
import { UpsertWorkOrderFormRowDocument } from "#/procedures/workOrder/UpsertWorkOrderFormRow.generated";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";
import { useActions } from "#/ui/sheets/useActions";
import type { DetailedWorkOrder } from "#/workorders/shared/data/details/useWorkOrderDetailsQuery";
import { WorkOrderDetailsDocument } from "#/workorders/shared/data/details/WorkOrderDetails.generated";
import type { IWorkOrderDetailsFieldsFragment } from "#/workorders/shared/data/details/WorkOrderDetailsFieldsFragment.generated";
import { getEditingId } from "#/workorders/shared/whenProcedureSaved";

interface Props {
  componentId: string;
  workOrder: DetailedWorkOrder;
  procedure: IWorkOrderDetailsFieldsFragment;
  selectedEntityIds: SelectedEntityIds;
}

export function WorkOrderFieldsFormEditContainer({
  componentId,
  workOrder,
  procedure,
  selectedEntityIds,
}: Props) {
  const { t, labels } = useTexts();
  const canCreateTemplates = useOrganizationPermissions().procedureTemplates?.create;
  const showActions = useActions();
  const [upsertRow] = useZLMutation(UpsertWorkOrderFormRowDocument);
  const [archiveRow] = useZLMutation(ArchiveWorkOrderFormRowDocument);
  const [editTitle] = useZLMutation(EditWorkOrderFormTitleDocument);
  const copyToTemplate = useCopyFormToTemplate(procedure.title);
  const client = useApolloClient();
  const { submit } = useSubmission({ locksScreen: true });
  const formId = procedure.id;

  /** With another kind or attachment, a row is no longer the template's. An attachment left out counts as removed. */
  function detachIfChanged(row: IFormRowInput): IFormRowInput {
    const saved = procedure.rows.find(({ id }) => id === row.id);
    const differs = saved && (!row.attachment !== !saved.attachment || (row.type && row.type !== saved.type));
    return differs ? { ...row, formTemplateRowId: null } : row;
  }

  const { banner, finishEditing, undecided, editing } = useLiveEditing(procedure, {
    draftId: getEditingId(formId),
    titleSavedText: t("procedures-form::toast.titleSaved"),
    limitsTexts: true,
    findError: (changes) => (lacksMeter(changes) ? t("procedures-form::errors.meter", labels) : undefined),
    saveRow: ({ row, index }) =>
      runSingleMutation(upsertRow({ variables: { formId, input: { row: detachIfChanged(row), index } } }), {
        requires: "row",
        onError: null,
      }),
    async load() {
      const { data } = await client.query({
        query: WorkOrderDetailsDocument,
        variables: { id: workOrder.id },
        fetchPolicy: "network-only",
      });
      return data?.workOrder?.form;
    },
    removeRow: (rowId) => runSingleMutation(archiveRow({ variables: { formId, rowId } }), { onError: null }),
    saveText: (text) => runSingleMutation(editTitle({ variables: { formId, ...text } }), { onError: null }),
    moveRow: (input) => runSingleMutation(upsertRow({ variables: { formId, input } }), { onError: null }),
  });

  async function saveAsTemplate() {
    // The service copies what it has.
    const { ofTexts, ofFields } = await finishEditing();
    const errors = [...ofTexts, ...ofFields];
    if (errors.length > 0) return showErrorAlert(errors);
    const input = { fromId: formId, fromType: ICopyTemplateType.WorkOrderForm };
    const run = await runSingleMutation(copyToTemplate(input), { requires: "form" });
    if (run.success && run.data.form)
      await navigation.push(componentId, getFormTemplateDetails(run.data.form.id));
  }

  const showOptions = () =>
    showActions([
      { text: t("procedures-form::actions.saveAsTemplate"), onPress: () => void submit(saveAsTemplate) },
    ]);

  function finish() {
    void finishEditing();
    showErrorAlert(undecided);
    void navigation.pop(componentId);
  }
  useNavigationButtonPress(finish, componentId, "SubmitWorkOrderFieldsForm");

  return (
    <BannerContainer banner={banner}>
      <FormTemplateFormBuilder
        {...editing}
        componentId={componentId}
        mode="edit"
        insideTemplate={false}
        selectedEntityIds={selectedEntityIds}
        getSubmitButton={() => makeDoneButton("SubmitWorkOrderFieldsForm")}
        onShowMoreOptions={canCreateTemplates ? showOptions : undefined}
      />
    </BannerContainer>
  );
}
