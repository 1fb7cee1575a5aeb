import { IFormRowType } from "#/data/schema.generated";
import type { FormItem } from "#/data/store/formTemplateForm";
import type { Translate } from "#/i18n/Translate";
import { getLabelledChoices } from "#/procedures/shared/choices";
import {
  TYPES_WITH_EDITABLE_CHOICES,
  getDefaultTranslatedChoicesForType,
  getKind,
} from "#/procedures/shared/kinds";
import { MAX_FIELDS_PERMITTED, getProcedureFieldsCount } from "#/procedures/editor/fieldLimit";

export const isItemUploading = (item?: Partial<FormItem>): boolean => !!item?.attachmentProgress;

export const lacksMeter = ({ type, meter }: Partial<FormItem>): boolean =>
  type === IFormRowType.Meter && !meter;

/** An answer is the names of its options: one tick would mark all that have the same. */
export function findOptionsError(t: Translate, { type, choices }: Partial<FormItem>): string | undefined {
  const names = getLabelledChoices(choices)?.map(({ label }) => label.trim()) ?? [];
  if (new Set(names).size < names.length) return t("procedures-form::errors.sameOptions");
  // A question without options can't be answered, and may keep its work order from being completed.
  const isUnanswerable = !!type && TYPES_WITH_EDITABLE_CHOICES.includes(type) && names.length === 0;
  return isUnanswerable ? t("procedures-form::errors.options") : undefined;
}

/** A new field is of the same kind as the one before it that can be filled in here. */
export function makeField(t: Translate, items: readonly FormItem[], localId: string): FormItem {
  const unfillable = [IFormRowType.Header, IFormRowType.Unsupported].map(getKind);
  const type = items.findLast((item) => !unfillable.includes(getKind(item.type)))?.type ?? IFormRowType.Check;
  return { localId, type, label: "", choices: getDefaultTranslatedChoicesForType(t, type) };
}

/** What changes with an item's kind. Written choices survive only between the kinds that have such. */
export function changeKind(t: Translate, item: FormItem, type: IFormRowType): Partial<FormItem> {
  const keepsChoices = [type, item.type].every((kind) => TYPES_WITH_EDITABLE_CHOICES.includes(kind));
  return {
    type,
    // Sent along even if they stay: a field of another kind begins without any.
    choices: keepsChoices ? item.choices : (getDefaultTranslatedChoicesForType(t, type) ?? []),
    ...(type !== IFormRowType.Meter && item.meter && { meter: null }),
  };
}

/** What keeps a new procedure from being handed over. */
export const findProcedureErrors = (t: Translate, items: readonly FormItem[]): string[] =>
  [
    items.length === 0 && t("procedures-form::errors.fieldRequired"),
    items.some(({ label }) => !label.trim()) && t("procedures-form::errors.allFieldName"),
    ...new Set(items.map((item) => findOptionsError(t, item))),
    getProcedureFieldsCount(items) > MAX_FIELDS_PERMITTED && t("procedures-form::errors.maxField"),
  ].filter((error) => typeof error === "string");
