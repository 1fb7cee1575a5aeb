import { IEntityPermissionValue } from "#/data/schema.generated";
import type { EquipmentFormValues } from "#/data/store/assetForm";
import { useTexts } from "#/i18n/entityLabels";
import { getAssigneePicker } from "#/layouts/people";
import { getVendorListMultiPicker } from "#/layouts/vendors";
import { navigation } from "#/platform/navigation/navigation";
import { useOrganizationFlags } from "#/session/organizationFlags";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import type { FormFields } from "#/ui/entities/getFormFields";
import { AssigneesSectionRow } from "#/ui/rows/AssigneesSectionRow";
import { EntityPickSectionRow } from "#/ui/rows/EntityPickSectionRow";

interface Props {
  fields: FormFields<EquipmentFormValues>;
  teamsLabel: string;
}

export function TeamsAndVendors({ fields: { componentId, values, change }, teamsLabel }: Props) {
  const { t, labels } = useTexts();
  const { teams } = useOrganizationPermissions();
  const { vendorModuleEnabled } = useOrganizationFlags();

  const pickTeams = () =>
    void navigation.push(
      componentId,
      getAssigneePicker({
        includeTeams: true,
        includeUsers: false,
        canInviteMembers: false,
        pickedValues: values.assignees,
        onPick: (assignees) => change({ assignees }),
      }),
    );
  const pickVendors = () =>
    void navigation.push(
      componentId,
      getVendorListMultiPicker({ pickedValues: values.vendors, onPick: (vendors) => change({ vendors }) }),
    );

  return (
    <>
      {(teams?.list !== IEntityPermissionValue.Deny || values.assignees.length > 0) && (
        <AssigneesSectionRow label={teamsLabel} assignees={values.assignees} onPress={pickTeams} />
      )}
      {vendorModuleEnabled && (
        <EntityPickSectionRow
          label={labels.vendors}
          entities={values.vendors?.map(({ name }) => name)}
          emptyText={t("actions.assign")}
          onPress={pickVendors}
        />
      )}
    </>
  );
}
