import { getPlaceName } from "#/data/pickedEntities";
import type { WorkRequestFormDraft } from "#/data/store/workRequestForm";
import type { AttachmentsUpdate } from "#/data/upload/ClientAttachment";
import { useTexts } from "#/i18n/entityLabels";
import { useEntityTitlePlaceholders } from "#/i18n/useEntityTitlePlaceholders";
import type { HideableField } from "#/requests/shared/useShouldShowField";
import { isPermissionAllowed, useOrganizationPermissions } from "#/session/organizationPermissions";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import { DescriptionField, FilesField, NameField } from "#/ui/entities/formSections";
import { KeyboardAvoidingWrapper } from "#/ui/inputs/KeyboardAvoidingWrapper";
import { ResettableSectionRow } from "#/ui/rows/ResettableSectionRow";
import { RowGroup } from "#/ui/rows/Rows";
import { PicturesField } from "#/workorders/shared/form/view/PicturesField";
import { PriorityField } from "#/workorders/shared/form/view/PriorityField";

interface Props {
  componentId: string;
  values: WorkRequestFormDraft;
  titleError?: string;
  shouldShowField: (field: HideableField) => boolean;
  onChange: (changes: WorkRequestFormDraft) => void;
  onAttachmentsChange: (update: AttachmentsUpdate) => void;
  onGoToLocationPick: () => void;
  onGoToAssetPick: () => void;
  onResetAsset: () => void;
}

export function WorkRequestFormView({
  componentId,
  values,
  titleError,
  shouldShowField,
  onChange,
  onAttachmentsChange,
  onGoToLocationPick,
  onGoToAssetPick,
  onResetAsset,
}: Props) {
  const { t, labels } = useTexts();
  const placeholders = useEntityTitlePlaceholders();
  const { locations, assets } = useOrganizationPermissions();
  const { location, asset, clientAttachments = [] } = values;

  return (
    <KeyboardAvoidingWrapper>
      <FormScrollView backgroundColor="backgroundDefault">
        <NameField
          componentId={componentId}
          autoFocus={false}
          value={values.title ?? ""}
          placeholder={placeholders.request || t("work-requests-form::placeholders.title")}
          errorText={titleError}
          onChangeText={(title) => onChange({ title })}
        />
        {shouldShowField("images") && (
          <PicturesField
            clientAttachments={clientAttachments}
            thumbnailLocalId={values.thumbnailLocalId}
            onAttachmentsChange={onAttachmentsChange}
            onChange={onChange}
          />
        )}
        {shouldShowField("description") && (
          <DescriptionField
            value={values.description ?? ""}
            onChangeText={(description) => onChange({ description })}
          />
        )}
        {shouldShowField("priority") && (
          <PriorityField
            title={t("work-requests::priority")}
            priority={values.priority}
            onChange={onChange}
          />
        )}
        <RowGroup>
          {shouldShowField("location") && isPermissionAllowed(locations?.view) && (
            <ResettableSectionRow
              label={labels.location}
              content={getPlaceName(location) || t("work-requests-form::placeholders.location", labels)}
              hasValue={!!location}
              onPress={onGoToLocationPick}
              onReset={() => onChange({ location: null, asset: null })}
            />
          )}
          {shouldShowField("asset") && isPermissionAllowed(assets?.view) && (
            <ResettableSectionRow
              label={labels.asset}
              content={getPlaceName(asset) || t("work-requests-form::placeholders.asset", labels)}
              hasValue={!!asset}
              onPress={onGoToAssetPick}
              onReset={onResetAsset}
            />
          )}
          {shouldShowField("files") && (
            <FilesField
              clientAttachments={clientAttachments}
              includesPictures={!shouldShowField("images")}
              onUpdateAttachments={onAttachmentsChange}
            />
          )}
        </RowGroup>
      </FormScrollView>
    </KeyboardAvoidingWrapper>
  );
}
