/*
 * Shows the location, the asset, the parts and the categories of the draft, each with its error
 * and a way to its picker. The pickers are opened by the parent's callbacks, and what they change
 * comes back through the draft's values. The parts row depends on the organization's flags as
 * well, and is locked once the work order is done.
 */
import { getPlaceName } from "#/data/pickedEntities";
import { IWorkOrderStatus } from "#/data/schema.generated";
import { useTexts } from "#/i18n/entityLabels";
import { ObjectCount } from "#/i18n/i18n";
import { useOrganizationFlags } from "#/session/organizationFlags";
import { EntityPickSectionRow } from "#/ui/rows/EntityPickSectionRow";
import { ResettableSectionRow } from "#/ui/rows/ResettableSectionRow";
import { isPartsModuleAvailable } from "#/workorders/shared/form/isPartsModuleAvailable";
import type { RowProps } from "#/workorders/shared/form/view/rowProps";

export interface EntityRowsProps {
  onGoToLocationPick: () => void;
  onGoToAssetPick: () => void;
  /**
   * Clearing the asset is left to the parent, unlike clearing the location, which is written to
   * the draft right here.
   */
  onResetAsset: () => void;
  onGoToPartPick: () => void;
  onGoToTagPick: () => void;
}

export function EntityRows({
  values: { location, asset, parts, selectedTags },
  defaultForm,
  errors,
  onChange,
  ...pickers
}: EntityRowsProps & RowProps) {
  const { t, labels } = useTexts();
  const hasParts = isPartsModuleAvailable(useOrganizationFlags());
  // Read from the defaults, not from the draft's values: a status that was changed in the draft
  // but not saved doesn't lock the parts.
  const isDone = defaultForm.status === IWorkOrderStatus.Done;

  // Resetting the location clears the asset in the same change, so the draft doesn't keep an asset
  // after its location is gone. The label of the parts row takes the number of parts, and an empty
  // list counts like a missing one: two parts give 2, none gives ObjectCount.MULTIPLE. For a done
  // work order that row loses its press and its invitation to add, and a help text says why.
  return (
    <>
      <ResettableSectionRow
        label={labels.location}
        content={getPlaceName(location) || t("actions.assignEntity", { entity: labels.location })}
        hasValue={!!location}
        errorText={errors.location}
        onPress={pickers.onGoToLocationPick}
        onReset={() => onChange({ location: null, asset: null })}
      />
      <ResettableSectionRow
        label={labels.asset}
        content={getPlaceName(asset) || t("actions.assignEntity", { entity: labels.asset })}
        hasValue={!!asset}
        errorText={errors.asset}
        onPress={pickers.onGoToAssetPick}
        onReset={pickers.onResetAsset}
      />
      {hasParts && (
        <EntityPickSectionRow
          label={t("parts::partNeeded", { ...labels, count: parts?.length || ObjectCount.MULTIPLE })}
          entities={parts?.map(({ part }) => part.name)}
          emptyText={isDone ? undefined : t("actions.addEntity", { entity: labels.parts })}
          helpText={isDone && t("work-orders-form::partsCannotBeModified", labels)}
          errorText={errors.parts}
          onPress={isDone ? undefined : pickers.onGoToPartPick}
        />
      )}
      <EntityPickSectionRow
        label={labels.categories}
        entities={selectedTags?.map(({ label }) => label)}
        emptyText={t("actions.addEntity", { entity: labels.categories })}
        errorText={errors.selectedTags}
        onPress={pickers.onGoToTagPick}
      />
    </>
  );
}
