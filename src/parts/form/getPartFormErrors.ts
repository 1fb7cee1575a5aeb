import type { PartFormValues } from "#/data/store/partForm";
import { safeStringToNumber } from "#/i18n/numbers";
import type { Translate } from "#/i18n/Translate";

const isBlank = (text: string) => text.trim() === "";

export function getPartFormErrors(t: Translate, partLabel: string, values: PartFormValues) {
  const checkQuantity = (text: string) =>
    isBlank(text) || Number.isInteger(safeStringToNumber(text)) ? null : t("parts-form::errors.wholeNumber");
  return {
    name: isBlank(values.name)
      ? t("parts-form::errors.missingName", { part: partLabel.toLocaleLowerCase() })
      : null,
    availableQuantity: checkQuantity(values.availableQuantity),
    minimumQuantity: checkQuantity(values.minimumQuantity),
    unitCost:
      isBlank(values.unitCost) || safeStringToNumber(values.unitCost) !== undefined
        ? null
        : t("errors.amountMustBeNumber"),
  };
}

export type PartFormField = keyof ReturnType<typeof getPartFormErrors>;
