import type { ReactNode } from "react";
import { IEntityPermissionValue } from "#/data/schema.generated";
import type { EquipmentFields } from "#/equipment/form/getEquipmentFields";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { useOrganizationFlags } from "#/session/organizationFlags";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { MultiImageAttachmentInput } from "#/ui/attachments/MultiImageAttachmentInput";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import { Spacer } from "#/ui/containers/Spacer";
import { DescriptionField, NameField } from "#/ui/entities/formSections";
import type { BannerRecord } from "#/ui/feedback/Banner";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { KeyboardAvoidingWrapper } from "#/ui/inputs/KeyboardAvoidingWrapper";
import { AssigneesSectionRow } from "#/ui/rows/AssigneesSectionRow";
import { EntityPickSectionRow } from "#/ui/rows/EntityPickSectionRow";

export interface FormState {
  isNew: boolean;
  banner?: BannerRecord;
  nameError?: string;
}

interface Props extends FormState {
  fields: EquipmentFields;
  namePlaceholder: string;
  /** The fields after the description. */
  children: ReactNode;
}

/** How the forms of assets and of locations begin. */
export function EquipmentForm({ fields, isNew, banner, nameError, namePlaceholder, children }: Props) {
  const { componentId, values, change } = fields;
  const { clientAttachments } = values;
  return (
    <BannerContainer banner={banner}>
      <KeyboardAvoidingWrapper>
        <FormScrollView backgroundColor="backgroundDefault">
          <NameField
            componentId={componentId}
            autoFocus={isNew}
            placeholder={namePlaceholder}
            errorText={nameError}
            value={values.name}
            onChangeText={(name) => change({ name })}
          />
          <MultiImageAttachmentInput
            clientAttachments={clientAttachments}
            thumbnailId={values.thumbnailLocalId}
            onUpdateAttachments={fields.changeAttachments}
            onUpdateThumbnail={(thumbnailLocalId) => change({ thumbnailLocalId, clientAttachments })}
          />
          <DescriptionField
            value={values.description}
            onChangeText={(description) => change({ description })}
          />
          {children}
          <Spacer.SmallBackgroundShade />
        </FormScrollView>
      </KeyboardAvoidingWrapper>
    </BannerContainer>
  );
}

interface RowsProps {
  fields: EquipmentFields;
  teamsLabel: string;
  showTopBorder?: boolean;
}

export function TeamsAndVendors({
  fields: { values, pickTeams, pickVendors },
  teamsLabel,
  showTopBorder,
}: RowsProps) {
  const { t } = useTranslation();
  const labels = useEntityLabels();
  const { teams } = useOrganizationPermissions();
  const { vendorModuleEnabled } = useOrganizationFlags();
  return (
    <>
      {(teams?.list !== IEntityPermissionValue.Deny || values.assignees.length > 0) && (
        <AssigneesSectionRow
          label={teamsLabel}
          assignees={values.assignees}
          showTopBorder={showTopBorder}
          onPress={pickTeams}
        />
      )}
      {vendorModuleEnabled && (
        <EntityPickSectionRow
          label={labels.vendors}
          entities={values.vendors.map(({ name }) => name)}
          emptyText={t("actions.assign")}
          showTopBorder
          onPress={pickVendors}
        />
      )}
    </>
  );
}
