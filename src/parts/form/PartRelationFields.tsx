import { getPlaceName } from "#/data/pickedEntities";
import { IEntityPermissionValue } from "#/data/schema.generated";
import type { PartFormValues } from "#/data/store/partForm";
import { useTexts } from "#/i18n/entityLabels";
import { ObjectCount } from "#/i18n/i18n";
import { getAssetListPicker } from "#/layouts/assets";
import { getLocationListPicker } from "#/layouts/locations";
import { getPartTypePicker } from "#/layouts/parts";
import { getAssigneePicker } from "#/layouts/people";
import { getVendorListMultiPicker } from "#/layouts/vendors";
import { highlightCriticalPart } from "#/parts/types/highlightCriticalPart";
import { CodeField } from "#/parts/shared/codes/CodeField";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentLayout } from "#/platform/navigation/types";
import { useOrganizationFlags } from "#/session/organizationFlags";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { FilesField } from "#/ui/entities/formSections";
import type { FormFields } from "#/ui/entities/getFormFields";
import { RowTextInput } from "#/ui/inputs/RowTextInput";
import { EntityPickSectionRow } from "#/ui/rows/EntityPickSectionRow";
import { ResettableSectionRow } from "#/ui/rows/ResettableSectionRow";
import { Rows } from "#/ui/rows/Rows";
import { SectionSeparator } from "#/ui/rows/Section";

const getNames = (entities: readonly { name: string }[]) => entities.map(({ name }) => name);

/** What kind of part it is, where it lies, what it is for and who looks after it. */
export function PartRelationFields({ fields }: { fields: FormFields<PartFormValues> }) {
  const { t, labels } = useTexts();
  const flags = useOrganizationFlags();
  const canListTeams = useOrganizationPermissions().teams?.list !== IEntityPermissionValue.Deny;
  const { componentId, values, change } = fields;
  const { types, location, assets, teams, vendors } = values;
  const many = { ...labels, count: ObjectCount.MULTIPLE };
  const open = (picker: ComponentLayout) => void navigation.push(componentId, picker);

  const pickTypes = () =>
    open(
      getPartTypePicker({
        pickedValues: types,
        decorateItemText: highlightCriticalPart,
        onPick: (picked) => change({ types: picked }),
      }),
    );
  const pickLocation = () =>
    open(
      getLocationListPicker({
        backButton: " ",
        backToComponentId: componentId,
        singleOnly: true,
        pickedValues: location ? [location] : [],
        onPick: ([picked = null]) => change({ location: picked }),
      }),
    );
  const pickAssets = () =>
    open(
      getAssetListPicker({
        backToComponentId: componentId,
        pickedValues: assets,
        onPick: (picked) => change({ assets: picked }),
      }),
    );
  const pickTeams = () =>
    open(
      getAssigneePicker({
        includeUsers: false,
        canInviteMembers: false,
        pickedValues: teams,
        onPick: (picked) => change({ teams: picked.filter((one) => one.__typename === "Team") }),
      }),
    );
  const pickVendors = () =>
    open(
      getVendorListMultiPicker({
        backButton: " ",
        pickedValues: vendors,
        onPick: (picked) => change({ vendors: picked }),
      }),
    );

  return (
    <>
      <Rows>
        <CodeField fields={fields} kind="PartSku" />
        <EntityPickSectionRow
          label={t("parts::type", many)}
          entities={types.map(({ label }) => label)}
          decorateEntity={highlightCriticalPart}
          emptyText={t("actions.assign")}
          onPress={pickTypes}
        />
        <ResettableSectionRow
          label={labels.location}
          content={getPlaceName(location) || t("actions.assign")}
          hasValue={!!location}
          onPress={pickLocation}
          onReset={() => change({ location: null })}
        />
        <RowTextInput
          placeholder={t("parts::area")}
          value={values.area}
          onChangeText={(area) => change({ area })}
        />
        <EntityPickSectionRow
          label={labels.assets}
          entities={getNames(assets)}
          emptyText={t("actions.assign")}
          onPress={pickAssets}
        />
      </Rows>
      <SectionSeparator />
      <Rows>
        {(canListTeams || teams.length > 0) && (
          <EntityPickSectionRow
            label={t("teams::inCharge", many)}
            entities={getNames(teams)}
            emptyText={t("actions.assign")}
            onPress={pickTeams}
          />
        )}
        {!!flags.vendorModuleEnabled && (
          <EntityPickSectionRow
            label={labels.vendors}
            entities={getNames(vendors)}
            emptyText={t("actions.choose")}
            onPress={pickVendors}
          />
        )}
        <FilesField {...fields.files} />
      </Rows>
    </>
  );
}
