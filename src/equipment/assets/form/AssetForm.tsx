import type { IBaseCustomFieldFragment } from "#/data/fragments/BaseCustomFieldFragment.generated";
import type { AssetFormValues } from "#/data/store/assetForm";
import { EquipmentForm, type FormState, TeamsAndVendors } from "#/equipment/form/EquipmentForm";
import type { EquipmentFields } from "#/equipment/form/getEquipmentFields";
import { useEntityLabels } from "#/i18n/entityLabels";
import { ObjectCount, useTranslation } from "#/i18n/i18n";
import { useEntityTitlePlaceholders } from "#/i18n/titlePlaceholders";
import { CodeField } from "#/parts/shared/codes/CodeField";
import type { CodeOwner } from "#/parts/shared/codes/useFindExistingBarcodeParent";
import { useOrganizationFlags } from "#/session/organizationFlags";
import { Spacer } from "#/ui/containers/Spacer";
import { CustomFields, FilesField } from "#/ui/entities/formSections";
import { EntityPickSectionRow } from "#/ui/rows/EntityPickSectionRow";
import { ResettableSectionRow } from "#/ui/rows/ResettableSectionRow";

interface Props extends FormState {
  fields: EquipmentFields<AssetFormValues>;
  customFields?: readonly IBaseCustomFieldFragment[] | null;
  existingBarcodeParent: CodeOwner | undefined;
  onChange: (changes: Partial<AssetFormValues>) => void;
  onPickLocation: () => void;
  onPickTypes: () => void;
  /** Absent where the asset can have no parent. */
  onPickParent?: () => void;
}

export function AssetForm({
  fields,
  customFields,
  existingBarcodeParent,
  onChange,
  onPickLocation,
  onPickTypes,
  onPickParent,
  ...state
}: Props) {
  const { t } = useTranslation();
  const labels = useEntityLabels();
  const placeholders = useEntityTitlePlaceholders();
  const { barcodeModuleEnabled } = useOrganizationFlags();
  const { componentId, values } = fields;
  const { location, parentAsset } = values;

  return (
    <EquipmentForm
      {...state}
      fields={fields}
      namePlaceholder={placeholders.asset || t("assets::form.assetNamePlaceholder", labels)}
    >
      <Spacer />
      <ResettableSectionRow
        label={labels.location}
        content={location?.name ?? t("assets::form.assignLocation", labels)}
        contentAccent={!!location}
        hasValue={!!location}
        showTopBorder
        onPress={onPickLocation}
        onReset={() => onChange({ location: null })}
      />
      <Spacer.SmallBackgroundShade />
      <CustomFields
        componentId={componentId}
        fields={customFields}
        values={values.customFieldValues}
        onChange={fields.changeCustomField}
      />
      <EntityPickSectionRow
        label={t("assets::details.assetTypes", labels)}
        entities={values.types.map(({ label }) => label)}
        emptyText={t("actions.add")}
        onPress={onPickTypes}
      />
      <TeamsAndVendors
        fields={fields}
        teamsLabel={t("assets::details.teamInCharge", { ...labels, count: ObjectCount.MULTIPLE })}
        showTopBorder
      />
      {barcodeModuleEnabled && (
        <CodeField
          componentId={componentId}
          barcode={values.barcode}
          generateNewBarcode={values.generateNewBarcode}
          existingBarcodeParent={existingBarcodeParent}
          onChange={onChange}
        />
      )}
      <FilesField
        clientAttachments={values.clientAttachments}
        onUpdateAttachments={fields.changeAttachments}
      />
      {onPickParent && (
        <ResettableSectionRow
          label={t("assets::details.parentAsset", labels)}
          content={parentAsset?.name ?? t("assets::actions.assignAsset", labels)}
          contentAccent={!!parentAsset}
          hasValue={!!parentAsset}
          showTopBorder
          onPress={onPickParent}
          onReset={() => onChange({ parentAsset: null })}
        />
      )}
    </EquipmentForm>
  );
}
