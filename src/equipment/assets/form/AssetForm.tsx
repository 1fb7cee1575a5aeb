import type { IBaseCustomFieldFragment } from "#/data/fragments/BaseCustomFieldFragment.generated";
import { getPlaceName } from "#/data/pickedEntities";
import type { AssetFormValues } from "#/data/store/assetForm";
import { TeamsAndVendors } from "#/equipment/form/TeamsAndVendors";
import { useTexts } from "#/i18n/entityLabels";
import { ObjectCount } from "#/i18n/i18n";
import { useEntityTitlePlaceholders } from "#/i18n/useEntityTitlePlaceholders";
import { CodeField } from "#/parts/shared/codes/CodeField";
import { Spacer } from "#/ui/containers/Spacer";
import { EntityForm, type EntityFormState } from "#/ui/entities/EntityForm";
import { CustomFields, DescriptionField, FilesField } from "#/ui/entities/formSections";
import type { FormFields } from "#/ui/entities/getFormFields";
import { EntityPickSectionRow } from "#/ui/rows/EntityPickSectionRow";
import { ResettableSectionRow } from "#/ui/rows/ResettableSectionRow";
import { Rows } from "#/ui/rows/Rows";

interface Props extends EntityFormState {
  fields: FormFields<AssetFormValues>;
  customFields?: readonly IBaseCustomFieldFragment[] | null;
  onPickLocation: () => void;
  onPickTypes: () => void;
  /** Absent where the asset can have no parent. */
  onPickParent?: () => void;
  onRemoveParent: () => void;
}

export function AssetForm({
  fields,
  customFields,
  onPickLocation,
  onPickTypes,
  onPickParent,
  onRemoveParent,
  ...state
}: Props) {
  const { t, labels } = useTexts();
  const placeholders = useEntityTitlePlaceholders();
  const { values, change } = fields;
  const { location, parentAsset } = values;

  return (
    <EntityForm
      {...state}
      fields={fields}
      namePlaceholder={placeholders.asset || t("assets::form.assetNamePlaceholder", labels)}
    >
      <DescriptionField value={values.description} onChangeText={(description) => change({ description })} />
      <Spacer />
      <Spacer.SmallBackgroundShade />
      <ResettableSectionRow
        label={labels.location}
        content={getPlaceName(location) || t("assets::form.assignLocation", labels)}
        contentAccent={!!location}
        hasValue={!!location}
        onPress={onPickLocation}
        onReset={() => change({ location: null })}
      />
      <Spacer.SmallBackgroundShade />
      <CustomFields {...fields.customValues} fields={customFields} />
      <Rows>
        <EntityPickSectionRow
          label={t("assets::details.assetTypes", labels)}
          entities={values.types.map(({ label }) => label)}
          emptyText={t("actions.add")}
          onPress={onPickTypes}
        />
        <TeamsAndVendors
          fields={fields}
          teamsLabel={t("assets::details.teamInCharge", { ...labels, count: ObjectCount.MULTIPLE })}
        />
        <CodeField fields={fields} kind="Asset" />
        <FilesField {...fields.files} />
        {onPickParent && (
          <ResettableSectionRow
            label={t("assets::details.parentAsset", labels)}
            content={parentAsset?.name ?? t("assets::actions.assignAsset", labels)}
            contentAccent={!!parentAsset}
            hasValue={!!parentAsset}
            onPress={onPickParent}
            onReset={onRemoveParent}
          />
        )}
      </Rows>
      <Spacer.SmallBackgroundShade />
    </EntityForm>
  );
}
