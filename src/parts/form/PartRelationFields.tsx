import { IEntityPermissionValue } from "#/data/schema.generated";
import type { PartFormValues } from "#/data/store/partForm";
import { useEntityLabels } from "#/i18n/entityLabels";
import { ObjectCount, useTranslation } from "#/i18n/i18n";
import { getAssetListPicker } from "#/layouts/assets";
import { getLocationListPicker } from "#/layouts/locations";
import { getPartTypePicker } from "#/layouts/parts";
import { getAssigneePicker } from "#/layouts/people";
import { getVendorListMultiPicker } from "#/layouts/vendors";
import { highlightCriticalPart } from "#/parts/types/highlightCriticalPart";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentLayout } from "#/platform/navigation/types";
import { useOrganizationFlags } from "#/session/organizationFlags";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { RowTextInput } from "#/ui/inputs/RowTextInput";
import { EntityPickSectionRow } from "#/ui/rows/EntityPickSectionRow";
import { ResettableSectionRow } from "#/ui/rows/ResettableSectionRow";
import { SectionSeparator } from "#/ui/rows/Section";

interface Props {
  componentId: string;
  values: PartFormValues;
  onChange: (changes: Partial<PartFormValues>) => void;
}

const getNames = (entities: readonly { name: string }[]) => entities.map(({ name }) => name);

/** What kind of part it is, where it lies, what it is for and who looks after it. */
export function PartRelationFields({ componentId, values, onChange }: Props) {
  const { t } = useTranslation();
  const labels = useEntityLabels();
  const flags = useOrganizationFlags();
  const canListTeams = useOrganizationPermissions().teams?.list !== IEntityPermissionValue.Deny;
  const { types, location, assets, teams, vendors } = values;
  const many = { ...labels, count: ObjectCount.MULTIPLE };
  const open = (picker: ComponentLayout) => void navigation.push(componentId, picker);

  const pickTypes = () =>
    open(
      getPartTypePicker({
        pickedValues: types,
        decorateItemText: highlightCriticalPart,
        onPick: (picked) => onChange({ types: picked }),
      }),
    );
  const pickLocation = () =>
    open(
      getLocationListPicker({
        backButton: " ",
        backToComponentId: componentId,
        singleOnly: true,
        pickedValues: location ? [location] : [],
        onPick: ([picked = null]) => onChange({ location: picked }),
      }),
    );
  const pickAssets = () =>
    open(
      getAssetListPicker({
        backToComponentId: componentId,
        pickedValues: assets,
        onPick: (picked) => onChange({ assets: picked }),
      }),
    );
  const pickTeams = () =>
    open(
      getAssigneePicker({
        includeUsers: false,
        canInviteMembers: false,
        pickedValues: teams,
        onPick: (picked) => onChange({ teams: picked.filter((one) => one.__typename === "Team") }),
      }),
    );
  const pickVendors = () =>
    open(
      getVendorListMultiPicker({
        backButton: " ",
        pickedValues: vendors,
        onPick: (picked) => onChange({ vendors: picked }),
      }),
    );

  return (
    <>
      <EntityPickSectionRow
        label={t("parts::type", many)}
        entities={types.map(({ label }) => label)}
        decorateEntity={highlightCriticalPart}
        emptyText={t("actions.assign")}
        showTopBorder={!!flags.barcodeModuleEnabled}
        onPress={pickTypes}
      />
      <ResettableSectionRow
        label={labels.location}
        content={location?.name ?? t("actions.assign")}
        hasValue={!!location}
        showTopBorder
        onPress={pickLocation}
        onReset={() => onChange({ location: null })}
      />
      <RowTextInput
        placeholder={t("parts::area")}
        value={values.area}
        showTopBorder
        onChangeText={(area) => onChange({ area })}
      />
      <EntityPickSectionRow
        label={labels.assets}
        entities={getNames(assets)}
        emptyText={t("actions.assign")}
        showTopBorder
        onPress={pickAssets}
      />
      <SectionSeparator />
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
          showTopBorder
          onPress={pickVendors}
        />
      )}
    </>
  );
}
