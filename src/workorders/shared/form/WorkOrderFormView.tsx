/*
 * Lays out the editable rows of a work order and reports edits upward, keeping no state of its
 * own. Draft and defaults are combined once into the shown values that the rows read, while an
 * edit goes out through `onChange` as a partial draft with just the changed field. Attachments
 * take a path of their own, `onAttachmentsChange`, shared by the pictures and the files. The row
 * groups receive one common bundle of props, values and errors.
 */
import type { WorkOrderFormDraft } from "#/data/store/workOrderForm";
import type { AttachmentsUpdate } from "#/data/upload/ClientAttachment";
import { useTexts } from "#/i18n/entityLabels";
import { useEntityTitlePlaceholders } from "#/i18n/useEntityTitlePlaceholders";
import { useOrganizationFlags } from "#/session/organizationFlags";
import { Spacer } from "#/ui/containers/Spacer";
import { CustomFields, DescriptionField, FilesField, NameField } from "#/ui/entities/formSections";
import type { CustomField } from "#/ui/inputs/CustomFieldInput";
import { EntityPickSectionRow } from "#/ui/rows/EntityPickSectionRow";
import { Rows } from "#/ui/rows/Rows";
import { getShownValues } from "#/workorders/shared/form/getShownValues";
import { DateRows, type DateRowsProps } from "#/workorders/shared/form/view/DateRows";
import { EntityRows, type EntityRowsProps } from "#/workorders/shared/form/view/EntityRows";
import { PeopleRows, type PeopleRowsProps } from "#/workorders/shared/form/view/PeopleRows";
import { PicturesField } from "#/workorders/shared/form/view/PicturesField";
import { PriorityField } from "#/workorders/shared/form/view/PriorityField";
import { ProcedureSection, type ProcedureSectionProps } from "#/workorders/shared/form/view/ProcedureSection";
import { RecurrenceRow, type RecurrenceRowProps } from "#/workorders/shared/form/view/RecurrenceRow";
import type { WorkOrderFormErrors } from "#/workorders/shared/form/view/rowProps";

interface Props
  extends ProcedureSectionProps, PeopleRowsProps, DateRowsProps, RecurrenceRowProps, EntityRowsProps {
  /**
   * While editing, this holds just what was changed, so an absent field means untouched rather
   * than empty.
   */
  form: WorkOrderFormDraft;
  defaultForm: WorkOrderFormDraft;
  errors?: WorkOrderFormErrors;
  workOrderCustomFields?: readonly (CustomField & { id: number })[] | null;
  /**
   * Takes a partial draft, such as `{ title }`; whoever handles it must keep the other fields.
   */
  onChange: (changes: WorkOrderFormDraft) => void;
  onAttachmentsChange: (update: AttachmentsUpdate) => void;
  onGoToVendorPick: () => void;
}

/** The fields of a work order, for the caller's `FormScrollView`. A row whose handler is absent is left out. */
export function WorkOrderFormView({
  form,
  errors = {},
  workOrderCustomFields,
  onAttachmentsChange,
  onGoToVendorPick,
  ...props
}: Props) {
  const { t, labels } = useTexts();
  // An empty placeholder also falls back to the translated text, because the name field uses `||`
  // and not `??`.
  const placeholders = useEntityTitlePlaceholders();
  // Decides just whether the vendor row is drawn; vendors in the draft aren't touched when it is
  // off.
  const { vendorModuleEnabled } = useOrganizationFlags();
  const { componentId, defaultForm, onChange } = props;
  const values = getShownValues(form, defaultForm);
  const { clientAttachments = [] } = values;
  // `errors` was taken out of `props` to get its default, so it has to be put back here. `form`
  // stays out: the row groups see the shown values, not the bare draft.
  const rows = { ...props, values, errors };

  // Custom fields are merged id by id, with the draft winning: defaults `{ 7: "a", 8: "b" }` and a
  // draft `{ 8: "c" }` show "a" and "c". Changing 7 to "d" then sends `{ 8: "c", 7: "d" }`, built
  // from the draft alone, so that untouched defaults don't become edits.
  return (
    <>
      <NameField
        componentId={componentId}
        autoFocus={false}
        value={values.title ?? ""}
        placeholder={placeholders.workOrder || t("work-orders-form::placeholder")}
        errorText={errors.title}
        onChangeText={(title) => onChange({ title })}
      />
      <PicturesField
        clientAttachments={clientAttachments}
        thumbnailLocalId={values.thumbnailLocalId}
        errorText={errors.clientAttachments}
        onAttachmentsChange={onAttachmentsChange}
        onChange={onChange}
      />
      <DescriptionField
        value={values.description ?? ""}
        errorText={errors.description}
        onChangeText={(description) => onChange({ description })}
      />
      <CustomFields
        componentId={componentId}
        fields={workOrderCustomFields}
        values={{ ...defaultForm.customFieldValues, ...form.customFieldValues }}
        onChange={(id, value) => onChange({ customFieldValues: { ...form.customFieldValues, [id]: value } })}
      />
      <ProcedureSection {...rows} />
      <Spacer.BackgroundShade />
      <Rows>
        <PeopleRows {...rows} />
        <DateRows {...rows} />
        <RecurrenceRow {...rows} />
      </Rows>
      <Spacer.BackgroundShade />
      <PriorityField
        title={t("componentLabels.priority")}
        priority={values.priority}
        errorText={errors.priority}
        onChange={onChange}
      />
      <Spacer.BackgroundShade />
      <Rows>
        <EntityRows {...rows} />
        <FilesField
          clientAttachments={clientAttachments}
          errorText={errors.clientAttachments}
          onUpdateAttachments={onAttachmentsChange}
        />
        {vendorModuleEnabled && (
          <EntityPickSectionRow
            label={labels.vendors}
            entities={values.vendors?.map(({ name }) => name)}
            emptyText={t("actions.addEntity", { entity: labels.vendors })}
            errorText={errors.vendors}
            onPress={onGoToVendorPick}
          />
        )}
      </Rows>
    </>
  );
}
