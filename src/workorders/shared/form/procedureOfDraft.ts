import { IFormRowType } from "#/data/schema.generated";
import type { AttachedProcedure } from "#/data/store/workOrderForm";

type MaybeProcedure = AttachedProcedure | null | undefined;

export const countMissingMeters = (procedure: MaybeProcedure): number =>
  procedure?.formItems?.filter(({ type, meter }) => type === IFormRowType.Meter && !meter).length ?? 0;

export const checkIfTemplateContainsFormItemsWithoutSelectedMeter = (procedure: MaybeProcedure): boolean =>
  countMissingMeters(procedure) > 0;

export const withoutMeters = (procedure: AttachedProcedure): AttachedProcedure => ({
  ...procedure,
  formItems: procedure.formItems?.map((item) => ({ ...item, meter: null })),
});
