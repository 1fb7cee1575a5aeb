import { getNameAndPlace, type PickedAsset } from "#/data/pickedEntities";
import { IFormRowType } from "#/data/schema.generated";
import type { AttachedProcedure } from "#/data/store/workOrderForm";
import type { EntityLabels } from "#/i18n/entityLabels";
import type { Translate } from "#/i18n/Translate";

type MaybeProcedure = AttachedProcedure | null | undefined;

export const countMissingMeters = (procedure: MaybeProcedure): number =>
  procedure?.formItems?.filter(({ type, meter }) => type === IFormRowType.Meter && !meter).length ?? 0;

/** Nobody could enter their readings. */
export function findMeterError(
  t: Translate,
  labels: EntityLabels,
  procedure: MaybeProcedure,
): string | undefined {
  const count = countMissingMeters(procedure);
  return count > 0 ? t("work-orders-form::errors.meterMissing", { ...labels, count }) : undefined;
}

export const checkIfTemplateContainsFormItemsWithoutSelectedMeter = (procedure: MaybeProcedure): boolean =>
  countMissingMeters(procedure) > 0;

export const withoutMeters = (procedure: AttachedProcedure): AttachedProcedure => ({
  ...procedure,
  formItems: procedure.formItems?.map((item) => ({ ...item, meter: null })),
});

/** Meters of other assets, which are easily taken for the asset's own. Those of its parts are meant. */
export function nameMetersOfOthers(procedure: MaybeProcedure, asset: PickedAsset | null | undefined): string {
  const names = procedure?.formItems?.flatMap(({ meter }) => {
    const owner = meter?.asset;
    if (!asset || !owner || [owner.id, owner.parent?.id].includes(asset.id)) return [];
    return getNameAndPlace({ name: meter.name, asset: owner });
  });
  return [...new Set(names)].join(", ");
}
