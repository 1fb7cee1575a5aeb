import type { PartFormValues } from "#/data/store/partForm";
import { readCents } from "#/i18n/money";
import { getNumberError, readCount } from "#/i18n/numbers";
import type { Translate } from "#/i18n/Translate";

export function getPartFormErrors(t: Translate, partLabel: string, values: PartFormValues) {
  return {
    name: values.name.trim() ? null : t("parts-form::errors.missingName", { part: partLabel.toLowerCase() }),
    availableQuantity: getNumberError(t, values.availableQuantity, readCount),
    minimumQuantity: getNumberError(t, values.minimumQuantity, readCount),
    unitCost: getNumberError(t, values.unitCost, readCents),
  };
}

export type PartFormField = keyof ReturnType<typeof getPartFormErrors>;
